import type { bugReports as Native } from './bugReports';

/** A browser has no bug reporter. */
export const bugReports: typeof Native = {
  start() {},
  setUserAttribute() {},
  identifyUser() {},
  logOut() {},
  reportScreen() {},
};
