import { ElementRef, InjectionToken, Type, inject } from '@angular/core';
import { IonNav } from '@ionic/angular/ion-nav';
import { LogUtil } from '../util/log-util';

/** Finds the pages that may be opened by name, and loads them. */
export interface PageRegistry {
  /** Any page of the app. Nothing for an unknown name. */
  load(name: string): Promise<Type<unknown> | undefined>;
  /** Only the pages that rows of the local database may name. */
  loadForMetadata(name: string): Promise<Type<unknown> | undefined>;
  /** The page that an address names by its last part. */
  nameOf(segment: string): string | undefined;
}

export const PAGE_REGISTRY = new InjectionToken<PageRegistry>('pages by name');

export type PageParams = Record<string, unknown>;

/** What is under way on a stack: a second tap on the same button asks for nothing new. */
interface Moves {
  opening: Set<Type<unknown>>;
  leaving?: Promise<boolean>;
}

const movesOf = new WeakMap<IonNav, Moves>();

/**
 * The stack of pages that a page stands on. Parameters become fields of the new page, set after its constructor
 * and before `ngOnInit`.
 */
export class PageStack {
  constructor(
    readonly nav: IonNav,
    private readonly registry: PageRegistry,
    /** The element of the page that holds this stack's handle. */
    readonly element: HTMLElement,
  ) {}

  private get moves(): Moves {
    if (!movesOf.has(this.nav)) {
      movesOf.set(this.nav, { opening: new Set() });
    }
    return movesOf.get(this.nav)!;
  }

  /** Opens a page by class or by its name in the registry; false when there is no such page. */
  async push(page: Type<unknown> | string, params?: PageParams): Promise<boolean> {
    const type = typeof page === 'string' ? await this.registry.load(page) : page;
    return this.open(type, page, (known) => this.pushOnce(known, params));
  }

  /** Opens a page that a row of the local database names. */
  async pushFromMetadata(name: string, params?: PageParams): Promise<boolean> {
    return this.open(await this.registry.loadForMetadata(name), name, (known) => this.pushOnce(known, params));
  }

  /** Fetches a page that will probably be opened next, while the citizen is still reading. */
  prepare(name: string): void {
    this.registry.load(name).catch(() => undefined);
  }

  async setRoot(page: Type<unknown> | string, params?: PageParams): Promise<boolean> {
    const type = typeof page === 'string' ? await this.registry.load(page) : page;
    return this.open(type, page, (known) => this.nav.setRoot(known, params));
  }

  /** Puts a page in the place of the one on top. */
  async replace(page: Type<unknown> | string, params?: PageParams): Promise<boolean> {
    const below = await this.length() - 1;
    const opened = await this.push(page, params);
    if (opened) {
      await this.nav.removeIndex(below);
    }
    return opened;
  }

  /** Leaves the page on top; false when it is the stack's only one. */
  pop(): Promise<boolean> {
    const { moves } = this;
    moves.leaving ??= this.leave().finally(() => (moves.leaving = undefined));
    return moves.leaving;
  }

  async popToRoot(): Promise<boolean> {
    return this.nav.popToRoot();
  }

  async length(): Promise<number> {
    let pages = 0;
    while (await this.nav.getByIndex(pages)) {
      pages++;
    }
    return pages;
  }

  private async leave(): Promise<boolean> {
    return await this.nav.canGoBack() && this.nav.pop();
  }

  private async pushOnce(page: Type<unknown>, params?: PageParams): Promise<boolean> {
    const { opening } = this.moves;
    if (opening.has(page)) {
      return true;
    }
    opening.add(page);
    try {
      return await this.nav.push(page, params);
    } finally {
      opening.delete(page);
    }
  }

  private async open(
    type: Type<unknown> | undefined, asked: unknown, go: (type: Type<unknown>) => Promise<boolean>,
  ): Promise<boolean> {
    if (!type) {
      LogUtil.warn('no such page', asked);
      return false;
    }
    return go(type);
  }
}

/** The stack of the page that is being built: `readonly navCtrl = injectPageStack();` */
export function injectPageStack(): PageStack {
  const page = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  return new PageStack(inject(IonNav), inject(PAGE_REGISTRY), page);
}
