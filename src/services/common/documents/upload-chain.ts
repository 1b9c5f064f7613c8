import { ChecklistSet } from '../../../model/checklist/checklist';

const MOST_REPEATS = 3;

/**
 * Uploads several lists of documents one after another. One that fails is tried again; the repeats are shared by all.
 * Gives the end of each, in the same order, or nothing when one could not go up.
 */
export async function uploadChain<T>(
  lists: T[], upload: (list: T) => Promise<ChecklistSet>,
): Promise<ChecklistSet[] | undefined> {
  const ends: ChecklistSet[] = [];
  let repeats = lists.length > 1 ? MOST_REPEATS : 0;
  for (const list of lists) {
    let end = await upload(list);
    while (!isDone(end) && repeats-- > 0) {
      end = await upload(list);
    }
    if (!isDone(end)) {
      return undefined;
    }
    ends.push(end);
  }
  return ends;
}

function isDone({ checklistId, haveAttachments }: ChecklistSet): boolean {
  return !!checklistId || !haveAttachments;
}
