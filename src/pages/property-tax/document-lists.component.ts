import { Component, Input, QueryList, ViewChildren } from '@angular/core';
import { ChecklistSet } from '../../model/checklist/checklist';
import { uploadChain } from '../../services/common/documents/upload-chain';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { ChecklistPage } from '../common/checklist/checklist.page';

/** All lists of documents that a form knows, each under its own title. The category decides what they ask for. */
@Component({
  selector: 'app-document-lists',
  imports: [ChecklistPage, TranslatePipe],
  template: `
    @for (title of titles; track title[0]) {
      <page-checklist [processName]="title[0]" [attachmentTitle]="title[1] | translate" [displayTitle]="true"
        [ulbCode]="ulbCode" [hideCheckListOnLoad]="none" [mendatoryCheckListOnLoad]="none"
        (processedChecklist)="lastEnd = $event"></page-checklist>
    }
  `,
})
export class DocumentLists {
  @ViewChildren(ChecklistPage) readonly all!: QueryList<ChecklistPage>;
  /** Each list's process, and the key of its title. */
  @Input({ required: true }) titles: [process: string, titleKey: string][] = [];
  @Input({ required: true }) ulbCode = '';
  protected readonly none: string[] = [];
  protected lastEnd = new ChecklistSet();

  /** Gives the ids under which the documents of each list went up, or nothing when one could not. */
  async send(lists: ChecklistPage[]): Promise<Record<string, string | undefined> | undefined> {
    const ends = await uploadChain(lists, async (list) => {
      await list.onSubmit();
      return this.lastEnd;
    });
    return ends && Object.fromEntries(lists.map(({ processName }, i) => [processName, ends[i].checklistId]));
  }
}
