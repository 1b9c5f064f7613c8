/**
 * Where a reservation stands. Everything that the page shows follows from this one value, and only an answer of the
 * server changes it: a step that fails leaves the page as it was.
 */
export type Mode =
  'choosing' | 'calendar' | 'noticeChoice' | 'shortlisted' | 'noticeContact' | 'locked' | 'feeForm' | 'saved';

/** The steps that one request takes. */
export type Step = 'shortlist' | 'askNotice' | 'lock' | 'saveNotice' | 'loadFees';
export type Action = Step | 'notify' | 'save' | 'goBack' | 'reset';

interface StepDetails {
  service: string;
  /** The shifts that the request names: those just ticked, or all that stand in the list. */
  names?: 'ticked' | 'held';
  leadsTo?: Mode;
  /** Key of what is said when no answer came, where the server may have done it all the same. */
  unanswered?: string;
}

export const STEPS: Record<Step, StepDetails> = {
  shortlist: {
    service: 'saveHallShortlistedShift', names: 'ticked', leadsTo: 'shortlisted', unanswered: 'HALL_HOLD_UNANSWERED',
  },
  askNotice: { service: 'saveSelectedHallShiftForNotifyPortalApp', names: 'ticked', leadsTo: 'noticeContact' },
  lock: { service: 'getFinalAvailabilityAndLockPortalApp', names: 'held', leadsTo: 'locked' },
  saveNotice: { service: 'saveHbNotifyDetailsPortalApp' },
  loadFees: { service: 'loadHallBookingRegistrationFormPortalApp', leadsTo: 'feeForm' },
};

/** What stands above the shifts that an answer has brought. Modes without a heading show no such list. */
export const HEADINGS: Partial<Record<Mode, string>> = {
  shortlisted: 'SHORTLISTEDSHIFTS',
  noticeContact: 'NOTIFYFOR',
  locked: 'SHORTLISTEDCONFIRMATION',
  feeForm: 'FEESDETAIL',
};

/** The buttons of each mode, the way on first. */
export const ACTIONS: Record<Mode, Action[]> = {
  choosing: [],
  calendar: ['shortlist', 'notify', 'reset'],
  noticeChoice: ['askNotice', 'reset'],
  shortlisted: ['lock', 'goBack'],
  noticeContact: ['saveNotice', 'goBack'],
  locked: ['loadFees', 'goBack'],
  feeForm: ['save', 'goBack'],
  saved: [],
};

export const LABELS: Record<Action, string> = {
  shortlist: 'HALLBOOKING_SORTLIST',
  notify: 'HALLBOOKING_NOTIFY_ME',
  askNotice: 'HALLBOOKING_SELECT_FOR_NOTIFY',
  lock: 'HALLBOOKING_CHECK_FINAL_AVAILAILITY_AND_PROCEED',
  saveNotice: 'HALLBOOKING_SAVE_FOR_ALERT',
  loadFees: 'HALLBOOKING_FINAL_PROCEED',
  save: 'HALLBOOKING_FINAL_PROCEED',
  goBack: 'HALLBOOKING_GO_BACK',
  reset: 'HALLBOOKING_RESET',
};
