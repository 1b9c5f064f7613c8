/**
 * What a department's forms need of the local database, as tables that a person can read: a line a row, its cells
 * divided by "|". `rows.ts` makes full rows of them, in both languages.
 */
export interface Department {
  /**
   * "@ application | key of its municipality", "# section | English | Vandarai | rule", then its controls:
   * "id | order | key | type | English | Vandarai | notes". A star marks a required control, ">" a member of the
   * repeated rows above, "=" a title that is the key, "like 52" a control that is the same but for its key, its place
   * and the notes that follow. A name of `SHARED_CONTROLS` stands for type and titles; its notes follow too.
   */
  controls: string;
  /** "id | list | notes" */
  dropDowns?: string;
  /** "id | event | hooks of the rule service | notes" */
  events?: string;
  /** "control that holds the rows | members in their order, each with its hook" */
  addRows?: string;
  /** "id | process | notes" */
  checklists?: string;
  /** "id | keys to copy from | keys to copy to" */
  copies?: string;
  /** "id | notes" */
  searches?: string;
  /** Lists whose labels are not translated have a row of their own for Vandarai. */
  regionalSearch?: Record<number, number>;
  /** "@ process", then "id | English | Vandarai | mandatory" */
  documents?: string;
  /** "@ list | parent | municipality", then "id | English | Vandarai" */
  lookUps?: string;
  /** Applications that the search offers, and names under which citizens look for them. */
  found?: string;
  foundAs?: Record<number, [english: string, regional: string]>;
}
