import { Component, forwardRef } from '@angular/core';
import { Nothing } from '../../components/nothing/nothing.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { BuildingDevelopmentBean, LandDevelopmentBean } from '../../model/building/development';
import { DocumentList, landDocuments } from '../../services/building/land-documents';
import { Reply } from '../../services/common/http/backend';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { AttachmentPage } from '../common/attachment/attachment.page';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { TableFields, TableForm } from '../common/wizard/table-fields.component';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { DevelopmentWizard } from './development-wizard';
import { BUILDING_SLIDES, LAND_SLIDES } from './development.fields';
import { Facilities } from './facilities.component';
import { RowCards } from './row-cards.component';

const PARTS = [
  AttachmentPage, ChecklistPage, Facilities, FormSlide, Nothing, RowCards, TableFields, TranslatePipe, WizardFrame,
];

/** A citizen asks for the permission to build. */
@Component({
  selector: 'app-building-development',
  imports: PARTS,
  providers: [{ provide: TableForm, useExisting: forwardRef(() => BuildingDevelopmentPage) }],
  templateUrl: './development.page.html',
})
export class BuildingDevelopmentPage extends DevelopmentWizard {
  readonly heading = 'BUILDING_DEVELOPMENT';
  readonly table = BUILDING_SLIDES;

  protected newRecord(): Reply {
    return new BuildingDevelopmentBean();
  }

  protected documentsFor(): DocumentList[] {
    return [];
  }
}

/** A citizen asks for the permission to divide or join plots. */
@Component({
  selector: 'app-land-development',
  imports: PARTS,
  providers: [{ provide: TableForm, useExisting: forwardRef(() => LandDevelopmentPage) }],
  templateUrl: './development.page.html',
})
export class LandDevelopmentPage extends DevelopmentWizard {
  readonly heading = 'LAND_PERMISSION';
  readonly table = LAND_SLIDES;

  protected newRecord(): Reply {
    return new LandDevelopmentBean();
  }

  protected documentsFor(application: Reply): DocumentList[] {
    return landDocuments(application);
  }
}
