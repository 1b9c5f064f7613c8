export interface DashboardRow {
  statusName: string;
  statusId: string | number;
  applicationName: string;
  applicationId: string | number;
  count: string | number;
}

export interface StatusGroup {
  applicationStatus: string;
  count: number;
  open: boolean;
  applications: DashboardRow[];
}

/** One closed group for each status, in the order in which the statuses first appear. */
export function groupByStatus(rows: DashboardRow[]): StatusGroup[] {
  return [...new Set(rows.map((row) => row.statusName))].map((applicationStatus) => {
    const applications = rows.filter((row) => row.statusName === applicationStatus);
    return {
      applicationStatus, applications, open: false,
      count: applications.reduce((sum, row) => sum + (Number(row.count) || 0), 0),
    };
  });
}
