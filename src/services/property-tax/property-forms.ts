import { FormGroup } from '@angular/forms';
import { isSame } from '../../common/util/values';
import {
  COMPLAINT_CATEGORIES, DocumentProcess, PROPERTY_DOCUMENTS, PROPERTY_WORKFLOW, REQUEST_CATEGORIES,
} from '../../config/module/property-tax/propertytax.config';
import {
  ComplaintRegistration, ComplaintRegistrationforarray, RequestRegistration, RequestRegistrationforarray,
} from '../../model/property-tax/property-application';
import { Reply } from '../common/http/backend';
import { isBlank } from '../common/services/form-values';
import { forgetLookUp, isLeftOpen } from '../common/services/look-up';
import { ChecklistWidget, FormPage } from '../dynamicform/form-page';
import { TENEMENT } from './tenement';

const TENEMENT_NUMBERS = ['tenementNumber', 'oldTenementNumber'];
const POSTAL_PLACE = ['postalCountry', 'postalState', 'postalDistrict', 'postalCity'];
const POSTAL_LINES = ['postalApartmentorBuildingnumberorShopnumber', 'postalStreetname', 'postalLandmark', 'postalArea',
  'postalPinCode'];
const POSTAL_ADDRESS = [...POSTAL_LINES, ...POSTAL_PLACE];
const PROPERTY_PLACE = ['country', 'state', 'district', 'city'];
const PROPERTY_ADDRESS = ['apartmentOrBuildingnumberOrShopnumber', 'streetName', 'landmark', 'area', ...PROPERTY_PLACE,
  'propertyPinCode'];
/** The property stands where letters go. */
const SAME_PLACE = ['saveSameAsPreAdd', 'saveSameAsPreAdd_boolean'];

/** What the chosen category makes of a form. */
interface Category {
  /** Its own lists of documents, sent after those of every category. All that they hold has to be there. */
  documents: DocumentProcess[];
  /** Fields that only the register fills. */
  closed: string[];
  /** Stands in the tenement numbers from now on. */
  tenement?: string;
  /** Of the parts that not every category shows, its own. */
  parts?: string[];
}

/** An application about a property, filled by hand or from the local database: both name their fields alike. */
export interface PropertyForm {
  categoryKey: string;
  categories: Record<string, Category>;
  /** Every list of documents, with the key of its title. */
  documents: [DocumentProcess, titleKey: string][];
  /** Fields that a category may close. */
  closable: string[];
  /** Fields and lists that only some categories show. */
  parts: string[];
  elementCode: string;
  record: new () => Reply;
  lists: new () => Record<string, unknown[]>;
  /** Names the property beside the record too. */
  hasReference: boolean;
}

/** The documents that every category takes: one of each is enough. */
const PROOFS: DocumentProcess[] = ['proofOfIdentity', 'dateOfBirth'];

