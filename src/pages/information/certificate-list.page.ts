/*
 * Loads the certificates for one kind, municipality and language, narrows them by a typed text and
 * opens a chosen row as a PDF. Kind and language are plain fields that must be set before
 * ngOnInit, since the first request goes out there. A counter lets only the newest request fill
 * the list, and the municipality last asked for is remembered for repeated picks and for fetching
 * documents.
 */
import { Component, OnInit, inject } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { IonContent, IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { downloadOutline } from 'ionicons/icons';
import { BaseComponent } from '../../common/overlays/base.component';
import { filterByText } from '../../common/util/filter-by-text';
import { asListTime } from '../../common/util/times';
import { Field } from '../../components/field/field.component';
import { Nothing } from '../../components/nothing/nothing.component';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { OfferedLists } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { Certificate, CertificateService } from '../../services/information/certificate.service';
import { DocDataResponse, PdfDocuments } from '../../services/information/pdf-documents';

/** The citizen's certificates of one kind in one municipality; each opens as a PDF. */
@Component({
  selector: 'page-certificatelist',
  imports: [Field, IonContent, IonIcon, Nothing, PageHeader, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  templateUrl: './certificate-list.page.html',
  styleUrl: './citizen-request-list.page.css',
})
export class CertificateListPage extends BaseComponent implements OnInit {
  private readonly common = inject(cmnServices);
  private readonly service = inject(CertificateService);
  private readonly pdfs = inject(PdfDocuments);
  /**
   * Has to stand before the form control, whose starting municipality is read from it while the
   * fields are being initialised.
   */
  private readonly userDetails = this.common.getUserDetails();

  certiType = '';
  /** The language of the certificates, not of the screen. */
  langId = '1';

  readonly selectedUlbCode = new FormControl(this.userDetails.ulbCode ?? '', { nonNullable: true });
  private readonly offered = new OfferedLists();
  readonly lists = this.offered.lists;
  /** All rows of the last answer; nothing without one. */
  certificateList?: Certificate[];
  answered = false;
  typed = '';
  private listedUlb = '';
  private latest = 0;
  protected readonly asListTime = asListTime;
  protected readonly isEnglish = this.common.isEnglish;

  constructor() {
    super();
    addIcons({ downloadOutline });
  }

  ngOnInit(): void {
    void this.getCertificateList();
    void this.offered.load('ulbCode', () => this.common.getUlbsToChoose());
  }

  get shown(): Certificate[] {
    return filterByText(this.certificateList ?? [], this.typed, (row) => row.applicationNumber);
  }

  onPicked(ulbCode: string): void {
    // The code is noted when a request starts, not when it is answered, so picking the same
    // municipality again is ignored even while its answer is still due.
    if (ulbCode !== this.listedUlb) {
      void this.getCertificateList();
    }
  }

  protected readonly load = () => this.getCertificateList();

  async getCertificateList(): Promise<void> {
    const load = ++this.latest;
    const ulbCode = this.selectedUlbCode.value;
    this.listedUlb = ulbCode;
    const answer = await this.common.waitFor(this.service.getCertificateList(this.certiType, ulbCode, this.langId));
    // Requests may overlap. If number 1 answers after number 2 has started, 1 no longer equals
    // latest, and its rows are dropped together with its failure message.
    if (load !== this.latest) {
      return;
    }
    this.answered = true;
    // A failed answer clears the earlier rows. An empty array is truthy, so a list without
    // certificates counts as a success and raises no message.
    this.certificateList = answer?.rows;
    if (!answer?.rows) {
      void this.common.tellFailure(answer?.errorMsg);
    }
  }

  async downloadCertificate(row: Certificate): Promise<void> {
    await this.processDoc(
      await this.common.waitFor(this.service.getCertificateData(row.filePath, this.langId, this.listedUlb)));
  }

  async processDoc(data: DocDataResponse | undefined): Promise<void> {
    // A missing answer is passed to open as well; a falsy result of open leads to the failure
    // message, with the server's text if there is one.
    if (!await this.pdfs.open(data)) {
      void this.common.tellFailure(data?.errorMsg);
    }
  }
}
