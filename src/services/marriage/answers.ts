import { FormGroup } from '@angular/forms';
import { stateToday } from '../../common/util/days';
import { Fault } from '../common/services/fault';
import { AnswerFault, coupleFault, isAdultAge, isParentTooYoung, parentFault } from './marriage-rules';
import { PARTIES, Party } from './parties';

/** Takes days and ages that can't be out of a registration, on either road, and says why. */
export class MarriageAnswers {
  constructor(
    private readonly form: () => FormGroup, private readonly accepts: (fault: Fault) => unknown,
    private readonly text: (key: string, words?: unknown) => string,
  ) {}

  /** Both must be old enough on the day of the marriage. */
  checkCouple(parties = PARTIES): void {
    this.refuse(coupleFault(this.form().getRawValue(), stateToday(), parties));
    parties.filter((party) => isParentTooYoung(party, this.form().getRawValue()))
      .forEach((party) => this.form().controls[party.parentAge].setValue(''));
  }

  checkParent(party: Party): void {
    if (this.form().controls[party.parentAge].dirty) {
      this.refuse(parentFault(party, this.form().getRawValue()));
    }
  }

  /** Who only passes by has said nothing yet. */
  checkAge(field: string, message: string): void {
    const age = this.form().get(field.split('/'));
    if (age?.dirty && !isAdultAge(age.value)) {
      this.refuse({ field, message });
    }
  }

  refuse(fault: AnswerFault | undefined): void {
    if (fault) {
      const { field, message, words } = fault;
      this.form().get(field.split('/'))?.setValue('');
      this.accepts({ field, message: this.text(message, words?.map((word) => this.text(word))) });
    }
  }
}
