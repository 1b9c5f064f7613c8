import { CDPSession, Page } from '@playwright/test';
import { expect } from './app';

const FOCUSED = `(() => {
  let element = document.activeElement;
  while (element.shadowRoot?.activeElement) {
    element = element.shadowRoot.activeElement;
  }
  return element;
})()`;

const STATES = ['required', 'invalid', 'readonly', 'disabled', 'checked'];

/** A citizen who neither sees nor points: presses keys, and knows only what is said of the element with the focus. */
export class Keys {
  private constructor(private readonly page: Page, private readonly browser: CDPSession) {}

  static async of(page: Page): Promise<Keys> {
    return new Keys(page, await page.context().newCDPSession(page));
  }

  /** Like 'button "Zone: West Zone"', with what describes it and its state, and the question that it answers. */
  async heard(): Promise<string> {
    return [await this.said(FOCUSED), await this.said(`${FOCUSED}.closest('[role=alertdialog]')`)].filter(Boolean).join(' in ');
  }

  private async said(element: string): Promise<string> {
    const { result: { objectId } } = await this.browser.send('Runtime.evaluate', { expression: element });
    if (!objectId) {
      return '';
    }
    const { nodes: [node] } = await this.browser.send('Accessibility.getPartialAXTree', { objectId, fetchRelatives: false });
    const states = (node.properties ?? []).filter(({ name, value }) => STATES.includes(name) && String(value.value) !== 'false');
    return [`${node.role?.value} "${node.name?.value ?? ''}"`, node.value?.value, node.description?.value,
      ...states.map(({ name }) => name)].filter(Boolean).join(', ');
  }

  /** After this key, the citizen hears that. */
  async press(key: string, then: string | RegExp): Promise<void> {
    await this.page.keyboard.press(key);
    await this.hears(then);
  }

  async hears(what: string | RegExp): Promise<void> {
    const expected = expect.poll(() => this.heard());
    await (typeof what === 'string' ? expected.toContain(what) : expected.toMatch(what));
  }

  /** Goes on to what is called so. */
  async to(name: string): Promise<void> {
    const passed: string[] = [];
    for (let heard = await this.heard(); !heard.includes(`"${name}`); heard = await this.heard()) {
      passed.push(heard);
      expect(passed.length, `"${name}" is not reached: ${passed.join(' | ')}`).toBeLessThan(60);
      await this.page.keyboard.press('Tab');
    }
  }

  async write(field: string, text: string): Promise<void> {
    await this.to(field);
    await this.page.keyboard.type(text);
  }

  /** Chooses from the list that opens at a field, and is back there. */
  async choose(field: string, option: string): Promise<void> {
    await this.to(`${field}: `);
    await this.press('Enter', `heading "${field}"`);
    await this.write('Search', option);
    await this.page.keyboard.press('Tab');
    await this.press('Tab', `radio "${option}`);
    await this.press('Enter', `button "${field}: ${option}`);
  }

  /** Gives a file to the button that has the focus. */
  async attach(name: string): Promise<void> {
    await this.press('Enter', 'dialog "Select Document"');
    const chooser = this.page.waitForEvent('filechooser');
    await this.page.keyboard.press('Tab');
    await this.page.keyboard.press('Enter');
    await (await chooser).setFiles({ name, mimeType: 'image/gif', buffer: PICTURE });
  }

  /** Answers a question with its last button. */
  async agree(question: string): Promise<void> {
    await this.hears(question);
    await this.to('OK');
    await this.page.keyboard.press('Enter');
  }
}

const PICTURE = Buffer.from('R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7', 'base64');
