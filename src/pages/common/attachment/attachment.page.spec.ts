/*
 * Checks what the upload widgets do with answers from outside: a refusal by the server, a camera
 * that may not be used, and a municipality that changes after files were chosen. The pages are
 * built in an injection context without being drawn, so no lifecycle hook runs and each test sets
 * the fields it needs. Stubs stand in for the services and record what reaches them.
 */
import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';
import { ChoiceSheet } from '../../../common/overlays/choice-sheet';
import { Attachment, AttachmentSet } from '../../../model/attachment/attachment';
import { Checklist, ChecklistAttachment } from '../../../model/checklist/checklist';
import { Camera } from '../../../platform/camera';
import { ChecklistService } from '../../../services/common/checklist/checklist.service';
import { cmnServices } from '../../../services/common/services/services.service';
import { ChecklistPage } from '../checklist/checklist.page';
import { AttachmentPage } from './attachment.page';

it('a refused document is told in the words of the server, one without an answer in our own', async () => {
  const told: string[] = [];
  // The first reason is plain text, the second a key that has a translation, and the third answer
  // carries no reason at all, so the widget falls back to its own key.
  const answers = [{ result: '-1', errorMsg: 'The picture is damaged' }, { result: '-1', errorMsg: 'OUR_KEY' }, undefined];
  const texts: Record<string, string> = { OUR_KEY: 'Log in again', UNABLE_TO_UPLOAD_DOC: 'Try again' };
  TestBed.configureTestingModule({ providers: [{ provide: cmnServices, useValue: {
    getUserDetails: () => ({ userId: '7' }), translateKey: (key: string) => texts[key] ?? key,
    // Each failed pass shows one toast, so the count of messages picks the next answer: index 0
    // for the first pass, 1 for the second. Tries repeated within a pass see the same answer.
    onSubmit: () => of(answers[told.length]),
    showToast: (message: string) => told.push(message),
  } }] });
  const widget = TestBed.runInInjectionContext(() => new AttachmentPage());
  widget.retrieveMultiAttachmentList(Object.assign(new AttachmentSet(), { attachmentList: [new Attachment()] }), '46');
  await widget.onSubmit();
  await widget.onSubmit();
  await widget.onSubmit();
  expect(told).toEqual(['The picture is damaged', 'Log in again', 'Try again']);
});

it('where the camera may not be used, a complaint takes a photo that is on the phone', async () => {
  const choosePicture = vi.fn(async () => undefined);
  const offered: string[] = [];
  TestBed.configureTestingModule({ providers: [
    { provide: cmnServices, useValue: { getUserDetails: () => ({ userId: '7' }), translateKey: (key: string) => key } },
    { provide: Camera, useValue: { takePicture: async () => 'barred', choosePicture } },
    { provide: ChoiceSheet, useValue: { show: async (_: string, choices: { text: string; handler?: () => void }[]) => {
      offered.push(...choices.map(({ text }) => text));
      // Stands for a tap on the first choice. The handler starts the camera without returning its
      // promise, which is why the test has to wait for choosePicture below.
      choices[0].handler!();
    } } },
  ] });
  const widget = TestBed.runInInjectionContext(() => new AttachmentPage());
  widget.sectionTitle = 'Complaint Registration';
  // Position 1 is the second button, the gallery; any other number would end the attempt without a
  // file.
  const ask = vi.spyOn(widget, 'showButtons').mockResolvedValue(1);
  await widget.showActionSheet();
  await vi.waitFor(() => expect(choosePicture).toHaveBeenCalled());
  expect([offered, ask.mock.calls[0][1]]).toEqual([['TAKE_PIC', 'Cancel'], 'CAMERA_BARRED']);
});

describe('documents are filed under the municipality that the form names when they leave', () => {
  const sent: unknown[] = [];
  // Serves both pages: the answer holds an id for a free attachment as well as one for a
  // checklist.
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
    // The first pass had no municipality on the widget and kept the '46' of the queued file. The
    // queue is not emptied by a pass, so the same file leaves again, now under '47'.
    widget.ulbCode = '47';
    await widget.onSubmit();
    expect(sent).toEqual(['46', '47']);
  });

  it('as documents of a list', async () => {
    const widget = TestBed.runInInjectionContext(() => new ChecklistPage());
    widget.checklistItems = [Object.assign(new Checklist(), { checkListDocumentId: '1' })];
    // Only records whose document is in checklistItems and not hidden are sent, so both ids must
    // match.
    widget.checklistAttachmentList = [Object.assign(new ChecklistAttachment(), { checkListDocumentId: '1', ulbCode: '46' })];
    widget.ulbCode = '47';
    await widget.onSubmit();
    expect(sent).toEqual(['47']);
  });
});
