import { Reply } from '../../services/common/http/backend';
import { DAY, KIRANKOT } from './kinds';
import { RecordKind, answerAll, tryGaps } from './try-record';

/** Each slide has to be right before the next one opens; a second tap finds what was asked for anew. */
async function goThrough(page: Reply): Promise<void> {
  while (!page['frame'].slides.isEnd()) {
    const slide = page['activeSlide'];
    for (let tap = 0; tap < 2 && page['activeSlide'] === slide; tap++) {
      await page['goToNextSlide']();
      await new Promise((done) => setTimeout(done));
    }
    if (page['activeSlide'] === slide) {
      return;
    }
  }
  await page['onClickSubmit']();
}

/** A permission that fills the form by the number of its letter; `papers` is what the files are stored under. */
const permission = (
  name: string, page: string, letter: string, papers: Reply, more: Partial<RecordKind>,
): RecordKind => ({
  name, search: { page }, keys: [letter], gaps: [], send: goThrough, lack: /The building permission lacks/, ...more,
  lookUp: async (opened) => {
    const form = opened.page as unknown as Reply;
    Object.assign(form, {
      hasDocuments: () => true, sendDocuments: async () => !!Object.assign(form, papers),
    });
    await answerAll(opened, { ulbCode: KIRANKOT });
    form['generalDetails'].patchValue({ [letter]: 'BPL1' });
    await form['getPermissionDetails']();
    form['fee']?.tick('Mango', true);
    await opened.settle();
  },
});

/** What the citizen adds to an application of the state's system. */
const ADDED = {
  bdpMinx: '12', bdpMiny: '3', bdpMaxx: '13', bdpMaxy: '4', waterSupplyFacilityUlb: true, drainageFacilityCloseDrainage: true,
  administrativeZone: '46001', administrativeWard: '460011',
};
const development = (name: string, page: string, number: string): RecordKind => ({
  name, search: { page }, keys: ['zelpApplicationId'], gaps: [], send: goThrough, answers: ADDED,
  lack: /The application lacks/, ruled: /rowNumber|total\w*(Division|Area)/,
  lookUp: async (opened) => {
    const form = opened.page as unknown as Reply;
    Object.assign(form, {
      hasDocuments: () => true,
      sendDocuments: async () => !!Object.assign(form, { stored: { checkListType: [], checklistId: [] } }),
      // It is looked for in the citizen's own municipality.
      userDetails: { ...form['userDetails'], ulbCode: KIRANKOT },
    });
    form['control']('zelpApplicationId').setValue(number);
    await form['getZELPDetails']();
    await opened.settle();
  },
});

tryGaps([
  permission('use certificate', 'ApplyBuildingUsePermissionPage', 'rajachithhiNumber', { checklistSet: { checklistId: '1' } },
    // The server works out the fee, from the areas of what is ticked.
    { ruled: /total\w*(Area|Amt)|ScrutinyAmt/ }),
  permission('progress entry', 'ApplyBuildingProgressPage', 'applicationNumber',
    { stored: { progressForm11Attachment: '1', sitePhotographs: '2' } },
    { answers: { nameOfBlock: 'Mango', stage: '1303701', stageCompletionDate: DAY } }),
  development('building that is planned', 'BuildingDevelopmentPage', 'ZELP1'),
  development('land that is divided', 'LandDevelopmentPage', 'ZELP2'),
]);
