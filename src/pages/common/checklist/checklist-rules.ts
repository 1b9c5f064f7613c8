import { BaseComponent } from '../../../common/overlays/base.component';
import { Checklist } from '../../../model/checklist/checklist';

type Flag = 'hidden' | 'mandatory';
type Ids = (string | number)[];

/**
 * What hosts and department rules call to show, hide and require documents while a form is filled in. Only the flags
 * change: a document that is hidden keeps the file that was chosen for it.
 */
export abstract class ChecklistRules extends BaseComponent {
  checklistItems: Checklist[] = [];
  /** What was asked before the list had been read. */
  private readonly early: (() => void)[] = [];

  /** Whether the documents are known. */
  protected abstract readonly isListed: boolean;

  protected applyEarlyRules(): void {
    this.early.splice(0).forEach((rule) => rule());
  }

  setAttachmentsHidden(ids: Ids): void {
    this.set('hidden', true, false, ids);
  }

  setAttachmentsHiddenWithReverseState(ids: Ids): void {
    this.setAttachmentsHidden(ids);
  }

  setAttachmentHiddenwithPresentState(ids: Ids): void {
    this.set('hidden', true, undefined, ids);
  }

  setAttachmentVisiblewithPresentState(ids: Ids): void {
    this.set('hidden', false, undefined, ids);
  }

  setAllAttachmentVisible(): void {
    this.set('hidden', true, false, []);
  }

  setAllAttachmentHidden(): void {
    this.set('hidden', false, true, []);
  }

  setAttachmentsMandatory(ids: Ids): void {
    this.set('mandatory', 'Y', 'N', ids);
  }

  setAttachmentsMandatoryWithReverseState(ids: Ids): void {
    this.setAttachmentsMandatory(ids);
  }

  setAttachmentsMandatorywithPresentState(ids: Ids): void {
    this.set('mandatory', 'Y', undefined, ids);
  }

  setAttachmentsNonMandatorywithPresentState(ids: Ids): void {
    this.set('mandatory', 'N', undefined, ids);
  }

  setAllAttachmentsMandatory(): void {
    this.set('mandatory', 'N', 'Y', []);
  }

  setAllAttachmentsOptional(): void {
    this.set('mandatory', 'Y', 'N', []);
  }

  isAllAttachmentHidden(): boolean {
    return this.checklistItems.every((item) => item.hidden);
  }

  isAttachmentMandatory(documentId: string): boolean {
    return this.checklistItems.find((item) => item.checkListDocumentId === documentId)?.mandatory === 'Y';
  }

  getMandatoryAttachmentList(): Checklist[] {
    return this.checklistItems.filter((item) => item.mandatory === 'Y' && !item.hidden);
  }

  /** Without a value for the others, they keep theirs. */
  private set<F extends Flag>(flag: F, listed: Checklist[F], others: Checklist[F] | undefined, ids: Ids): void {
    if (!this.isListed) {
      this.early.push(() => this.set(flag, listed, others, ids));
      return;
    }
    const wanted = new Set(ids.map(String));
    this.checklistItems.forEach((item) => {
      const value = wanted.has(String(item.checkListDocumentId)) ? listed : others;
      if (value !== undefined) {
        item[flag] = value;
      }
    });
  }
}