export const PROPERTY_REQUEST: PropertyForm = {
  categoryKey: 'requestCategory',
  categories: {
    [REQUEST_CATEGORIES.ownerNameChange]: {
      documents: ['ownerDetailsCorrectionForPropertySale', 'ownerDetailsCorrectionForInheritance'],
      closed: POSTAL_PLACE, tenement: '', parts: ['ownerDetailsMultipleAdd', ...PROPERTY_ADDRESS, ...SAME_PLACE],
    },
    [REQUEST_CATEGORIES.occupierNameChange]: {
      documents: ['occupierDetailsCorrection'], closed: POSTAL_PLACE, tenement: '', parts: ['occupierDetailsMultipleAdd'],
    },
    // The register does not know the property yet.
    [REQUEST_CATEGORIES.newAssessment]: {
      documents: ['newPropertyAssessment'], closed: TENEMENT_NUMBERS, tenement: 'NA',
      parts: ['occupierDetailsMultipleAdd', 'ownerDetailsMultipleAdd', ...PROPERTY_ADDRESS, ...SAME_PLACE],
    },
    [REQUEST_CATEGORIES.splitJoinProperty]: {
      documents: ['splitJoinOfProperty'], closed: POSTAL_PLACE, tenement: '', parts: ['splitOrJoinProperty'],
    },
  },
  documents: [
    ['proofOfIdentity', 'Proof_of_Identity'],
    ['dateOfBirth', 'Date_of_Birth'],
    ['ownerDetailsCorrectionForPropertySale', 'Owner_Details_Correction_for_Property_Sale'],
    ['ownerDetailsCorrectionForInheritance', 'Owner_Details_Correction_for_Inheritance'],
    ['occupierDetailsCorrection', 'Occupier_Details_Correction'],
    ['newPropertyAssessment', 'New_Property_Assessment'],
    ['splitJoinOfProperty', 'Split_Join_of_Property'],
  ],
  closable: [...TENEMENT_NUMBERS, ...POSTAL_PLACE],
  parts: ['occupierDetailsMultipleAdd', 'splitOrJoinProperty', 'ownerDetailsMultipleAdd', ...PROPERTY_ADDRESS,
    ...SAME_PLACE],
  elementCode: PROPERTY_WORKFLOW.elementCodeofReqRegistration,
  record: RequestRegistration,
  lists: RequestRegistrationforarray,
  hasReference: true,
};

export const PROPERTY_COMPLAINT: PropertyForm = {
  categoryKey: 'complaintCategory',
  categories: {
    [COMPLAINT_CATEGORIES.useChange]: { documents: [], closed: POSTAL_ADDRESS },
    [COMPLAINT_CATEGORIES.assessmentDenied]: { documents: ['complaintsForAssessmentDenied'], closed: [] },
    [COMPLAINT_CATEGORIES.vacant]: { documents: ['complaintsForVacantProperty'], closed: POSTAL_ADDRESS },
    [COMPLAINT_CATEGORIES.wrongAssessment]: { documents: ['complaints'], closed: POSTAL_ADDRESS },
    [COMPLAINT_CATEGORIES.wrongWaterTax]: { documents: ['complaintsForWrongWaterTax'], closed: POSTAL_ADDRESS },
    [COMPLAINT_CATEGORIES.wrongDrainageTax]: { documents: ['complaintsForWrongDrainageTax'], closed: POSTAL_ADDRESS },
    [COMPLAINT_CATEGORIES.educationalCess]: { documents: [], closed: POSTAL_ADDRESS },
    [COMPLAINT_CATEGORIES.wrongZoneWard]: { documents: [], closed: POSTAL_ADDRESS },
  },
  documents: [
    ['proofOfIdentity', 'Proof_of_Identity'],
    ['dateOfBirth', 'Date_of_Birth'],
    ['complaints', 'Complaints'],
    ['complaintsForWrongWaterTax', 'Complaints_for_Wrong_Water_Tax'],
    ['complaintsForWrongDrainageTax', 'Complaints_for_Wrong_Drainage_Tax'],
    ['complaintsForShiftOfProperty', 'Complaints_for_Shift_of_Property'],
    ['complaintsForAssessmentDenied', 'Complaints_for_Assessment_Denied'],
    ['complaintsForVacantProperty', 'Complaints_for_Vacant_Property'],
  ],
  closable: POSTAL_ADDRESS,
  parts: [],
  elementCode: PROPERTY_WORKFLOW.elementCodeofComplaint,
  record: ComplaintRegistration,
  lists: ComplaintRegistrationforarray,
  hasReference: false,
};

/** What a category changes: the page of a dynamic form, or one written by hand. */
export interface CategoryHost extends Pick<FormPage, 'enableControl' | 'disbleControl'> {
  readonly form: FormGroup;
  readonly checklistPage: Pick<ChecklistWidget, 'setAttachmentsHidden' | 'setAttachmentsMandatory'>[];
}

function categoryOf({ categoryKey, categories }: PropertyForm, values: Reply): Category | undefined {
  return categories[String(values[categoryKey])];
}

