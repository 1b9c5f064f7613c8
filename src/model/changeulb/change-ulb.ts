/** The choice of a default municipality is kept in the citizen's record, so this one has no fields of its own. */
export class ChangeUlb {}
