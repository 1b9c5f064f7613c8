/*
 * Decides which documents a division of land shows and demands, as four lists in a fixed order.
 * The general list depends on the type of case and the second on the type of area; the other two
 * are the same for every application. Nothing is remembered, so `landDocuments` has to be called
 * again when either type changes.
 */
import { isSame } from '../../common/util/values';
import {
  AFFIDAVIT_BY_APPLICANT, AREA_TYPE_DRAFT_TP, AREA_TYPE_FINAL_TP, AREA_TYPE_NON_TP, CASE_TYPE_NEW,
  CLERK_OF_WORK_LICENSE, DEVELOPER_LICENSE, DP_PART_PLAN, DP_PART_PLAN_TP, FORM_11, FORM_2A_BP, HERITAGE_OPINION,
  HOUSING_OPINION, INDEMNIFYING_SELF_DECLARATION, LAND_ACQUISITION_OPINION, LAYOUT_PLAN, NOC_FROM_AIRPORT,
  NOC_FROM_ARCHEOLOGY, NOC_FROM_CRZ,
  NOC_FROM_DEFENCE, NOC_FROM_ENVIRONMENTAL, NOC_FROM_FIRE, NOC_FROM_FOREST, NOC_FROM_IRRIGATION, NOC_FROM_ISRO,
  NOC_FROM_JAIL, NOC_FROM_OIL_WELL, NOC_FROM_POLICE, NOC_FROM_RAILWAY, NOC_FROM_RL, NOC_FROM_VIDC, ONGC_OPINION,
  OWNERSHIP_PROOF, PLOT_DETAILS, PLOT_VALIDATION_CERTI, SELF_DECLARATION_CERTI, SOIL_REPORT, STRUCTURE_ENGG_LICENSE,
  TP_PART_PLAN, ZONING_CERTIFICATE,
} from '../../config/module/building/bplicense.config';

/** A list of documents as its widget wants to know it. */
export interface DocumentList {
  /** Key of its name. */
  title: string;
  processName: string;
  /**
   * Documents named here and in `mandatory` are constants from the licence configuration; a
   * document should stand in only one of the two.
   */
  hidden: string[];
  /** All others are optional. */
  mandatory: string[];
}

/** An application that is no longer new, or lies elsewhere, needs other documents. */
function general(typeOfCase: unknown): DocumentList {
  // Four documents are mandatory whatever the case. A new case adds `FORM_2A_BP` and
  // `OWNERSHIP_PROOF`, which makes six.
  return {
    title: 'CHECKLIST_GENERAL', processName: 'BPMBuildingDevelopmentPermission',
    hidden: [STRUCTURE_ENGG_LICENSE, CLERK_OF_WORK_LICENSE, DEVELOPER_LICENSE, SOIL_REPORT, FORM_11, LAYOUT_PLAN],
    mandatory: [
      PLOT_VALIDATION_CERTI, SELF_DECLARATION_CERTI, INDEMNIFYING_SELF_DECLARATION, AFFIDAVIT_BY_APPLICANT,
      ...(isSame(typeOfCase, CASE_TYPE_NEW) ? [FORM_2A_BP, OWNERSHIP_PROOF] : []),
    ],
  };
}

/**
 * Tells three situations apart: an area outside a scheme, one in a draft or final scheme, and any
 * other value. The last keeps the title of the scheme list but demands nothing.
 */
function ofArea(typeOfArea: unknown): DocumentList {
  if (isSame(typeOfArea, AREA_TYPE_NON_TP)) {
    return {
      title: 'CHECKLIST_NON_TP', processName: 'BPMOtherThanVIDC', hidden: [], mandatory: [PLOT_DETAILS, DP_PART_PLAN],
    };
  }
  // Draft and final schemes are treated alike: both need the same three documents under the same
  // process name.
  const isInScheme = [AREA_TYPE_DRAFT_TP, AREA_TYPE_FINAL_TP].some((type) => isSame(type, typeOfArea));
  return {
    title: 'CHECKLIST_TP', processName: isInScheme ? 'BPMTpScheme' : '', hidden: [],
    mandatory: isInScheme ? [TP_PART_PLAN, ZONING_CERTIFICATE, DP_PART_PLAN_TP] : [],
  };
}

/**
 * One object shared by all calls, as is `OPINION` below. A caller that changed its arrays would
 * change them for every later application, so treat both as read-only.
 */
const NO_OBJECTION: DocumentList = {
  title: 'CHECKLIST_NOC', processName: 'BPMNocCheckList',
  hidden: [
    NOC_FROM_RAILWAY, NOC_FROM_AIRPORT, NOC_FROM_POLICE, NOC_FROM_VIDC, NOC_FROM_IRRIGATION, NOC_FROM_ARCHEOLOGY,
    NOC_FROM_CRZ, NOC_FROM_OIL_WELL, NOC_FROM_FOREST, NOC_FROM_RL, NOC_FROM_FIRE, NOC_FROM_ENVIRONMENTAL, NOC_FROM_JAIL,
    NOC_FROM_ISRO, NOC_FROM_DEFENCE,
  ],
  mandatory: [],
};
const OPINION: DocumentList = {
  title: 'CHECKLIST_OPINIONS', processName: 'BPMOpinionRequired',
  hidden: [LAND_ACQUISITION_OPINION, HERITAGE_OPINION, ONGC_OPINION, HOUSING_OPINION],
  mandatory: [],
};

/** The lists of documents for a division of land, in the order in which they go up. */
export function landDocuments(application: { typeOfCase?: unknown; typeOfArea?: unknown }): DocumentList[] {
  // The outer array and the first two lists are made anew at each call; only the last two are
  // shared.
  return [general(application.typeOfCase), ofArea(application.typeOfArea), NO_OBJECTION, OPINION];
}
