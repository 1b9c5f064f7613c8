/*
 * Plays the server's answers from a string, one character per request, and checks which document
 * went out under which id and how the pass ended.
 */
import { uploadAll } from './upload-pass';

describe('an upload pass', () => {
  // '+' is a stored document, '-' a request that failed.
  it.each([
    ['+++', 'all stored at once', [['a', undefined], ['b', 'id'], ['c', 'id']], 'id'],
    ['-+++', 'the first one tried again', [['a', undefined], ['a', undefined], ['b', 'id'], ['c', 'id']], 'id'],
    ['-++-', 'a second failure ends it', [['a', undefined], ['a', undefined], ['b', 'id'], ['c', 'id']], undefined],
    ['+--', 'the same one failing twice', [['a', undefined], ['b', 'id'], ['b', 'id']], undefined],
  ])('%s: %s', async (outcomes, _, expected, id) => {
    const sent: unknown[] = [];
    const ended = await uploadAll({
      documents: ['a', 'b', 'c'],
      announce: () => undefined,
      send: async (document, under) => {
        sent.push([document, under]);
        // The request is already in the list, so its index is the length less one: in '-+++' the
        // second try of 'a' reads the '+' at 1.
        return outcomes[sent.length - 1] === '+' ? 'id' : undefined;
      },
    });
    expect(sent).toEqual(expected);
    expect(ended).toBe(id);
  });
});
