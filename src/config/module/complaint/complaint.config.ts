/** How many files the citizen can add to a complaint. */
export const COMPLAINT_MAX_ATTACHMENT = 5;
