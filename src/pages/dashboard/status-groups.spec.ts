import { groupByStatus } from './status-groups';

it('groups by status in order of appearance and adds up counts, texts too', () => {
  const row = (statusName: string, count: string | number) =>
    ({ statusName, count, statusId: 1, applicationName: statusName + count, applicationId: 2 });
  expect(groupByStatus([row('A', '2'), row('B', 4), row('A', '3')])
    .map(({ applicationStatus, count, applications }) => [applicationStatus, count, applications.length]))
    .toEqual([['A', 5, 2], ['B', 4, 1]]);
});
