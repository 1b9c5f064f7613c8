/*
 * Checks grouping with interleaved rows of two statuses: A has '2' and '3', which make 5, and B
 * has 4 and no count, which stay 4.
 */
import { DashboardRow, groupByStatus } from './status-groups';

it('groups by status in order of appearance and adds up counts, texts too and none for none', () => {
  const row = (statusName: string, count?: string | number) =>
    ({ statusName, count, statusId: 1, applicationName: statusName + count, applicationId: 2 }) as DashboardRow;
  expect(groupByStatus([row('A', '2'), row('B', 4), row('A', '3'), row('B')])
    .map(({ applicationStatus, count, applications }) => [applicationStatus, count, applications.length]))
    .toEqual([['A', 5, 2], ['B', 4, 2]]);
});
