/** The documents of a fire safety certificate, by their ids in the checklist. */
export const FIRE_DOCUMENTS = {
  LIFT_CERTIFICATE: '1300101',
  AMC_CONTRACT: '1300102',
  BUILDING_PLAN: '1300103',
  SITE_VIDEO_FOOTAGE: '1300104',
  EQUIPMENT_PHOTOGRAPHS: '1300105',
  EQUIPMENT_TESTING_CERTIFICATE: '1300106',
  DECLARATION: '1300107',
} as const;

export const HIGH_RISE = '3400008';
export const LOW_RISE = '3400009';
/** In metres: above it, a building is a high rise. */
export const HIGH_RISE_ABOVE = 18;

const { LIFT_CERTIFICATE, AMC_CONTRACT, BUILDING_PLAN, SITE_VIDEO_FOOTAGE, EQUIPMENT_PHOTOGRAPHS,
  EQUIPMENT_TESTING_CERTIFICATE, DECLARATION } = FIRE_DOCUMENTS;

/** The documents that each type of building needs; every type that is not named counts as "other". */
export const DOCUMENTS_OF_BUILDING: Record<string, string[]> = {
  [HIGH_RISE]: [LIFT_CERTIFICATE, AMC_CONTRACT, BUILDING_PLAN, SITE_VIDEO_FOOTAGE, EQUIPMENT_PHOTOGRAPHS,
    EQUIPMENT_TESTING_CERTIFICATE],
  [LOW_RISE]: [LIFT_CERTIFICATE, AMC_CONTRACT, EQUIPMENT_PHOTOGRAPHS, EQUIPMENT_TESTING_CERTIFICATE],
  other: [DECLARATION],
};

/** Parents of the fire department's lists in the local database. */
export const FIRE_LISTS = {
  stations: '1000000',
  buildings: '3400000',
  renewalDocuments: '3400007',
  reasons: '3400028',
} as const;

/** The fire brigade at a gathering: the only reason that asks for details of a visit. */
export const VISIT_REASON = '3400033';
