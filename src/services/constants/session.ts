/** What this app's members are to the back end. */
export const USER_TYPE = 'PATIENT';
/** A stored token that means signed out. */
export const LOGGED_OUT = 'loggedOut';
/** Where the back end's own words got lost. */
export const ACCOUNT_DELETED = 'Your account has been deleted.';
/** For trying an expired session: the chats and home tabs then sign the member out as they open. */
export const EXPIRE_TOKEN: boolean = false;

// Keys of the device's storage
export const USER_ID = 'member.userId';
/** Before the id of an appointment that stands in the phone's calendar. */
export const CALENDAR_EVENT = 'member.calendarEvent.';
/** By which the push service knows this device. */
export const PLAYER_ID = 'playerId';

/** The `errorCode` of a refusal for something that is not there. */
export const ERROR_NOT_FOUND = 'NOT_FOUND';
