import { expect, test } from './app';
import { Screens } from './screens';

// Named in two steps: the types of all pages are not wanted here.
const app = '../src/app';
const { PAGES, pageRegistry } = await import(`${app}/page-registry`) as {
  PAGES: { name: string; segment: string }[]; pageRegistry: { nameOf(segment: string): string | undefined };
};
const WITH_ADDRESS = PAGES.filter(({ name, segment }) => pageRegistry.nameOf(segment) === name);
const PARTS = 4;

// Pictures of each step would take longer than the steps.
test.use({ trace: 'off' });

/** Every screen that can be opened, in both languages. New pages and menu entries come in by themselves. */
for (const language of ['English', 'वंदाराई']) {
  for (let part = 0; part < PARTS; part++) {
    test(`all pages can be read and reached, ${language}, part ${part + 1}`, async ({ page }) => {
      const screens = await Screens.open(page, language);
      for (const { name, segment } of WITH_ADDRESS.filter((_, i) => i % PARTS === part)) {
        await screens.visit(name, () => page.evaluate((address) => location.hash = address, segment),
          () => screens.followEntries());
      }
      expect(screens.faults).toEqual([]);
    });
  }

  for (const part of [0, 1]) {
    test(`all menu entries can be read and reached, ${language}, part ${part + 1}`, async ({ page }) => {
      const screens = await Screens.open(page, language);
      const tiles = await page.locator('page-dynamic-home .tiles button').all();
      for (const tile of tiles.filter((_, i) => i % 2 === part)) {
        await screens.visitEntry(tile);
      }
      expect(screens.faults).toEqual([]);
    });
  }
}
