import { environmentConfig } from '../constants/environment';
import { settings } from '../constants/settings';
import { withoutContents } from './networkLog';

type Sdk = typeof import('instabug-reactnative');
let sdk: Promise<Sdk> | undefined;

/** In the order of the calls; before the start nothing is written. */
function write(entry: (sdk: Sdk) => void) {
  sdk?.then(entry).catch((error) => console.warn('The bug reporter failed', error));
}

/** What goes with a report that a member sends by shaking the phone. It is only written to. */
export const bugReports = {
  /** The local back end has no bug reporter. */
  start(token: string) {
    if (!settings) return;
    sdk = import('instabug-reactnative');
    write(({ default: Instabug, ...sdk }) => {
      const { InvocationEvent, InvocationOption, ReproStepsMode } = sdk;
      sdk.NetworkLogger.setNetworkDataObfuscationHandler(async (entry) => withoutContents(entry));
      sdk.NetworkLogger.setRequestFilterExpression(`network.url.startsWith("${environmentConfig.stripeUrl}")`);
      Instabug.init({ token, invocationEvents: [InvocationEvent.shake, InvocationEvent.twoFingersSwipe] });
      // The native half heeds these only once it runs.
      sdk.NetworkLogger.setNetworkLogBodyEnabled(false);
      sdk.APM.setEnabled(false);
      sdk.BugReporting.setOptions([InvocationOption.emailFieldHidden]);
      // Screens show what members tell us in confidence: no pictures of them but the one that a member sends.
      Instabug.setReproStepsConfig({ all: ReproStepsMode.enabledWithNoScreenshots });
      sdk.SessionReplay.setEnabled(false);
    });
  },

  setUserAttribute: (name: string, value: string) => write(({ default: sdk }) => sdk.setUserAttribute(name, value)),

  identifyUser: (email: string, name: string) => write(({ default: sdk }) => sdk.identifyUser(email, name)),

  logOut: () => write(({ default: sdk }) => sdk.logOut()),

  /** Its name alone: parameters are the member's. */
  reportScreen: (name: string) => write(({ default: sdk }) => sdk.reportScreenChange(name)),
};
