/*
 * Runs whole submissions against a page that writes what happens to it into one log, and compares
 * that log with the expected steps. A scene sets the menu, the server's answer, the results of the
 * uploads, the validity of the form and the next form, if there is one. The log is shared by the
 * cases and emptied when a scene is built, so a case must build its scene before it reads the log.
 * The other cases cover hooks that send the form themselves and uploads that fail.
 */
import { FormControl, FormGroup } from '@angular/forms';
import { Subject, of } from 'rxjs';
import { NETWORK } from '../../config/common/common.config';
import { ChecklistSet } from '../../model/checklist/checklist';
import { formApplicationMenu } from '../../model/dynamicform/form-app-menu';
import { Fault } from '../../services/common/services/fault';
import { ResultRecord } from '../../services/common/services/reply';
import { ChecklistWidget, NextForm } from '../../services/dynamicform/form-page';
import { openApplication } from './next-application';
import { OpenForm } from './open-form';
import { FormSubmission } from './submission';

/**
 * Entries stand in the order in which the page was called, so a comparison checks the order of the
 * steps as well as their texts.
 */
const log: string[] = [];
/**
 * One loader serves the scenes, which lets a case watch its dismiss from outside the page.
 */
const loader = { dismiss: async () => undefined, setText: () => undefined };

interface Scene {
  menu?: Partial<formApplicationMenu>;
  /**
   * null means that no answer came; leaving it out gives a plain success, since a default value
   * replaces just undefined.
   */
  answer?: Partial<ResultRecord> | null;
  /**
   * The ids that the uploads give one after another, across lists and repeated tries; undefined is
   * a try that failed.
   */
  uploads?: (string | undefined)[];
  isValid?: boolean;
  next?: Partial<formApplicationMenu>;
}

/** A page that writes down what happens to it. */
function scene({ menu = {}, answer = { result: '1' }, uploads, isValid = true, next }: Scene) {
  // The array is emptied in place, because the page's functions write to this same object.
  log.length = 0;
  const form = new FormGroup({ name: new FormControl('Asha'), checklistId: new FormControl<unknown>(null),
    identity: new FormControl<unknown>(null), birth: new FormControl<unknown>(null) }) as FormGroup;
  // Without uploads there are no lists, and the submission goes on without documents.
  const lists = (uploads ? ['identity', 'birth'] : [])
    .map((processName) => ({ processName, missing: () => undefined }));
  // A copy, since the ids are taken off the front as the uploads run.
  const ids = [...uploads ?? []];
  const page = {
    form, applicationMenu: Object.assign(new formApplicationMenu(), { onSaveServiceName: 'save', appId: 1 }, menu),
    userDetails: { userId: '7', langId: '1' }, kelmoraGroup: [],
    dcs: { emptied: () => ({}), settingUpAddRow: () => 0, settingUpMultiSelect: () => 0,
      // The blank lists are empty and the rule below drops totalAmount by setting it to undefined,
      // which the JSON text in the log then leaves out.
      settingUpFormKeyControls: () => 0, setDropDownNames: () => 0, blankAddrowKeyList: [], addrowControlKeyList: [],
      rules: { preloadFor: (_: number, record: object) => ({ ...record, totalAmount: undefined }) } },
    dynamicFormService: { populateMenuForModule: () => (next ? [Object.assign(new formApplicationMenu(), next)] : []) },
    navCtrl: { pop: () => 0, push: async (name: string, { preloadedFormData }: { preloadedFormData: unknown }) => {
      log.push(`open ${name} with ${JSON.stringify(preloadedFormData)}`);
      return true;
    } },
    cmnservices: {
      translateKey: (key: string, words: string[] = []) => [key, ...words].join(' '), getUlbCode: () => '46',
      onSubmit: (request: Record<string, unknown>) => {
        // The names of the fields are enough here: they show what was left out, and in which order
        // the rest goes.
        log.push(`send ${Object.keys(request).join()}`);
        // The stream still gives one value when there is no answer, and that value is undefined.
        return of(answer ?? undefined);
      },
      onPopView: async () => void log.push('close'), getApplicationsFromAppId: async () => undefined,
      tell: async (text: string, title = 'Alert') => void log.push(`${title}: ${text}`),
      tellSaved: async (text: string) => void log.push(`saved: ${text}`),
      tellFailure: async (text?: string) => void log.push(`Error: ${text || 'ERROR_WHILE_PROCESS'}`),
      tellUnanswered: async () => void log.push('Error: SAVE_UNANSWERED'),
      tellUnlessOpened: (opening: Promise<boolean>) => opening,
    },
    takeUlb: () => 0, setService: () => 0, presentLoading: () => loader, checkForFunctionCall: async () => true,
    // push returns the new length, which is at least 1, so a fault is written down and refused in
    // one step.
    accepts: (fault?: Fault) => !fault || !log.push(`show ${fault.field}`),
    clear: (key: string) => form.controls[key]?.setValue(null),
    // The real function opens the next form, so the cases cover its search for the form and its
    // preloading too.
    openNext: (appId: number, found: NextForm) => openApplication(page as OpenForm, appId, found),
  } as unknown as OpenForm;
  const documents = { lists: lists as unknown as ChecklistWidget[], uploadAttachments: async () => undefined,
    uploadChecklist: async () =>
      Object.assign(new ChecklistSet(), { checklistId: ids.shift(), haveAttachments: true }) };
  const submission = new FormSubmission(
    page, documents, () => ({ fault: async () => (isValid ? undefined : { field: 'name' }) }));
  return { submission, form, page };
}

