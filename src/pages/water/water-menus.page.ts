/*
 * Builds the department's menus as lists of cards, which one shared template draws. A card opens
 * its page directly, fetches parameters first through plumbersFor, or comes from searchFor and
 * leads to the search page with the title, number and Process of an action. The base class holds
 * the services and the plumber request, so a menu adds only its title and its cards.
 */
import { Component, Directive, inject } from '@angular/core';
import { PageParams } from '../../common/nav/page-stack';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';
import { cmnServices } from '../../services/common/services/services.service';
import { ACTIONS, Process } from '../../services/water/actions';
import { plumberListRequest } from '../../services/water/requests';
import { WaterConnectionService } from '../../services/water/water-requests.service';

/**
 * Reads title and cards from the component, which is why WaterMenu declares both as abstract.
 */
const TEMPLATE = '<app-menu-cards [heading]="title" [cards]="cards"></app-menu-cards>';

@Directive()
abstract class WaterMenu {
  protected readonly common = inject(cmnServices);
  private readonly connections = inject(WaterConnectionService);
  abstract readonly title: string;
  abstract readonly cards: MenuCard[];

  /** A new connection needs a plumber to choose; without the list, the form opens all the same. */
  protected async plumbersFor(connectionType: string): Promise<PageParams> {
    const user = this.common.getUserDetails();
    // Without a municipality there is nobody to ask for plumbers, so no request goes out and the
    // form gets no parameters from here.
    if (!user.ulbCode) {
      return {};
    }
    const request = plumberListRequest(connectionType, user.ulbCode, user);
    // The fallback to an empty object keeps the destructuring from throwing when the wait gives
    // nothing.
    const { plumberLicList } = await this.common.waitFor(this.connections.loadPlumberList(request)) ?? {};
    // An empty list still counts as a list and is handed on; only a missing one leaves the key
    // out.
    return plumberLicList ? { plumberLicList } : {};
  }
}

/** What exists already is searched for first. */
function searchFor(Process: Process, appType: number): MenuCard {
  // Actions count from 1 but the array from 0: searchFor('W', 1) reads ACTIONS.W[0]. The order in
  // ACTIONS therefore decides what a card opens, and a number beyond its end throws while the menu
  // is being built.
  const { title } = ACTIONS[Process][appType - 1];
  return { label: title, page: 'searchConnectionPage', params: { title, appType, Process } };
}

/** The hand-written ways into the department. */
@Component({ selector: 'page-watermenu', imports: [MenuCards], template: TEMPLATE })
export class WaterMenuPage extends WaterMenu {
  readonly title = 'WATER_DETAILS';
  readonly cards: MenuCard[] = [
    { label: 'PLUMBER_LICENSE', page: 'plumberConnectioMenuPage' },
    { label: 'WATER_CONNECTION', page: 'waterConnectionMenuPage' },
    { label: 'MENU_DRAINAGE_CONNECTION', page: 'drainageconnectionMenuPage' },
  ];
}

@Component({ selector: 'page-waterconnectionmenu', imports: [MenuCards], template: TEMPLATE })
export class waterConnectionMenuPage extends WaterMenu {
  readonly title = 'WATER_CONNECTION';
  /**
   * The arrow function delays the plumber request until prepare is called; building the menu sends
   * nothing. Water asks with type '1', drainage with '2'.
   */
  readonly cards: MenuCard[] = [
    { label: 'WATER_CONNECTION_REG', page: 'WaterConnectionPage', prepare: () => this.plumbersFor('1') },
    searchFor('W', 1), searchFor('W', 2), searchFor('W', 3), searchFor('W', 4),
  ];
}

@Component({ selector: 'page-drainageconnectionmenu', imports: [MenuCards], template: TEMPLATE })
export class drainageconnectionMenuPage extends WaterMenu {
  readonly title = 'DRAINAGE_CONNECTION';
  /**
   * Action 2 is the only one offered for an existing drainage connection, read from ACTIONS.D[1].
   */
  readonly cards: MenuCard[] = [
    { label: 'DRAINAGE_CONNECTION', page: 'DrainageConnectionPage', prepare: () => this.plumbersFor('2') },
    searchFor('D', 2),
  ];
}

@Component({ selector: 'page-plumberconnectionmenu', imports: [MenuCards], template: TEMPLATE })
export class plumberConnectioMenuPage extends WaterMenu {
  readonly title = 'PLUMBER_LICENSE';
  readonly cards: MenuCard[] = [
    { label: 'PLUMBER_APPLICATION_NAME', page: 'PlumberLicensePage' },
    searchFor('P', 1),
  ];
}
