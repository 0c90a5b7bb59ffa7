export enum MiniDashboardTabEnum {
  RECOMMEND = 0,
  TODO = 1,
  PERFORMANCE = 2,
}
