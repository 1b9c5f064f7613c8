import { heldRows } from '../../../common/util/rows';
import { Reply } from '../http/backend';

/** What `onSubmit` delivers. */
export interface ResultRecord {
  result: '1' | '-1';
  // The part of a reply that the caller asked for: its fields differ by operation.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  resultObj: any;
  errorMsg: string | null | undefined;
  actualRes: Reply | null;
}

/** Whether the server says that it has done it, whatever text stands beside that. */
export function isAccepted(reply: Reply): boolean {
  return String(reply['Result']) === '1';
}

/** What the server has against a request, in its own words: they may also stand in the record that it sends. */
export function refusalIn(reply: Reply): string | undefined {
  return [reply, ...Object.values<Reply | null | undefined>(reply)].map((part) => part?.['errorMsg']).find(Boolean);
}

/** The stricter reading: an error text undoes it. */
export function isSuccess(reply: Reply): boolean {
  return isAccepted(reply) && !refusalIn(reply);
}

/**
 * The part of a reply under a key path ("bean.applicationNumber"). A path whose middle name is missing fails; one
 * whose last name is missing gives nothing. Several paths, joined by commas, never fail: the fields found along each
 * of them are merged, later ones over earlier ones.
 */
export function partOf(reply: Reply, keys: string): unknown {
  return keys.includes(',') ? mergedParts(reply, keys.split(',')) : follow(reply, keys);
}

/** The same of the answer to a save: one that says yes without that part has saved all the same. */
export function savedPart(reply: Reply, keys: string): unknown {
  try {
    return partOf(reply, keys);
  } catch {
    return undefined;
  }
}

/** The record that was asked for. A reply in whose record nothing stands is of no use. */
export function recordIn<T extends object>(reply: Reply, name: string): T {
  const [record] = heldRows<T>(reply[name]);
  if (!record) {
    throw new Error(`the reply has no ${name}`);
  }
  return record;
}

function follow(reply: Reply, path: string): unknown {
  return path.split('.').reduce<unknown>((value, name) => {
    if (value === undefined || value === null) {
      throw new Error(`the reply has no ${path}`);
    }
    return (value as Reply)[name];
  }, reply);
}

function mergedParts(reply: Reply, paths: string[]): Reply {
  const merged: Reply = {};
  for (const path of paths) {
    let value: Reply = reply;
    for (const name of path.trim().split('.')) {
      const next = value[name];
      if (next !== undefined && next !== null) {
        Object.assign(merged, next);
        value = next;
      }
    }
  }
  return merged;
}

/** A new record of a class that carries exactly the fields of `json`, without the class's own start values. */
export function copyProperty<T extends object>(json: object, targetModel: new () => T): T {
  return Object.assign(Object.create(targetModel.prototype), json);
}

/** Copies every field; in strict mode only those that the target has, emptied where the source lacks them. */
export function copyModeltoModel(sourceModel: Reply, targetModel: Reply, isStrictMode = false): void {
  Object.keys(isStrictMode ? targetModel : sourceModel).forEach((key) => {
    targetModel[key] = sourceModel[key];
  });
}

/** Appends every filled field to the list of the same name in the target, which gets one where it has none. */
export function copyModeltoArrayModel(sourceModel: Reply, targetModel: Record<string, unknown[]>): void {
  Object.keys(sourceModel).filter((key) => sourceModel[key])
    .forEach((key) => (targetModel[key] ??= []).push(sourceModel[key]));
}
