import { isShown, showsAgain } from './shown';

describe('an answer for a page', () => {
  const page = document.createElement('div');
  const move = async (name: string) => {
    document.body.dispatchEvent(new CustomEvent(name));
    await new Promise((done) => setTimeout(done, 5));
  };

  beforeEach(() => {
    page.className = 'ion-page ion-page-hidden';
    document.body.append(page);
  });

  it('waits while another page covers it', async () => {
    const told: boolean[] = [];
    void showsAgain(page).then((shows) => told.push(shows));
    await move('ionViewDidEnter');
    expect([isShown(page), told]).toEqual([false, []]);
    page.className = 'ion-page';
    await move('ionViewDidEnter');
    expect([isShown(page), told]).toEqual([true, [true]]);
  });

  it('is none once the page has gone', async () => {
    const shows = showsAgain(page);
    page.remove();
    await move('ionViewWillUnload');
    expect(await shows).toBe(false);
  });
});