// The network state is shared by the whole program, and without a network nothing would be sent.
beforeEach(() => (NETWORK.isNetworkAvailable = true));

describe('what a submission ends in', () => {
  const number = { saveResponseKeyToReceive: 'no' };
  // A row gives a name, a scene and what the log holds after the request. Without a next page a
  // missing answer leaves open whether the form was saved; with one it is a failed search, hence
  // the two different messages.
  it.each<[string, Scene, string[]]>([
    ['a number', { menu: number, answer: { result: '1', resultObj: { no: 'EC5' } } }, ['close', 'saved: REQUESTSAVED_WITH_ID EC5']],
    ['no number', { menu: number }, ['close', 'saved: REQUESTSAVED']],
    ['a success without its record', { menu: { saveResponseKeyToReceive: 'bean.no' }, answer: { result: '1', resultObj: {} } },
      ['close', 'saved: REQUESTSAVED']],
    ['a lost answer', { answer: null }, ['Error: SAVE_UNANSWERED']],
    ['a search without an answer', { answer: null, menu: { nextPageAppId: 18 } }, ['Error: ERROR_WHILE_PROCESS']],
    ['a refusal', { answer: { result: '-1', errorMsg: 'Unknown' } }, ['Error: Unknown']],
    ['a refusal without words', { answer: { result: '-1' } }, ['Error: ERROR_WHILE_PROCESS']],
    ['a success that names an error', { answer: { result: '1', resultObj: {}, actualRes: { errorMessage: 'Late' } } }, ['Error: Late']],
    ['the next form', { menu: { nextPageAppId: 18 }, next: { appId: 18 }, answer: { result: '1', resultObj: { a: 1 } } },
      ['open DynamicFormComponent with {"a":1}']],
    ['a next form that asks for the amount anew', { menu: { nextPageAppId: 20 }, next: { appId: 20 },
      answer: { result: '1', resultObj: { a: 1, totalAmount: 5 } } }, ['open DynamicFormComponent with {"a":1}']],
    ['a next form that is not there', { menu: { nextPageAppId: 18 }, answer: { result: '1', resultObj: { a: 1 } } },
      ['Error: ERROR_WHILE_PROCESS']],
    ['a search that found nothing', { menu: { nextPageAppId: 18 }, next: { appId: 18 } }, ['Alert: NO_RECORD']],
    ['a search that found an empty record',
      { menu: { nextPageAppId: 18 }, next: { appId: 18 }, answer: { result: '1', resultObj: {} } }, ['Alert: NO_RECORD']],
  ])('%s', async (_, told, expected) => {
    await scene(told).submission.preProgress();
    // The first entry is the request itself, which is the same kind of line in these cases.
    expect(log.slice(1)).toEqual(expected);
  });

  it('stays in the form when a field fails, and stores a draft all the same', async () => {
    const { submission } = scene({ isValid: false });
    await submission.preProgress();
    // The refusal comes before hooks, documents and request, so nothing else is in the log.
    expect(log).toEqual(['show name']);
    submission.saveAsDraft = true;
    await submission.preProgress();
    // The log goes on from the first try, as the scene is the same. The empty fields of the form
    // are missing from the request, and the draft's flag is added to it.
    expect(log).toEqual(['show name', 'send name,saveBeforeSubmitFlag', 'close', 'SUCCESS: SAVE_DRAFT_SUCCESS']);
  });

  it('keeps the screen covered while a hook sends the form itself', async () => {
    const { submission, page } = scene({});
    // A subject holds the answer back, so the case can look at the loader while the request is
    // still on its way.
    const answer = new Subject<ResultRecord>();
    const dismiss = vi.spyOn(loader, 'dismiss');
    page.cmnservices.onSubmit = () => answer;
    page.checkForFunctionCall = async () => {
      // The request is started but not waited for, and false then stops the usual path from
      // sending a second one.
      void submission.processForm();
      return false;
    };
    await submission.preProgress();
    // At this point preProgress has ended, but the request has not.
    expect(dismiss).not.toHaveBeenCalled();
    answer.next({ result: '1' } as ResultRecord);
    await vi.waitFor(() => expect(log).toContain('saved: REQUESTSAVED'));
    expect(dismiss).toHaveBeenCalledOnce();
  });
});

describe('the documents of a form with several lists', () => {
  it('go up one list after another, and a failed one again', async () => {
    // The first try for identity fails and the second gives '5'; birth then gets '6'. Had the
    // failed try moved on to the next list, birth would have got '5'.
    const { submission, form } = scene({ uploads: [undefined, '5', '6'] });
    await submission.preProgress();
    expect(form.value).toMatchObject({ identity: '5', birth: '6' });
    // checklistId is absent: with several lists the ids go to the fields named after the lists,
    // and it stays null.
    expect(log[0]).toBe('send name,identity,birth');
  });

  it('are tried three times more in one submission, and nothing is sent then', async () => {
    // Identity gets '5'. Birth then fails four times, the first try and three more, so the '6'
    // behind them is not reached.
    await scene({ uploads: ['5', undefined, undefined, undefined, undefined, '6'] }).submission.preProgress();
    expect(log).toEqual(['Error: TRYAGAIN']);
  });
});
