import { sandboxAddress } from '../platform/sandboxAddress';
import { type EnvironmentName, type Settings, settings } from './settings';

/** The one environment of the service that this build talks to. */
export interface Environment extends Omit<Settings, `${string}Host` | 'signInLinkHosts'> {
  environment: EnvironmentName;
  /** The REST interface, without a slash at the end. */
  baseUrl: string;
  /** The socket server. */
  wsUrl: string;
  /** The page on which members book appointments. */
  memberWebURL: string;
  /** Asked once at each start, to see whether the service can be reached at all. */
  webUrl: string;
  /** Links of these hosts may carry a sign-in token. */
  signInLinkHosts: string[];
  contentfulUrl: string;
  stripeUrl: string;
  /** Answers to requests that a build makes up by itself, after a delay: for all endpoints or for some. */
  mock: { enable: boolean; delay: number; inclusivity: boolean; endpoints: string[] };
  suppressLogs: boolean;
}

const requestMock = { mock: { enable: false, delay: 5000, inclusivity: true, endpoints: [] }, suppressLogs: false };

export const environmentConfig: Environment = settings ? deployed(settings) : sandbox(sandboxAddress);

function deployed({ apiHost, memberWebHost, webHost, signInLinkHosts, contentfulHost, stripeHost, ...rest }: Found) {
  return {
    ...rest,
    ...requestMock,
    baseUrl: `https://${apiHost}/rest`,
    wsUrl: `https://${apiHost}:8086`,
    memberWebURL: `https://${memberWebHost}/public/book-appointment`,
    webUrl: `https://${webHost}/`,
    signInLinkHosts: signInLinkHosts.toLowerCase().split(/[\s,]+/),
    contentfulUrl: `https://${contentfulHost}`,
    stripeUrl: `https://${stripeHost}`,
  };
}
type Found = NonNullable<typeof settings>;

/** The local back end plays everything. Its telephone numbers lead nowhere: nobody should ring a crisis line by trying. */
function sandbox(address: string): Environment {
  return {
    ...requestMock,
    environment: 'development',
    baseUrl: `${address}/rest`,
    wsUrl: address,
    memberWebURL: `${address}/public/book-appointment`,
    webUrl: `${address}/`,
    signInLinkHosts: [new URL(address).hostname],
    contentfulUrl: `${address}/content`,
    stripeUrl: `${address}/cards`,
    branchWebUrl: `${address}/learning-library/topics/topics-detail/`,
    branchKey: 'sandbox',
    administrationEmail: 'administration@orvanta.test',
    chatbotAvatarUrl: `${address}/media/chatbot.png`,
    complaintsIdahoUrl: 'https://idaho.example/complaints',
    complaintsIndianaUrl: 'https://indiana.example/complaints',
    complaintsIowaUrl: 'https://iowa.example/complaints',
    complaintsKentuckyUrl: 'https://kentucky.example/complaints',
    complaintsMaineUrl: 'https://maine.example/complaints',
    complaintsMichiganAddress: 'Complaints, 1 Example Street, Lansing, Michigan',
    complaintsOklahomaUrl: 'https://oklahoma.example/complaints',
    complaintsTexasNumber: '800.555.0101',
    contentfulAccessToken: 'sandbox',
    contentfulSpaceId: 'sandbox',
    crashReportEmail: 'crashes@orvanta.test',
    crisisLine: '1.800.555.0199',
    dataControllerEmail: 'privacy@orvanta.test',
    dataControllerName: 'Robin Example',
    dataProtectionOfficerEmail: 'data@orvanta.test',
    dataProtectionOfficerName: 'Kim Example',
    emergencyNumber: '555',
    helpEmail: 'help@orvanta.test',
    helpNumber: '800.555.0100',
    instabugToken: 'sandbox',
    onesignalAppId: 'sandbox',
    opentokApiKey: '10000000',
    privacyPolicyUrl: `${address}/public/privacy-policy`,
    providerPageUrl: 'https://providers.orvanta.test',
    s3BucketUrl: `${address}/media/`,
    sendbirdAppId: 'sandbox',
    siteUrl: 'https://orvanta.test',
    stripePublishableKey: 'sandbox',
  };
}
