import { ApiEndpoints, type Endpoint } from 'ov-mobile-shared/src/api/endpoints';
import { AUTH_TOKEN_EXPIRATION_KEY as TOKEN_EXPIRATION } from 'ov-mobile-shared/src/constants/session';
import { CALENDAR_EVENT } from './constants/session';
import { KeyValueStorage, SECRET, trustSecrets } from './KeyValueStorage';
import { owedRemovals } from './owedRemovals';

const { TOKEN, LINK_TOKEN, TELESESSION, INCOMING_SESSION } = SECRET;
const LINK = 'member.branchLink';
const DELETION = 'member.deletion';

let session = 0;

/** What the app keeps of a member between two starts. Reading never fails: what can't be read is not there. */
export const AuthStore = {
  /** Another number after each sign-in and each sign-out. */
  get session() {
    return session;
  },

  /** The whole value of the `Authorization` header. */
  getAuthToken: () => read(TOKEN),
  /** Milliseconds since 1970, as text. */
  getTokenExpiration: () => read(TOKEN_EXPIRATION),

  /** Signs in with a new token. Where that can't be kept, the former one goes too: it may be another member's. */
  async setAuthToken(token: string, expiration?: number, scheme = 'Bearer'): Promise<boolean> {
    session++;
    try {
      await KeyValueStorage.set(TOKEN, `${scheme} ${token}`);
      await swallow(() => trustSecrets(true)); // a sign-out may have failed before
      if (expiration) await AuthStore.setTokenExpiration(expiration);
      return true;
    } catch (error) {
      console.warn('Cant store', error);
      await swallow(() => KeyValueStorage.remove(TOKEN));
      return false;
    }
  },

  /** Renews the token of a session, unless that session has ended. */
  async rotateAuthToken(token: string, ofSession: number) {
    if (ofSession === session) await swallow(() => KeyValueStorage.set(TOKEN, `Bearer ${token}`));
  },

  setTokenExpiration: (expiration: number) => KeyValueStorage.set(TOKEN_EXPIRATION, String(expiration)),

  /** Signs out. Tells whether it worked. */
  async deleteAuthToken(): Promise<boolean> {
    session++;
    try {
      await KeyValueStorage.change(TOKEN, async (token) => {
        if (token) await swallow(() => owedRemovals.add(token)); // while it is known
        return undefined;
      });
      await KeyValueStorage.remove(TOKEN_EXPIRATION);
      return true;
    } catch {
      console.warn('Cant clear auth token');
      await swallow(() => trustSecrets(false));
      return false;
    }
  },

  /** The token of an opened sign-in link. It waits beside the stored one until the back end has answered to it. */
  storeLinkToken: (token: string) => swallow(() => KeyValueStorage.set(LINK_TOKEN, token)),
  getLinkToken: () => read(LINK_TOKEN),
  removeLinkToken: () => swallow(() => KeyValueStorage.remove(LINK_TOKEN)),

  /** The one request that is answered to somebody who is not signed in. */
  isAuthenticationEndpoint: (endpoint: Endpoint) => endpoint === ApiEndpoints.MAGIC_LOGIN,

  /** The member has asked for the end of the account. Where no answer came, the next start finds out. */
  noteDeletion: () => swallow(() => KeyValueStorage.set(DELETION, 'sent')),
  forgetDeletion: () => swallow(() => KeyValueStorage.remove(DELETION)),
  hasNotedDeletion: async () => !!(await read(DELETION)),

  setCalendarEvent: (appointmentId: string) =>
    swallow(() => KeyValueStorage.set(CALENDAR_EVENT + appointmentId, appointmentId)),
  removeCalendarEvent: (appointmentId: string) => KeyValueStorage.remove(CALENDAR_EVENT + appointmentId),
  hasCalendarEvent: (appointmentId: string) => read(CALENDAR_EVENT + appointmentId),

  storeBranchParams: (params: object) => swallow(() => KeyValueStorage.set(LINK, JSON.stringify(params))),
  async getBranchParams(): Promise<object | undefined> {
    return parse(await read(LINK));
  },
  removeBranchParams: () => KeyValueStorage.remove(LINK),

  /** Keeps a video session that the member has to leave for a moment. */
  setSessionDetails: (details: object, memberId: string) =>
    KeyValueStorage.set(TELESESSION, JSON.stringify({ ...details, memberId })),
  deleteTempSession: () => KeyValueStorage.remove(TELESESSION),
  /** The kept session as JSON text, if it was this member who left it. */
  async hasActiveTelesession(memberId: string): Promise<string | undefined> {
    const text = await read(TELESESSION);
    return parse(text)?.memberId === memberId ? text : undefined;
  },

  setIncomingSessionNotification: (notice: object) => KeyValueStorage.set(INCOMING_SESSION, JSON.stringify(notice)),
  deleteIncomingSessionNotification: () => KeyValueStorage.remove(INCOMING_SESSION),
  hasIncomingNotification: () => read(INCOMING_SESSION),
};

async function read(key: string): Promise<string | undefined> {
  try {
    return await KeyValueStorage.get(key);
  } catch {
    return undefined;
  }
}

async function swallow(write: () => Promise<void>) {
  try {
    await write();
  } catch (error) {
    console.warn('Cant store', error);
  }
}

function parse(text: string | undefined): Record<string, unknown> | undefined {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}
