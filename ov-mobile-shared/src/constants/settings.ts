/**
 * What a build is told about the service and what lies around it. `apiHost` is set as EXPO_PUBLIC_API_HOST, and so on;
 * the bundler puts the value in the place of each expression below, so all are written out.
 */
const given = {
  // Hosts, without a scheme
  apiHost: process.env.EXPO_PUBLIC_API_HOST,
  memberWebHost: process.env.EXPO_PUBLIC_MEMBER_WEB_HOST,
  webHost: process.env.EXPO_PUBLIC_WEB_HOST,
  signInLinkHosts: process.env.EXPO_PUBLIC_SIGN_IN_LINK_HOSTS,

  // Outside services
  branchKey: process.env.EXPO_PUBLIC_BRANCH_KEY,
  contentfulHost: process.env.EXPO_PUBLIC_CONTENTFUL_HOST,
  contentfulSpaceId: process.env.EXPO_PUBLIC_CONTENTFUL_SPACE_ID,
  contentfulAccessToken: process.env.EXPO_PUBLIC_CONTENTFUL_ACCESS_TOKEN,
  instabugToken: process.env.EXPO_PUBLIC_INSTABUG_TOKEN,
  onesignalAppId: process.env.EXPO_PUBLIC_ONESIGNAL_APP_ID,
  opentokApiKey: process.env.EXPO_PUBLIC_OPENTOK_API_KEY,
  s3BucketUrl: process.env.EXPO_PUBLIC_S3_BUCKET_URL,
  sendbirdAppId: process.env.EXPO_PUBLIC_SENDBIRD_APP_ID,
  stripeHost: process.env.EXPO_PUBLIC_STRIPE_HOST,
  stripePublishableKey: process.env.EXPO_PUBLIC_STRIPE_PUBLISHABLE_KEY,

  // Pages, pictures and contacts
  branchWebUrl: process.env.EXPO_PUBLIC_BRANCH_WEB_URL,
  chatbotAvatarUrl: process.env.EXPO_PUBLIC_CHATBOT_AVATAR_URL,
  crashReportEmail: process.env.EXPO_PUBLIC_CRASH_REPORT_EMAIL,
  crisisLine: process.env.EXPO_PUBLIC_CRISIS_LINE,
  emergencyNumber: process.env.EXPO_PUBLIC_EMERGENCY_NUMBER,
  helpEmail: process.env.EXPO_PUBLIC_HELP_EMAIL,
  helpNumber: process.env.EXPO_PUBLIC_HELP_NUMBER,
  privacyPolicyUrl: process.env.EXPO_PUBLIC_PRIVACY_POLICY_URL,
  providerPageUrl: process.env.EXPO_PUBLIC_PROVIDER_PAGE_URL,
  siteUrl: process.env.EXPO_PUBLIC_SITE_URL,

  // Named in the privacy and consent texts
  administrationEmail: process.env.EXPO_PUBLIC_ADMINISTRATION_EMAIL,
  dataControllerName: process.env.EXPO_PUBLIC_DATA_CONTROLLER_NAME,
  dataControllerEmail: process.env.EXPO_PUBLIC_DATA_CONTROLLER_EMAIL,
  dataProtectionOfficerName: process.env.EXPO_PUBLIC_DATA_PROTECTION_OFFICER_NAME,
  dataProtectionOfficerEmail: process.env.EXPO_PUBLIC_DATA_PROTECTION_OFFICER_EMAIL,
  complaintsIdahoUrl: process.env.EXPO_PUBLIC_COMPLAINTS_IDAHO_URL,
  complaintsIndianaUrl: process.env.EXPO_PUBLIC_COMPLAINTS_INDIANA_URL,
  complaintsIowaUrl: process.env.EXPO_PUBLIC_COMPLAINTS_IOWA_URL,
  complaintsKentuckyUrl: process.env.EXPO_PUBLIC_COMPLAINTS_KENTUCKY_URL,
  complaintsMaineUrl: process.env.EXPO_PUBLIC_COMPLAINTS_MAINE_URL,
  complaintsMichiganAddress: process.env.EXPO_PUBLIC_COMPLAINTS_MICHIGAN_ADDRESS,
  complaintsOklahomaUrl: process.env.EXPO_PUBLIC_COMPLAINTS_OKLAHOMA_URL,
  complaintsTexasNumber: process.env.EXPO_PUBLIC_COMPLAINTS_TEXAS_NUMBER,
};

