/*
 * Plays the server for OfferedLists with question functions that answer, fail or stay open as each
 * test wants. The tests then read `lists` and `hasNone` to see which answer stands, whether old
 * options stay during a refresh, and whether a failed question is told from an empty list.
 */
import { DropDown } from '../../../model/common/drop-down';
import { OfferedLists } from './offered-lists';

const wards = (...names: string[]): DropDown[] => names.map((name) => ({ dropdownId: name, dropdownValue: name }));

describe('the lists that a page offers', () => {
  it('are those of the newest question, whichever answer comes last', async () => {
    const offered = new OfferedLists();
    // The resolver of the first question, kept so that this answer can come after the second one
    // has filled the list.
    let late!: (options: DropDown[]) => void;
    const first = offered.load('ward', () => new Promise((come) => (late = come)));
    await offered.load('ward', async () => wards('North'));
    late(wards('South'));
    await first;
    expect(offered.lists['ward']).toEqual(wards('North'));
    offered.set('ward', []);
    expect([offered.lists['ward'], offered.hasNone('ward')]).toEqual([[], true]);
  });

  it('stay while they are read anew, and say so: an answer that they lack may be in the new ones', async () => {
    const offered = new OfferedLists();
    await offered.load('ward', async () => wards('North'));
    const asked = offered.refresh('ward', async () => wards('South'));
    expect([offered.lists['ward'].length, offered.lists['ward'].areComing]).toEqual([1, true]);
    await asked;
    expect(offered.lists['ward']).toEqual(wards('South'));
  });

  it('can be asked for again when they did not come, and are not taken for empty ones', async () => {
    const offered = new OfferedLists();
    const question = vi.fn().mockRejectedValueOnce(new Error('no network')).mockResolvedValueOnce(undefined)
      .mockResolvedValue(wards('North'));
    await offered.load('ward', question);
    expect(offered.hasNone('ward')).toBe(false);
    // The second answer is undefined, which counts like the rejection before it: the list gets a
    // new `again`, and only the third question fills it.
    await offered.lists['ward'].again!();
    expect(offered.hasNone('ward')).toBe(false);
    await offered.lists['ward'].again!();
    expect(offered.lists['ward']).toEqual(wards('North'));
  });
});
