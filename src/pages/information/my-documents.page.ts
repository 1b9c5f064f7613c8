/*
 * Shows one button that opens a sample PDF bundled with the app. At the start it also requests
 * documents for a sample user and keeps the answer in a field. The two paths are independent: the
 * button works before that answer arrives and without it.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonContent, IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { documentTextOutline } from 'ionicons/icons';
import { firstValueFrom } from 'rxjs';
import { SAMPLE_USER } from '../../config/common/help-desk.config';
import { PageHeader } from '../../components/header/page-header.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { MyDocumentResponse, MyDocumentsService } from '../../services/information/my-documents.service';
import { PdfDocuments } from '../../services/information/pdf-documents';
import { SAMPLE_PDF } from './sample-pdf';

/** A trial of documents in the app: a sample that can be opened. */
@Component({
  selector: 'page-mydocuments',
  imports: [IonContent, IonIcon, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'MYDOCUMENTS' | translate"></app-page-header>
    <ion-content>
      <div class="page">
        <button type="button" class="card" (click)="openFile()" [attr.aria-label]="'VIEW' | translate">
          <ion-icon name="document-text-outline" aria-hidden="true"></ion-icon>
        </button>
      </div>
    </ion-content>
  `,
  styles: 'button { border: 0; font-size: 3.5rem; color: var(--app-deep-blue); line-height: 1 }',
})
export class MyDocuments implements OnInit {
  private readonly service = inject(MyDocumentsService);
  private readonly pdfs = inject(PdfDocuments);
  documents: MyDocumentResponse[] = [];

  constructor() {
    addIcons({ documentTextOutline });
  }

  async ngOnInit(): Promise<void> {
    // The default value turns a stream that ends without a result into undefined, where
    // firstValueFrom would reject. The fallback then keeps the present list, so the field stays an
    // array.
    this.documents = await firstValueFrom(this.service.generateFiles(SAMPLE_USER), { defaultValue: undefined })
      ?? this.documents;
  }

  openFile(): void {
    // The object has the shape that open takes for a document, a file name with its content, so
    // the sample needs no request to a server.
    void this.pdfs.open({ fileName: 'sample.pdf', pdfByteBase64Key: SAMPLE_PDF });
  }
}
