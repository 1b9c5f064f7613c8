import { expect, login, test } from './app';

test('the notices on this phone outlive reloads and the renewal of lists and menus', async ({ page, sandbox }) => {
  sandbox.state.citizen('9000000001').notices.push({ applicationNumber: 'PT-1', sentSmsData: 'Your tax is due' });
  await login(page);
  const badge = page.getByRole('button', { name: 'Notification' }).locator('.badge');
  await expect(badge).toHaveText('1');
  // The second login renews everything else, the third only compares versions.
  for (let i = 0; i < 2; i++) {
    await page.reload();
    await login(page, undefined, { sheet: true });
    await expect(page.locator('page-dynamic-home .tiles button')).toHaveCount(9);
    await expect(badge).toHaveText('1');
  }
  expect(sandbox.requests.filter((request) => request['serviceName'] === 'logErrorMsgMobile')).toEqual([]);
});

test('a second tab works too, while the first one holds the files', async ({ page, sandbox, context }) => {
  await login(page);
  await expect(page.locator('page-dynamic-home .tiles button')).toHaveCount(9);
  const second = await context.newPage();
  await second.goto(sandbox.address);
  await login(second, undefined, { sheet: true });
  await expect(second.locator('page-dynamic-home .tiles button')).toHaveCount(9);
});
