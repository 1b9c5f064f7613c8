/*
 * Opens a whole form and checks that a hidden document is neither uploaded nor counted, although
 * its chosen file is kept.
 */
import { openForm } from '../../../testing/open-form';
import { ChecklistPage } from './checklist.page';

it('sends only documents that are still asked for', async () => {
  const sent: string[] = [];
  const form = await openForm(27, { answers: { SAVE_MOBILE_CHECKLIST: ({ checkListDocumentId }) => {
    sent.push(checkListDocumentId);
    return { Result: '1', checkListId: '7' };
  } } });
  const list = form.page.checklistPage[0] as unknown as ChecklistPage;
  const [gone, kept] = list.checklistItems.map((item) => item.checkListDocumentId);
  // Hands the list one file for each of the two documents, as their attachment widgets would.
  [gone, kept].forEach((identifier) => list.retrieveAttachmentList({ identifier, isRemove: false, attachmentList: [
    { ImgOrginalName: 'a.pdf', attachmentBytes: 'a', imagePath: '', documentId: 1, isImage: false, identifier }] }));
  list.setAttachmentHiddenwithPresentState([gone]);
  await list.onSubmit();
  expect(sent).toEqual([kept]);
  // Both files are still recorded, but neither document is on show, so lacksAny returns a fault.
  list.setAttachmentHiddenwithPresentState([kept]);
  expect(list.lacksAny()).toBeTruthy();
});
