/** What keeps a form from being sent. */
export interface Fault {
  /** The field that it is about; "list/2/name" is a field in the third row of a list. */
  field?: string;
  /** What has to be said of it, as text or key of one; nothing when it was said. */
  message?: string;
}