/** Another category was chosen: other fields are closed, other documents asked for. */
export function applyCategory(kind: PropertyForm, host: CategoryHost, isAtCentre: boolean): void {
  const category = categoryOf(kind, host.form.getRawValue());
  if (category) {
    const { closed, tenement } = category;
    host.enableControl(kind.closable.filter((field) => !closed.includes(field)));
    host.disbleControl(closed);
    if (tenement !== undefined) {
      forgetLookUp(TENEMENT, host.form);
      TENEMENT_NUMBERS.forEach((field) => host.form.controls[field].setValue(tenement));
    }
  }
  askForDocuments(kind, host, isAtCentre);
}

/**
 * What the register does not say of a place is that of the municipality, whose ids are given from the country down.
 * Only letters may go elsewhere: the rest of such a place is the citizen's to choose, and the lines that it lacks too.
 */
export function completePlaces(kind: PropertyForm, host: CategoryHost, municipality: unknown[]): void {
  const { form: { controls } } = host;
  const closed = categoryOf(kind, host.form.getRawValue())?.closed ?? [];
  const lines = POSTAL_LINES.filter((name) => closed.includes(name));
  const isOpen = (name: string) => isLeftOpen(controls['tenementNumber'], name);
  host.disbleControl(lines.filter((name) => !isOpen(name)));
  host.enableControl(lines.filter(isOpen));
  host.disbleControl(POSTAL_PLACE.filter((name) => closed.includes(name)));
  const isMissing = (name: string) => isBlank(controls[name].value);
  [POSTAL_PLACE, PROPERTY_PLACE].filter((place) => controls[place[0]] && place.some(isMissing)).forEach((place) => {
    const known = place.findIndex(isMissing);
    const isHere = place === PROPERTY_PLACE
      || place.slice(0, known).every((name, i) => isSame(controls[name].value, municipality[i]));
    const rest = place.slice(known);
    rest.forEach((name, i) => controls[name].setValue((isHere && municipality[known + i]) || ''));
    host.enableControl(rest.filter((name) => place === POSTAL_PLACE && isMissing(name)));
  });
}

/** Who hands the documents in at a centre may leave all of them out here. */
export function askForDocuments(kind: PropertyForm, { form, checklistPage }: CategoryHost, isAtCentre: boolean): void {
  const category = categoryOf(kind, form.getRawValue());
  const own = idsOf(category?.documents ?? []);
  const others = category ? idsOf(namesOf(kind).filter((name) => !PROOFS.includes(name))) : [];
  checklistPage.forEach((list) => {
    list.setAttachmentsHidden(others.filter((id) => !own.includes(id)));
    list.setAttachmentsMandatory(isAtCentre ? [] : own);
  });
}

/** The lists of documents that go out, one after another. */
export function documentChain(kind: PropertyForm, values: Reply): DocumentProcess[] {
  return [...PROOFS, ...categoryOf(kind, values)?.documents ?? []];
}

/** Fields and lists that the category does not show. */
export function hiddenParts(kind: PropertyForm, values: Reply): string[] {
  const shown = categoryOf(kind, values)?.parts ?? [];
  return kind.parts.filter((part) => !shown.includes(part));
}

/**
 * The values without what belongs to another category: people whom nobody sees any more, and documents of another
 * matter. The address of the property stays, because the register fills it.
 */
export function ofCategory(kind: PropertyForm, values: Reply): Reply {
  const chain = documentChain(kind, values);
  const left = [
    ...hiddenParts(kind, values).filter((part) => !PROPERTY_ADDRESS.includes(part)),
    ...namesOf(kind).filter((name) => !chain.includes(name)),
  ];
  return Object.fromEntries(Object.entries(values).filter(([name]) => !left.includes(name)));
}

function namesOf({ documents }: PropertyForm): DocumentProcess[] {
  return documents.map(([process]) => process);
}

function idsOf(processes: DocumentProcess[]): string[] {
  return processes.flatMap((process) => Object.values(PROPERTY_DOCUMENTS[process]));
}
