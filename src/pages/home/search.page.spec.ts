/*
 * Runs the search page against a database in memory and checks its filter both while the services
 * are loading and after. The empty navigation objects are enough because no page is opened.
 */
import { TestBed } from '@angular/core/testing';
import { IonNav } from '@ionic/angular/ion-nav';
import { PAGE_REGISTRY } from '../../common/nav/page-stack';
import { Sqlite } from '../../platform/sqlite/sqlite';
import { SqlStorage } from '../../services/common/db/sql-storage';
import { MemorySqlite } from '../../testing/memory-database';
import { SearchPage } from './search.page';

it('finds what was typed before the services were there, and whatever the menus offer', async () => {
  TestBed.configureTestingModule({ providers: [
    { provide: IonNav, useValue: {} }, { provide: PAGE_REGISTRY, useValue: {} },
    { provide: Sqlite, useClass: MemorySqlite },
  ] });
  // The tables must exist before the page asks for its services.
  await TestBed.inject(SqlStorage).createDB();
  const page = TestBed.createComponent(SearchPage).componentInstance;
  // Deliberately not awaited yet: "hall" is typed while the list is still empty, so it has to be
  // applied once loading ends.
  const opened = page.ngOnInit();
  page.getItems('hall');
  await opened;
  const found = () => page.items.map(({ applicationName }) => applicationName);
  expect(found()).toContain('Hall Reservation');
  expect(page.items.length).toBeLessThan(page.itemList.length);
  page.getItems('development ');
  // Exact equality also fixes the order and rules out further matches.
  expect(found()).toEqual(['Building Development Permission', 'Land Development Permission']);
});
