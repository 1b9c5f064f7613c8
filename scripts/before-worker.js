/*
 * Stands before the service worker of @angular/service-worker 21. That one writes down which page has which version, and
 * gives up the page when it can't: a phone that has run full showed the browser's error page instead of the app. Here it
 * goes on, unless the lost note is about a version that no earlier one names.
 *
 * After an update that failed, as on a full phone or a line that dies, it also asks the network alone for every page that
 * is opened, until the browser ends it. Without a network, that one gets here what the phone has.
 *
 * Needed until the package does so itself: when the journeys of a full phone (e2e/start.spec.ts) and of an update
 * that fails (e2e/update.spec.ts) pass without these lines, they can go.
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
  const { fetch } = self;
  self.fetch = async (request, options) => {
    try {
      return await fetch(request, options);
    } catch (error) {
      const { url = request } = request;
      const kept = await caches.match(url.split(/[?#]/)[0] === registration.scope ? 'index.html' : url);
      if (!kept) {
        throw error;
      }
      return kept;
    }
  };
}
