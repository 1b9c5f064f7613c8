import { ElementRef, InjectionToken, Type, inject } from '@angular/core';
import { IonNav } from '@ionic/angular/ion-nav';
import { LogUtil } from '../util/log-util';
import { PageFetching } from './page-fetching';
import { isShown, showsAgain } from './shown';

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
  /** The tap whose page is being fetched: one that comes for an earlier tap doesn't open any more. */
  asked?: symbol;
}

const movesOf = new WeakMap<IonNav, Moves>();

/** "late": the citizen has gone on while the page was fetched, or it can't be had or can't start, and that was said. */
type Outcome = 'opened' | 'unknown' | 'late';

/**
 * The stack of pages that a page stands on. Parameters become fields of the new page, set after its constructor
 * and before `ngOnInit`. Only a page that shows can open others: one that was left or covered meanwhile asks in vain.
 */
export class PageStack {
  constructor(
    readonly nav: IonNav,
    private readonly registry: PageRegistry,
    private readonly fetching: PageFetching,
    /** The element of the page that holds this stack's handle. */
    readonly element: HTMLElement,
  ) {}

  private get moves(): Moves {
    if (!movesOf.has(this.nav)) {
      movesOf.set(this.nav, { opening: new Set() });
    }
    return movesOf.get(this.nav)!;
  }

  /**
   * What this page asked for, when it comes while the page shows. While other pages cover it, the answer waits; when
   * the page has gone, there is none. Answers that no loader waits for come through here.
   */
  async answer<T>(coming: Promise<T>): Promise<T | undefined> {
    const answer = await coming;
    return await showsAgain(this.element) ? answer : undefined;
  }

  /** Opens a page by class or by its name in the registry; false when there is no such page. */
  async push(page: Type<unknown> | string, params?: PageParams): Promise<boolean> {
    return await this.open(page, (type) => this.pushOnce(type, params)) !== 'unknown';
  }

  /** Opens a page that a row of the local database names. */
  async pushFromMetadata(name: string, params?: PageParams): Promise<boolean> {
    return await this.open(name, (type) => this.pushOnce(type, params), this.registry.loadForMetadata) !== 'unknown';
  }

  /** Fetches a page that will probably be opened next, while the citizen is still reading. */
  prepare(name: string): void {
    this.registry.load(name).catch(() => undefined);
  }

  async setRoot(page: Type<unknown> | string, params?: PageParams): Promise<boolean> {
    return await this.open(page, (type) => this.nav.setRoot(type, params)) !== 'unknown';
  }

  /** Puts a page in the place of the one on top. */
  async replace(page: Type<unknown> | string, params?: PageParams): Promise<boolean> {
    const below = await this.length() - 1;
    const outcome = await this.open(page, (type) => this.pushOnce(type, params));
    if (outcome === 'opened') {
      await this.nav.removeIndex(below);
    }
    return outcome !== 'unknown';
  }

  /** Leaves the page on top; false when it is the stack's only one. */
  pop(): Promise<boolean> {
    return this.leaveOnce(() => this.nav.pop());
  }

  /** Leaves this page, with a list that may have been opened over it. */
  close(): Promise<boolean> {
    return this.leaveOnce(async () => {
      const top = await this.length() - 1;
      const own = await this.position();
      return own !== undefined && own > 0 && own < top ? this.nav.popTo(own - 1) : this.nav.pop();
    });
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

  /** True also while the stack's second page is still on its way in. */
  async canGoBack(): Promise<boolean> {
    return this.moves.opening.size > 0 || this.nav.canGoBack();
  }

  /** Lets a page that is still being fetched not open; false when there is none. */
  giveUp(): boolean {
    const waits = !!this.moves.asked;
    this.moves.asked = undefined;
    return waits;
  }

  private leaveOnce(go: () => Promise<boolean>): Promise<boolean> {
    const { moves } = this;
    moves.leaving ??= this.canGoBack().then((can) => can && go()).finally(() => (moves.leaving = undefined));
    return moves.leaving;
  }

  /** Where the page stands on its stack; nothing once it has gone. */
  private async position(): Promise<number | undefined> {
    for (let i = 0, page = await this.nav.getByIndex(0); page; page = await this.nav.getByIndex(++i)) {
      if (page.element?.contains(this.element)) {
        return i;
      }
    }
    return undefined;
  }

  private async pushOnce(page: Type<unknown>, params?: PageParams): Promise<void> {
    const { opening } = this.moves;
    if (opening.has(page)) {
      return;
    }
    opening.add(page);
    try {
      await this.nav.push(page, params);
    } finally {
      opening.delete(page);
    }
  }

  private async open(
    page: Type<unknown> | string, go: (type: Type<unknown>) => Promise<unknown>, load = this.registry.load,
  ): Promise<Outcome> {
    if (!isShown(this.element)) {
      // Nor does it hold up what the page that shows has asked for.
      return 'late';
    }
    const asked = Symbol();
    this.moves.asked = asked;
    const fetched = typeof page === 'string' ? await this.fetching.of(load(page)) : { found: page };
    const isLatest = this.moves.asked === asked;
    if (isLatest) {
      this.moves.asked = undefined;
    }
    if (!fetched || !isLatest || !isShown(this.element)) {
      return 'late';
    }
    if (!fetched.found) {
      LogUtil.warn('no such page', page);
      return 'unknown';
    }
    try {
      await go(fetched.found);
      return 'opened';
    } catch (error) {
      LogUtil.error('a page did not start', error);
      return 'late';
    }
  }
}

/** The stack of the page that is being built: `readonly navCtrl = injectPageStack();` */
export function injectPageStack(): PageStack {
  const page = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  return new PageStack(inject(IonNav), inject(PAGE_REGISTRY), inject(PageFetching), page);
}
