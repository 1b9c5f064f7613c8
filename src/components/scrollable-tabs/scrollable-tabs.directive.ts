import { AfterViewInit, Directive, HostListener, Input } from '@angular/core';

/** The little that is needed of a container of tabs. */
export interface TabContainer {
  /** Holds one button for each tab, in their order. */
  tabBar: HTMLElement;
  tabs: { show: boolean; onSelect(selected: () => void): void }[];
  selectedIndex?: number;
  onChange(changed: () => void): void;
}

const SETTLE = 300;

export function centred(left: number, width: number, barWidth: number): number {
  return left + width / 2 - barWidth / 2;
}

/** The width that makes the buttons fill the bar, or nothing when they are wider than it. */
export function sharedWidth(widths: number[], barWidth: number): number | undefined {
  const sum = widths.reduce((all, width) => all + width, 0);
  return widths.length && sum < barWidth ? barWidth / widths.length : undefined;
}

/** Lets a bar with many tabs scroll, and keeps the selected one in its middle. */
@Directive({ selector: '[scrollable-tabs]' })
export class ScrollableTabs implements AfterViewInit {
  @Input({ alias: 'scrollable-tabs', required: true }) container!: TabContainer;
  private currentTabIndex = 0;

  @Input() set opts(opts: { refresh?: boolean } | undefined) {
    if (opts?.refresh) {
      setTimeout(() => this.refresh(), SETTLE);
    }
  }

  ngAfterViewInit(): void {
    const { tabBar, tabs, selectedIndex } = this.container;
    this.currentTabIndex = selectedIndex ?? 0;
    this.container.onChange(() => this.scrollToselectedTab());
    tabs.forEach((tab, position) => tab.onSelect(() => (this.currentTabIndex = position)));
    Object.assign(tabBar.style, { overflowX: 'auto', overflowY: 'hidden' });
    this.refresh();
  }

  @HostListener('window:resize')
  onResize(): void {
    this.setAnchorStyles();
    setTimeout(() => this.scrollToselectedTab(), SETTLE);
  }

  private refresh(): void {
    this.setAnchorStyles();
    this.scrollToselectedTab();
  }

  private setAnchorStyles(): void {
    const { tabBar, tabs } = this.container;
    const buttons = tabs.map((tab, i) => ({ tab, button: tabBar.children[i] as HTMLElement }));
    buttons.forEach(({ tab, button }) => {
      button.style.display = tab.show ? 'inline-table' : 'none';
      button.style.width = '6rem';
      if (button.classList.contains('has-title-only')) {
        button.style.paddingTop = '1.5rem';
      }
    });
    const shown = buttons.filter(({ tab }) => tab.show).map(({ button }) => button);
    const width = sharedWidth(shown.map((button) => button.offsetWidth), tabBar.clientWidth);
    if (width !== undefined) {
      shown.filter((button) => !button.classList.contains('tab-hidden'))
        .forEach((button) => (button.style.width = `${width}px`));
    }
  }

  private scrollToselectedTab(): void {
    const { tabBar } = this.container;
    const button = tabBar.children[this.currentTabIndex] as HTMLElement | undefined;
    if (button) {
      const left = centred(button.offsetLeft, button.offsetWidth, tabBar.clientWidth);
      tabBar.scrollTo?.({ left, behavior: 'smooth' });
    }
  }
}
