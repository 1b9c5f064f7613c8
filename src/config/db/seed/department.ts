/**
 * What a department's forms need of the local database, as tables that a person can read: a line a row, its cells
 * divided by "|". `rows.ts` makes full rows of them, in both languages, and refuses a line with a slip. Ids are numbers
 * of their table: those from 2000 to 9999 are free in all of them.
 */
export interface Department {
  /** Its tile on the home screen: "id of the module | English | Vandarai | order". */
  tile?: string;
  /**
   * Menu entries, forms and pages: "id | English | Vandarai | notes". An entry without a name in Vandarai ("-") has no
   * row in that language. Notes: `save` is the request that a submit sends, `reply` the part of the answer that is
   * wanted, `next` the application opened with it, `check` the hooks before it, `page` a hand-written page, `opens` a
   * hook that stands in its place, `under` the entry that leads to it. With `service-type 1` each field goes out as a
   * list of its own, as property tax wants it.
   */
  applications?: string;
  /**
   * "@ application | key of its municipality", "# section | English | Vandarai | rule", then its controls:
   * "id | order | key | type | English | Vandarai | notes". A star marks a required control, ">" a member of the
   * repeated rows above, "=" a title that is the key, "like 52" a control that is the same but for its key, its place
   * and the notes that follow. A name of `SHARED_CONTROLS` stands for type and titles; its notes follow too. What may
   * be written is said by `pattern` (a name of `PATTERNS`), `range 1-20` (a whole number) and `len 2-40` (signs).
   *
   * Some notes name a line of the tables below by its id: `DD` the choices of a DROPDOWN, `EVENT` what follows from an
   * answer, `AMT` the documents of a CHECKLIST, `SEARCH` the records of a searchlist, `SAA` what a checkbox copies.
   * Others name controls by their keys: `child` and `parent` join lists like zone and ward, `FORM_KEY` takes over a
   * value, `visible key~1` and `hide key~1` hang on an answer. `VALUE` is the start value, `DUP` one of the citizen's
   * own details: beside a stored record, only hidden controls take them, and those that the department's rules name in
   * `ofToday`. `BEAN` is the name in such a record, and `radio 1~Yes;2~No` are the answers of a RADIO.
   */
  controls: string;
  /**
   * "id | list | notes": a list of `lookUps`, `whole` or that `parent` part of it which stands under this id; or, after
   * `service`, the operation that answers with it under the name `key`.
   */
  dropDowns?: string;
  /**
   * "id | event | hooks of the rule service | notes". The event is "ionblur" for a text that is left, "ionchange" for a
   * day or year, "click" for radio buttons, and "-" for a list, whose hooks run with every choice.
   */
  events?: string;
  /** "control that holds the rows | members in their order, each with its hook" */
  addRows?: string;
  /** "id | process | notes": the process is one of `documents`, those after `hide` are asked for by a hook only. */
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
