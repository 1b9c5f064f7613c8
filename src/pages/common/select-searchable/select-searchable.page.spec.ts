/*
 * Checks that chosen options are matched by value and not by object identity, from the first mark
 * to the confirmed result. The page is built without its template, so ngOnInit is called by hand
 * once its two collaborators are set.
 */
import { TestBed } from '@angular/core/testing';
import { PageStack } from '../../../common/nav/page-stack';
import { SelectSearchable } from '../../../components/select-searchable/select-searchable.component';
import { cmnServices } from '../../../services/common/services/services.service';
import { SelectSearchablePage } from './select-searchable.page';

it('a choice that is stored as a number can be taken away, and goes only once', () => {
  TestBed.configureTestingModule({ providers: [{ provide: cmnServices, useValue: { translate: () => undefined } }] });
  const page = TestBed.runInInjectionContext(() => new SelectSearchablePage());
  const [grocery, clothing] = [{ id: '1100201' }, { id: '1100202' }];
  const select = vi.fn();
  page.selectComponent = {
    value: [{ id: 1100201 }], items: [grocery, clothing], itemValueField: 'id', multiple: true, filterText: '', select,
  } as unknown as SelectSearchable;
  page.navController = { pop: vi.fn() } as unknown as PageStack;
  page.ngOnInit();
  expect([grocery, clothing].map((item) => page.isItemSelected(item))).toEqual([true, false]);
  // The first tap takes out the stored 1100201, the second adds 1100202, so ok hands over clothing
  // alone.
  page.select(grocery);
  page.select(clothing);
  page.ok();
  expect(select).toHaveBeenCalledWith([clothing]);
});
