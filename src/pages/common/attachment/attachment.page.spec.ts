import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';
import { Attachment, AttachmentSet } from '../../../model/attachment/attachment';
import { ChecklistAttachment } from '../../../model/checklist/checklist';
import { ChecklistService } from '../../../services/common/checklist/checklist.service';
import { cmnServices } from '../../../services/common/services/services.service';
import { ChecklistPage } from '../checklist/checklist.page';
import { AttachmentPage } from './attachment.page';

describe('documents are filed under the municipality that the form names when they leave', () => {
  const sent: unknown[] = [];
  const note = (request: object) => {
    sent.push((request as { ulbCode: string }).ulbCode);
    return of({ result: '1', resultObj: { AttachmentId: '8' }, checkListId: '9' });
  };

  beforeEach(() => {
    sent.length = 0;
    TestBed.configureTestingModule({ providers: [
      { provide: cmnServices, useValue: {
        getUserDetails: () => ({ userId: '7' }), translateKey: (key: string) => key, onSubmit: note,
      } },
      { provide: ChecklistService, useValue: { saveChecklist: note } },
    ] });
  });

  it('as free attachments', async () => {
    const widget = TestBed.runInInjectionContext(() => new AttachmentPage());
    widget.retrieveMultiAttachmentList(Object.assign(new AttachmentSet(), { attachmentList: [new Attachment()] }), '46');
    await widget.onSubmit();
    widget.ulbCode = '47';
    await widget.onSubmit();
    expect(sent).toEqual(['46', '47']);
  });

  it('as documents of a list', async () => {
    const widget = TestBed.runInInjectionContext(() => new ChecklistPage());
    widget.checklistAttachmentList = [Object.assign(new ChecklistAttachment(), { ulbCode: '46' })];
    widget.ulbCode = '47';
    await widget.onSubmit();
    expect(sent).toEqual(['47']);
  });
});
