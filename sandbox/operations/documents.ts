/*
 * Stores uploaded files and gives them back as bytes. Attachments and checklists share the 'file'
 * store, where one id holds a list of files, told apart by serial number. Whoever uploads has to
 * keep the id, and for a checklist also the serial number, to fetch a file later.
 */
import lzString from 'lz-string';
import { done, refuse } from '../answers';
import { Fields } from '../answers';
import { Operations } from '../operation';
import { State } from '../state';

/** Uploaded files: their content arrives as Base64 text, compressed to UTF-16. */
function keepFile(state: State, id: string, fileName: string, compressed: string): Fields {
  const text = lzString.decompressFromUTF16(compressed);
  if (!text) {
    refuse('The document could not be read');
  }
  // An id that is already known gets one more file: after two files the next has the serial number
  // '3'.
  const files = (state.all('file').get(id) as { files: Fields[] } | undefined) ?? { files: [] };
  files.files.push({ orgFileName: fileName, attachmentId: id, srNo: String(files.files.length + 1), content: text });
  state.keep('file', id, files);
  return files.files[files.files.length - 1];
}

export const documents: Operations = {
  SAVE_MOBILE_ATTACHMENT: (request, { state }) => {
    // An empty id counts as none and draws a new one.
    const id = String(request['AttachmentId'] || state.number('8'));
    keepFile(state, id, request['attachFileName'], request['attachcontent']);
    return done({ AttachmentId: id });
  },

  SAVE_MOBILE_CHECKLIST: (request, { state }) => {
    const checkListId = String(request['existingCheckListId'] || state.number('9'));
    const file = keepFile(state, checkListId, request['fileName'], request['fileContent']);
    return done({
      checkListId,
      checkListDocumentId: request['checkListDocumentId'],
      AttachmentId: checkListId,
      AttachmentSrNo: file['srNo'],
    });
  },

  fetchAttachmentForMobileApp: (request, { state }) => {
    const { files } = state.find('file', request['attachmentId'], 'This document does not exist');
    // Serial numbers are stored as text, so the requested one is turned into text before the
    // strict comparison.
    const file = (files as Fields[]).find((one) => one['srNo'] === String(request['attachmentSerialNumber']));
    if (!file) {
      refuse('This document does not exist');
    }
    // The bytes go out signed, from -128 to 127: a byte of 255 becomes -1.
    return done({ byteArray: [...new Int8Array(Buffer.from(file['content'], 'base64'))] });
  },
};
