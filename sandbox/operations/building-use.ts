/*
 * Serves applications that follow a building permission: use certificates, progress reports and
 * plot plans. Loading starts from the permission's letter number, which permission() looks up and
 * ties to the municipality of the request. Saving checks the required fields where there are such
 * checks, draws a number and hands the form to fileForm, whose result goes back as the reference.
 * The scrutiny fee is worked out by itself and touches no record.
 */
import { Fields, bean, done, refuse } from '../answers';
import { floorNumbers, landSubUses } from '../known-permissions';
import { Context, Operations } from '../operation';
import { fileForm } from '../requests';
import { zonesOf } from './building-lookups';

const FEE_PER_METRE = { homes: 10, shops: 20 };
/**
 * This goes out through done, so an unknown letter is an ordinary answer with a message and not a
 * refusal.
 */
const UNKNOWN = { message: 'No building permission has this letter number' };

/** The permission with this letter, in the municipality or authority that is asked. */
function permission(request: Fields, number: unknown, { state }: Context): Fields | undefined {
  // Spaces around the typed number are ignored. A letter of another municipality is treated just
  // like one that does not exist.
  const found = state.all('buildingPermission').get(String(number ?? '').trim());
  return found && String(found['ulbCode']) === String(request['ulbCode']) ? found : undefined;
}

/** Use certificates, reports of progress, and plans of plots. */
export const buildingUse: Operations = {
  // With grantFromToviraSystem at 1 the permission has to exist and is sent along. Otherwise a
  // missing permission is no obstacle: the lists go out alone, and a permission that happens to be
  // found only helps to choose the zones.
  handleLoadUseCertificate: (request, context) => {
    const { rajachithhiNumber, grantFromToviraSystem } = bean(request, 'useCertificateBean');
    const { langId } = request;
    const found = permission(request, rajachithhiNumber, context);
    const isOwn = String(grantFromToviraSystem) === '1';
    if (isOwn && !found) {
      return done(UNKNOWN);
    }
    // Nobody names the authority here.
    const authority = String(request['ulbCode']) === '201' ? '1303801' : undefined;
    // The permission's own authority goes first, then the fixed one for municipality 201. If
    // neither is there, zonesOf falls back to the municipality's zones.
    return done({
      ...(isOwn ? { useCertificateBean: found } : {}),
      useCertificateCustomBean: {
        zoneList: zonesOf(request['ulbCode'], found?.['authorityCode'] ?? authority, langId),
        floorNumberList: floorNumbers(langId), landSubUseList: landSubUses(langId),
      },
    });
  },

  // Areas of 50 and 20 give 50 * 10 = 500 and 20 * 20 = 400, in total 900.
  handleCalculateBuildingUseScrutinyAmt: (request) => {
    // Numbers sent as text are refused, for the sums below expect real numbers; an area of 0 is
    // accepted.
    const [homes, shops] = ['totalAreaResiScrutinyAmt', 'totalAreaNonResiScrutinyAmt'].map((name) =>
      (typeof request[name] === 'number' ? request[name] as number : refuse('The areas are no numbers')));
    const [totalFeeRes, totalFeeNonRes] = [homes * FEE_PER_METRE.homes, shops * FEE_PER_METRE.shops];
    return done({ buildingDevelopmentBean: {
      totalAreaResidentialUnits: homes, totalAreaNonResidentialArea: shops, totalFeeRes, totalFeeNonRes,
      totalFeeScrutiny: totalFeeRes + totalFeeNonRes,
    } });
  },

  handleSaveUseCertificateForMobileApp: (request, context) => {
    const form = bean(request, 'useCertificateBean');
    // An empty list of floors and a fee of 0 count as missing too.
    if (!form['checklistId'] || !form['bpmBuildFloorDtlsTxnBean']?.length || !form['totalBucScrutinyAmt']) {
      refuse('The application lacks its documents, its floors or its fee');
    }
    return done({ useCertificateBean: {
      applicationNumber: fileForm(context, 'building', 'useCertificate', context.state.number('BU'), form),
    } });
  },

  // Here the authority has to fit as well as the municipality, and a mismatch gets the same answer
  // as an unknown letter.
  getBuildingProgressEntryForLoad: (request, context) => {
    const asked = bean(request, 'buildingProgressEntryBean');
    const found = permission(request, asked['applicationNumber'], context);
    return found && String(found['authorityCode']) === String(asked['authorityCode'])
      ? done({ buildingProgressEntryBean: reportOf(found) }) : done(UNKNOWN);
  },

  saveProgressEntryForMobileApp: (request, context) => {
    const entry = bean(request, 'buildingProgressEntryBean');
    if (!entry['progressForm11Attachment'] || !entry['sitePhotographs'] || !entry['stage']) {
      refuse('The report lacks its stage, form 11 or the photographs');
    }
    return done({ buildingProgressEntryBean: {
      appRefNumber: fileForm(context, 'building', 'progress', context.state.number('BG'), entry),
    } });
  },

  // The municipality of the request is spread last, so it wins over one inside the form.
  handleSaveBuildingPlanRequest: (request, context) => done({ buildingPlanBean: {
    applicationNumber: fileForm(context, 'building', 'plan', context.state.number('BP'), {
      ...bean(request, 'buildingPlanBean'), ulbCode: request['ulbCode'],
    }),
  } }),
};

/** A permission as reports of progress know it. */
function reportOf(found: Fields): Fields {
  const owner: Fields = found['bpmOwnerDtlsBean'];
  // Each address line is a list, of which the first entry is used. The owner, the address and
  // these three lines have to be present in the permission, or reading them throws.
  const [house, street, area] = ['houseName', 'streetName', 'areaName'].map((line) => owner['bpmAddressDtlsBean'][line][0]);
  const address = `${house} ${street} ${area}`;
  // The one address serves as the owner's, the site's and the architect's. Several values are
  // fixed and the same for every permission, among them the proposed use, the start date and the
  // plot area; the others are the permission's fields under the names that the report uses.
  return {
    commenceCertIssueDate: found['commenceCertIssueDate'], proposedUseOfBuilding: 'Homes and shops',
    ownerName: owner['ownerName'], ownerAddress: address, ownerMobileNumber: owner['ownerMobile'],
    ownerEmail: owner['ownerEmail'], siteAddress: address, buildingCommencementDate: '2025-07-01', plotArea: '850.5',
    administrativeZone: found['administrativeZone'], administrativeWard: found['administrativeWard'],
    typeOfArea: found['typeOfArea'], tpNtpSchemeNumber: found['tpSchemeNumber'], tpNtpName: found['tpScheme'],
    revenueSurvayNumber: found['revenueSurveyNumber'], citySurveyNumber: found['gamtalCitySurveyNumber'],
    proposedHeightOfBuilding: found['buildingHeight'], noOfBlock: found['noOfBlocks'],
    aorEorRegistrationNo: found['architectLicense'], nameOfAorEor: found['architectName'], mobileAor: '9000000001',
    addressAor: address, ownerLicenseNumber: 'BL4', developerOwnerName: 'Asha Mohan Verma',
    bpmBuildingBlockDtlsBean: found['bpmBuildingBlockDtlsBean'],
  };
}
