/*
 * Tries the profile page as a record of its own; with no gaps listed, it runs only when GAPS is
 * set and the name holds its word.
 */
import { tryGaps } from './try-record';

tryGaps([
  {
    name: 'profile', search: { page: 'ProfilePage' }, find: () => 'here', keys: [], gaps: [],
    send: (page) => page['fstLogin'](),
  },
]);
