import { FormControl, FormGroup } from '@angular/forms';
import { formApplicationMenu } from '../../model/dynamicform/form-app-menu';
import { formControls } from '../../model/dynamicform/form-control';
import { Reply } from '../../services/common/http/backend';
import { OpenForm } from './open-form';
import { SearchLists } from './search-lists';

const tellFailure = vi.fn();

function scene(menu: Partial<formApplicationMenu>, reply?: unknown, preloadedFormData?: Reply) {
  // Requests are collected in the order in which they are asked, so sent[0] is the first one.
  const sent: Reply[] = [];
  const push = vi.fn();
  const page = {
    applicationMenu: Object.assign(new formApplicationMenu(), menu), preloadedFormData, selectedStatusList: [],
    form: new FormGroup({ userId: new FormControl('7'), name: new FormControl(''), serviceName: new FormControl('') }),
    userDetails: { userId: '7', langId: '2', fullName: 'Asha Verma' }, navCtrl: { push },
    takeUlb: () => 0, setService: (name: string) => page.form.controls['serviceName'].setValue(name),
    checkForSearchFunctionCall: vi.fn(async () => true),
    dcs: {},
    cmnservices: {
      translateKey: (key: string) => key, getUlbCode: () => '46', setUlbCode: () => 0,
      // Without a reply the answer is undefined, as when nothing came back; otherwise the reply is
      // wrapped as a success.
      ask: async (request: Reply) => (sent.push(request), reply && { result: '1', resultObj: reply }),
      tellFailure,
    },
  } as unknown as OpenForm;
  return { page, sent, push, lists: new SearchLists(page), list: { setSearchList: vi.fn() } };
}
const control = (fields: Partial<formControls>) => Object.assign(new formControls(), fields);

it('a plain form starts with the values of the server, but not with another sender', async () => {
  // 'unknown' has no control to go to, and userId has one but belongs to the sender, so '99' must
  // not replace '7'.
  const { lists, page, sent } = scene({ onLoadServiceName: 'load' }, { name: 'Asha', userId: '99', unknown: 1 });
  await lists.loadForm();
  expect(sent[0]).toMatchObject({ serviceName: 'load', userId: '7' });
  expect(page.form.value).toMatchObject({ name: 'Asha', userId: '7' });
});

it('rows hold the wanted fields in order, with the whole entry where it is asked for; empty ones are no rows', async () => {
  const results = control({ searchKeyToAccessFromBean: ['no', 'status', 'hidden'], searchPreloadedList: 'found' });
  // There is no load service here, so the rows come from the preloaded data under 'found' and no
  // request is made.
  const { lists, list } = scene({}, undefined, { found: [null, { no: 1, other: 2 }, {}] });
  await lists.load(results, list);
  expect(results.searchList).toEqual([{ no: 1, status: '-', hidden: { no: 1, other: 2 } }]);
  expect(list.setSearchList).toHaveBeenCalledWith(results.searchList, []);
});

it('a tapped row is chosen until it is tapped again, unless the department refuses; a new list starts without', async () => {
  const dues = control({ needSelection: 1, searchKeyToAccessFromBean: ['month'] });
  const { lists, list, page } = scene({ onLoadServiceName: 'dues' }, [{ month: 'May' }, { month: 'June' }]);
  await lists.load(dues, list);
  // The loaded rows are new objects with a mark on them; tapping the entries of the reply instead
  // would find no position in the list.
  const [may, june] = dues.searchList as Reply[];
  await lists.open(may, dues);
  await lists.open(june, dues);
  await lists.open(may, dues);
  // May is tapped twice and June once, which leaves June alone in the selection.
  expect([page.selectedStatusList, may['selectionList'].selected, june['selectionList'].selected])
    .toEqual([[june], false, true]);
  // A refusal comes before any change, so May stays unselected.
  vi.mocked(page.checkForSearchFunctionCall).mockResolvedValue(false);
  await lists.open(may, dues);
  expect(page.selectedStatusList).toEqual([june]);
  // The selection is emptied once the new answer is shown, hence the wait.
  void lists.reload();
  await vi.waitFor(() => expect(page.selectedStatusList).toEqual([]));
});

it('a row of a plain list opens its details, and stays as it was', async () => {
  const reply = { commonReceiptMap: { no: 5 }, hidden: { id: 1 }, actionList: [], isHistoryAvl: '1', commonHistoryList: [2] };
  const { lists, sent, push } = scene({}, reply);
  const row = { Number: 'C5', Status: 'Open' };
  await lists.open(row, control({ searchServiceName: 'details' }));
  expect(sent[0]).toMatchObject({ registrationNumber: 'C5', serviceName: 'details', userName: 'Asha Verma', langId: '2' });
  // The request is built from a copy, so registrationNumber and the sender's fields don't end up
  // in the row.
  expect(row).toEqual({ Number: 'C5', Status: 'Open' });
  expect(push).toHaveBeenCalledWith('TrackStatusDetailsPage', expect.objectContaining({ isDynamicForm: true,
    registrationNumber: 'C5', citizenWorklistDetails: expect.objectContaining({
      trackSearchDetail: { no: 5, hidden: { id: 1 }, actionList: [], isHistoryAvl: '1', commonHistoryList: [2] } }) }));
});
