/** What an answer does to the documents: required and optional ones are shown, hidden ones are not required. */
export interface DocumentChange {
  required?: string[];
  optional?: string[];
  hidden?: string[];
}

interface Checklist {
  setAttachmentVisiblewithPresentState(ids: string[]): void;
  setAttachmentHiddenwithPresentState(ids: string[]): void;
  setAttachmentsMandatorywithPresentState(ids: string[]): void;
  setAttachmentsNonMandatorywithPresentState(ids: string[]): void;
}

/**
 * Without a checklist nothing happens. Lists that are left out count as empty, so every setter
 * still gets an array.
 */
export function changeDocuments(checklist: Checklist | undefined, change: DocumentChange): void {
  const { required = [], optional = [], hidden = [] } = change;
  // Hiding goes before showing: a document in both lists gets its showing call last.
  checklist?.setAttachmentHiddenwithPresentState(hidden);
  checklist?.setAttachmentVisiblewithPresentState([...required, ...optional]);
  checklist?.setAttachmentsMandatorywithPresentState(required);
  checklist?.setAttachmentsNonMandatorywithPresentState([...optional, ...hidden]);
}

export function requiredIf(condition: boolean, ...documents: string[]): DocumentChange {
  // `requiredIf(false, 'A')` gives `{ hidden: ['A'] }`: an unmet condition hides the documents and
  // does not make them optional.
  return condition ? { required: documents } : { hidden: documents };
}