/**
 * One text for each key of `given`: a setting added there becomes required wherever a full
 * `Settings` must be supplied.
 */
export type Settings = Record<keyof typeof given, string>;

/**
 * Accepted spellings, matched exactly and with case. The type below is drawn from this list, so a
 * new name is added only here.
 */
const ENVIRONMENTS = ['production', 'prod', 'development', 'dev', 'staging', 'qa', 'sit1', 'sit2', 'demo'] as const;
export type EnvironmentName = (typeof ENVIRONMENTS)[number];

const NO_CONFIGURATION =
  "Unable to find dynamic environment configurations. Please check that the environment specific build scripts you used didn't throw any error. i.e. ./build-latest-dev.sh";

/** Finds the app's settings in a configuration record: a nested one, or a configuration server's answer with dotted keys. */
export function extractDynamicConfigurations(record: object): Partial<Settings> {
  // Without `propertySources` at its top, the record counts as a nested one and is flattened
  // whole.
  if (!('propertySources' in record)) return flatten(record);
  const sources = record.propertySources as { name: string; source: object }[];
  // The first source that has either app's name anywhere in its own is taken:
  // "config/orvanta-health-provider.yml" matches, "other-app" doesn't.
  const ours = sources.find(({ name }) => /orvanta-health-(mobile|provider)/.test(name));
  if (!ours) throw new Error(NO_CONFIGURATION);
  return flatten(ours.source);
}

/** "s3.bucket.url", dotted or nested, becomes `s3BucketUrl`. */
function flatten(record: object, prefix = ''): Partial<Settings> {
  const entries = Object.entries(record).map(([key, value]) => {
    const path = prefix + key;
    // `typeof null` is 'object' too, so the second check keeps null out of the recursion, where
    // Object.entries would throw.
    if (typeof value === 'object' && value) return flatten(value, `${path}.`);
    // Each dot goes and the character after it is raised: "s3.bucket.url" becomes "s3BucketUrl",
    // while "sendbird.appId" keeps its inner capital and becomes "sendbirdAppId". Numbers and
    // booleans become texts.
    return { [path.replace(/\.(.)/g, (_, letter: string) => letter.toUpperCase())]: String(value) };
  });
  // Merged from left to right: of two paths that end in the same name, the later one stays. An
  // empty record gives an empty object.
  return Object.assign({}, ...entries);
}

/** Undefined where no environment is named: the app then lives on the local back end. */
export function readSettings(
  environment: string | undefined,
  record: string | undefined,
  single: Record<keyof Settings, string | undefined>,
): (Settings & { environment: EnvironmentName }) | undefined {
  if (!environment) return undefined;
  // find() hands back the listed name with its narrow type, which the plain string lacks.
  const name = ENVIRONMENTS.find((one) => one === environment);
  if (!name) throw new Error(`EXPO_PUBLIC_ENVIRONMENT is "${environment}", not one of ${ENVIRONMENTS.join(', ')}`);

  const recorded = record ? extractDynamicConfigurations(JSON.parse(record)) : {};
  // The names come from `single`, so anything else in the record is left out of the result.
  const names = Object.keys(single) as (keyof Settings)[];
  // A variable wins over the record. Because of `||`, an empty variable counts as not set and the
  // record's value steps in.
  const found = names.map((key) => [key, single[key] || recorded[key]] as const);
  // All gaps are gathered first, so that one error names every variable to set.
  const missing = found.filter(([, value]) => !value).map(([key]) => variableOf(key));
  if (missing.length > 0) throw new Error(`${NO_CONFIGURATION} Missing: ${missing.join(', ')}`);
  return { ...(Object.fromEntries(found) as Settings), environment: name };
}

/**
 * The way back from a key to its variable: "s3BucketUrl" becomes "s3_Bucket_Url" and then
 * EXPO_PUBLIC_S3_BUCKET_URL. Names in `given` must follow this, or the error would point to a
 * wrong one.
 */
const variableOf = (key: string) => `EXPO_PUBLIC_${key.replace(/[A-Z]/g, '_$&').toUpperCase()}`;

/**
 * Runs once as the module loads, so a bad configuration throws on import. It must stay below the
 * constants that readSettings uses, variableOf among them, as they can't be read before their own
 * lines have run.
 */
export const settings = readSettings(process.env.EXPO_PUBLIC_ENVIRONMENT, process.env.EXPO_PUBLIC_CONFIGURATION, given);
