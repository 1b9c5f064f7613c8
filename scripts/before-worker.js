/*
 * Stands before the service worker of @angular/service-worker 21. That one writes down which page has which version, and
 * gives up the page when it can't: a phone that has run full showed the browser's error page instead of the app. Here it
 * goes on, unless the lost note is about a version that no earlier one names.
 *
 * Needed until the package does so itself: when the journey of a full phone (e2e/start.spec.ts) passes without these
 * lines, they can go.
 */
{
  const { put } = Cache.prototype;
  const isNoted = async (notes, request, response) => {
    const [before, now] = await Promise.all([notes.match(request), response].map(async (one) => (await one)?.json()));
    return Object.keys(now).every((key) => JSON.stringify(before?.[key]) === JSON.stringify(now[key]));
  };
  Cache.prototype.put = async function (request, response) {
    const note = this.name === 'db:control' ? response.clone() : undefined;
    try {
      await put.call(this, request, response);
    } catch (error) {
      if (!note || !(request.url.endsWith('/assignments') || await isNoted(this, request, note))) {
        throw error;
      }
    }
  };
}
