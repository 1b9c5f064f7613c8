export interface UploadPass<T> {
  documents: T[];
  /** Sends one document under the id of the pass; gives that id back when it is stored, else nothing. */
  send(document: T, id: string | undefined, position: number): Promise<string | undefined>;
  /** Tells the citizen which document is on its way. */
  announce(position: number, again: boolean): void;
}

/**
 * Uploads documents one after another under the id that the first reply creates. The first failure of a pass is tried
 * again, the second one ends it. Gives the id, or nothing when not every document is stored.
 */
export async function uploadAll<T>(pass: UploadPass<T>): Promise<string | undefined> {
  let id: string | undefined;
  let triedAgain = false;
  for (let position = 0; position < pass.documents.length; position++) {
    const document = pass.documents[position];
    pass.announce(position, false);
    let stored = await pass.send(document, id, position);
    if (!stored && !triedAgain) {
      triedAgain = true;
      pass.announce(position, true);
      stored = await pass.send(document, id, position);
    }
    if (!stored) {
      return undefined;
    }
    id = stored;
  }
  return id;
}
