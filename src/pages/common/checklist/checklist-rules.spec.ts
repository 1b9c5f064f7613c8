/*
 * Checks that rules called before the list is there are kept and then applied in the order of the
 * calls.
 */
import { TestBed } from '@angular/core/testing';
import { Checklist } from '../../../model/checklist/checklist';
import { ChecklistRules } from './checklist-rules';

class Documents extends ChecklistRules {
  isListed = false;

  arrive(...ids: string[]): void {
    this.checklistItems = ids.map((checkListDocumentId) =>
      Object.assign(new Checklist(), { checkListDocumentId, hidden: false, mandatory: 'N' }));
    // Must be set before the early rules run, or each would be queued again.
    this.isListed = true;
    this.applyEarlyRules();
  }
}

it('what a rule asks before the documents are known holds for them when they come', () => {
  const list = TestBed.runInInjectionContext(() => new Documents());
  list.setAllAttachmentHidden();
  list.setAttachmentVisiblewithPresentState(['2']);
  // A number on purpose: ids are compared as strings, so 2 matches '2'.
  list.setAttachmentsMandatory([2]);
  list.arrive('1', '2');
  expect(list.checklistItems.map(({ hidden, mandatory }) => [hidden, mandatory])).toEqual([[true, 'N'], [false, 'Y']]);
});
