/*
 * Signs members in by a mailed link and keeps their tokens fresh. A login request finds the member
 * by address or creates one, then puts a link with a token in the world's mail. Opening the link
 * sends that token to the refresh handler, which matches it with the mail, notes the first opening
 * as a login and issues a new token. The mail list is therefore the state that joins the two
 * steps.
 */
import { makeSystemConfig } from 'ov-mobile-shared/src/api/examples/members.ts';
import { MINUTE, SECOND } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Id, MagicLoginRequest, Ms } from 'ov-mobile-shared/src/api/records.ts';
import type { Handlers } from '../core/handlers.ts';
import { check, Fault, refuse } from '../core/refusal.ts';
import { makeToken, readToken } from '../core/tokens.ts';
import type { World } from '../core/world.ts';
import { noteActivity } from './activities.ts';
import { newcomer } from './seeds/newcomer.ts';
import { memberOf } from './state.ts';

/** Addresses at which signing in goes wrong, or the token is a special one. */
const special: Partial<Record<string, { memberId: Id; life: Ms } | (() => never)>> = {
  'refused@orvanta.test': () => refuse('We can’t send a link to this address. Please try another one.'),
  'fault@orvanta.test': () => {
    throw new Fault('The mail server does not answer');
  },
  'expired@orvanta.test': { memberId: 'alex', life: -1 },
  'short@orvanta.test': { memberId: 'alex', life: MINUTE },
};

/** "Sends" a sign-in link. Nothing may stand after its token. */
export function sendLink(world: World, to: string, origin: string, memberId: Id, life?: Ms): string {
  // Without a life makeToken decides on one. The token has to close the link because
  // REFRESH_AUTH_TOKEN finds the mail by the end of its link.
  const token = makeToken(memberId, life);
  const link = `${origin}/accessToken?${token}`;
  world.mail.unshift({ to, subject: 'Your sign-in link', link, expiration: readToken(token)?.expiration ?? 0 });
  return link;
}

/**
 * The checks come before anything is stored, so a refused sign-up leaves no member behind.
 */
function signUp(world: World, email: string, details: MagicLoginRequest['provisionalPatientDetails']): Id {
  const { nickName, state, shortOnBoardingDetails: path } = details;
  if (!nickName) return refuse('Name is required for onboarding');
  check([nickName, state ?? ''], [''], 'provisionalPatientDetails');
  const userId = `member-${crypto.randomUUID().slice(0, 8)}`;
  // Only a literal true counts; a missing path or another value becomes false.
  const shortOnBoardingDetail = {
    needAppointment: path?.needAppointment === true,
    talkToMatchMaker: path?.talkToMatchMaker === true,
    postOnboardingAttempt: false,
  };
  const profile = { userId, fullName: nickName, emailAddress: email, state: state ?? null, shortOnBoardingDetail };
  world.members.byId.set(userId, newcomer(profile));
  // Told after the member is stored, so that whoever listens can already look the member up.
  world.tell('signedUp', { memberId: userId, path });
  return userId;
}

export const signInHandlers = {
  MAGIC_LOGIN({ world, body, origin }) {
    check(body, { email: '', provisionalPatientDetails: {} });
    // The keys of special are in lower case, and signUp stores the address in this form, so a
    // later login finds it again whatever its capitals.
    const email = body.email.trim().toLowerCase();
    if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) refuse('Please enter a valid email address');
    const rule = special[email];
    if (typeof rule === 'function') return rule();
    const known = [...world.members.byId.values()].find(({ profile }) => profile.emailAddress === email);
    // The order decides: a special address first, then a known member, and only then a sign-up,
    // which ?? doesn't run otherwise. An unknown address without a nickName is refused there.
    const memberId = rule?.memberId ?? known?.profile.userId ?? signUp(world, email, body.provisionalPatientDetails);
    const link = sendLink(world, email, origin, memberId, rule?.life);
    if (!world.name) console.log(`Mail to ${email}: ${link}`);
    return { successMessage: `We’ve sent a sign-in link to ${email}` };
  },

  REFRESH_AUTH_TOKEN({ world, memberId, token, renewToken }) {
    const member = memberOf(world, memberId);
    // A link's token comes here first when the link is opened.
    const mail = world.mail.find(({ link }) => link.endsWith(`?${token}`));
    // Runs once for each link. Later refreshes with the same token skip both the expiry check and
    // the LOGIN entry.
    if (mail && !mail.opened) {
      // Its token knows nothing of time that was moved on.
      if (mail.expiration < Date.now()) refuse('Please sign in again.', 'UNAUTHORIZED');
      mail.opened = true;
      noteActivity(member, 'LOGIN');
    }
    // The new token inherits the old one's life, so a session begun with a one-minute link goes on
    // in one-minute tokens.
    const renewed = makeToken(memberId, readToken(token)?.life);
    renewToken(renewed);
    return {
      userId: memberId,
      nickName: encodeURIComponent(member.profile.fullName),
      expiration: readToken(renewed)?.expiration ?? Date.now() + SECOND,
    };
  },

  SUICIDAL_CRITERIA: () => ({}),

  REGISTER_PLAYERID({ world, memberId, params }) {
    const member = memberOf(world, memberId);
    // The Set keeps an id that is registered twice from being listed twice.
    member.playerIds = [...new Set([...member.playerIds, params.playerId])];
    return {};
  },
  REMOVE_PLAYERID({ world, memberId, params }) {
    const member = memberOf(world, memberId);
    member.playerIds = member.playerIds.filter((id) => id !== params.playerId);
    return {};
  },

  GET_PATIENT_ON_BOARDING_GOALS: () => makeSystemConfig(),
} satisfies Partial<Handlers>;
