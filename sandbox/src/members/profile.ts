import type { Body } from 'ov-mobile-shared/src/api/contract.ts';
import { DAY } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Day, PatientProfile, ProfileElement, StoredProfileElement } from 'ov-mobile-shared/src/api/records.ts';
import type { Handlers } from '../core/handlers.ts';
import { check, checkSelf, refuse } from '../core/refusal.ts';
import { connectPeople, disconnectBy, findConnection, forgetRequests, renameContact } from './contacts.ts';
import { leaveGroup } from './groups.ts';
import type { Member } from './records.ts';
import { memberOf } from './state.ts';

/** What members may change themselves; all else that they send back is left as it is. */
const TEXTS = [
  'firstName',
  'lastName',
  'dob',
  'gender',
  'phoneNumber',
  'address1',
  'address2',
  'city',
  'state',
  'zipCode',
  'emergencyContact',
  'emergencyPhone',
  'bio',
] as const;
const CONSENTS = ['hipaa', 'pcpRelease', 'qualityAssurance'] as const;

function ageOf(dob: Day | null): { age?: number } {
  const age = dob ? Math.floor((Date.now() - Date.parse(dob)) / (365.25 * DAY)) : Number.NaN;
  return age >= 0 ? { age } : {};
}

function update(profile: PatientProfile, changes: Body<'UPDATE_PROFILE'>['profile']): void {
  for (const name of TEXTS) {
    const value = changes[name];
    if (value === undefined) continue;
    if (value !== null) check(value, '', name);
    profile[name] = value;
  }
  for (const name of CONSENTS) {
    const value = changes[name];
    if (!value) continue;
    check(value, '', name);
    profile[name] = value;
  }
  const { fullName, allowSessionAnalysis, isAppointmentFlow } = changes;
  if (fullName) {
    check(fullName, '', 'fullName');
    profile.fullName = fullName;
  }
  if (allowSessionAnalysis !== undefined) profile.allowSessionAnalysis = allowSessionAnalysis === true;
  if (isAppointmentFlow === true) profile.passedFirstAppointmentFlow = true;
}

/** Keeps an answer in the way that its element asks for. */
function keepAnswer(member: Member, element: ProfileElement): void {
  check(element, { profileElementKey: '' });
  const { profileElementKey, profileElementValue, method } = element;
  const answers = [profileElementValue ?? []].flat();
  const known = member.elements.find((one) => one.profileElementKey === profileElementKey);
  const earlier = known && method?.startsWith('ALL_RESPONSES') ? known.value : [];
  const all = [...answers, ...earlier];
  const value = method === 'ALL_RESPONSES_AND_NO_DUPLICATES' ? [...new Set(all)] : all;
  const stored: StoredProfileElement = { ...element, value };
  if (known) Object.assign(known, stored);
  else member.elements.push(stored);
}

export const profileHandlers = {
  GET_PROFILE({ world, memberId }) {
    const { profile } = memberOf(world, memberId);
    return { ...profile, ...ageOf(profile.dob) };
  },

  UPDATE_PROFILE({ world, memberId, body, file }) {
    check(body, { profile: {} });
    const { profile } = memberOf(world, memberId);
    const { fullName, profileImage } = profile;
    update(profile, body.profile);
    if (file) profile.profileImage = world.keepFile('people', file);
    if (profile.fullName !== fullName || profile.profileImage !== profileImage)
      renameContact(world, memberId, profile.fullName, profile.profileImage);
    return { ...profile, ...ageOf(profile.dob) };
  },

  CHECK_PATIENT_ONBOARDING_STATUS: ({ world, memberId }) => ({
    OnboardingStatus: memberOf(world, memberId).onboarded ? 'ONBOARDED' : 'ONBOARDED_PARTIALLY',
  }),

  PATIENT_ON_BOARDING({ world, memberId, body, file }) {
    check(body, { profile: {} });
    const member = memberOf(world, memberId);
    const { providerId, phoneNumber, profileImage } = body.profile;
    check([phoneNumber ?? '', profileImage ?? '', providerId ?? ''], [''], 'profile');
    if (providerId) connectPeople(world, memberId, providerId);
    if (phoneNumber) member.profile.phoneNumber = phoneNumber;
    if (file) member.profile.profileImage = world.keepFile('people', file);
    else if (profileImage) member.profile.profileImage = profileImage;
    member.onboarded = true;
    return {};
  },

  UPDATE_POST_ON_BOARDING_ATTEMPT({ world, memberId, query }) {
    memberOf(world, memberId).profile.shortOnBoardingDetail.postOnboardingAttempt =
      query.postOnboardingAttempt === 'true';
    return {};
  },

  SAVE_MEMBER_TIMEZONE({ world, memberId, body }) {
    check(body, { timezoneId: '' });
    try {
      new Intl.DateTimeFormat('en-US', { timeZone: body.timezoneId });
    } catch {
      refuse('This time zone is not known.');
    }
    memberOf(world, memberId).timeZone = body.timezoneId;
    return {};
  },

  GET_ALLOWED_PROVIDERS: ({ world, memberId }) => memberOf(world, memberId).access,

  ALLOW_PROVIDER_ACCESS({ world, memberId, params, query }) {
    const member = memberOf(world, memberId);
    const without = (ids: string[]) => ids.filter((id) => id !== params.providerId);
    const allowedProviders = without(member.access.allowedProviders);
    const deniedProviders = without(member.access.deniedProviders);
    (query.allowed === 'true' ? allowedProviders : deniedProviders).push(params.providerId);
    member.access = { allowedProviders, deniedProviders };
    return {};
  },

  GET_DATA_ELEMENTS({ world, memberId, body }) {
    check(body, { profileElementKeys: [''] });
    const { elements } = memberOf(world, memberId);
    return {
      profileElements: body.profileElementKeys.flatMap((key) =>
        elements.filter(({ profileElementKey }) => profileElementKey === key),
      ),
    };
  },
  ADD_PROFILE_ELEMENT({ world, memberId, body }) {
    keepAnswer(memberOf(world, memberId), body);
    return { message: 'Saved' };
  },
  ADD_MULTIPLE_PROFILE_ELEMENT({ world, memberId, body }) {
    check(body, { profileElements: [{ profileElementKey: '' }] });
    for (const element of body.profileElements) keepAnswer(memberOf(world, memberId), element);
    return {};
  },

  SAVE_REWARDS_PROFILE({ world, memberId, body }) {
    check(body, { rewardAmount: 0, rewardUnit: '' });
    const { rewardAmount, rewardUnit } = body;
    if (rewardAmount === null || !(rewardAmount >= 1 && rewardAmount <= 99)) return refuse('This prize is not valid.');
    if (rewardUnit === 'POINTS') memberOf(world, memberId).profile.pointsEarned += rewardAmount;
    else if (rewardUnit !== 'DOLLARS') refuse('This prize is not valid.');
    world.tell('rewarded', { memberId, reward: { ...body, rewardAmount } });
    return {};
  },

  GET_NOTIFICATION_SETTINGS: ({ world, memberId }) => memberOf(world, memberId).settings,
  UPDATE_NOTIFICATION_SETTINGS({ world, memberId, body }) {
    check(body, {});
    if (!Object.values(body).every((value) => value === null || typeof value === 'boolean'))
      refuse('A notification is either on or off.');
    memberOf(world, memberId).settings = body;
    return {};
  },

  DELETE_USER_ACCOUNT({ world, memberId, params }) {
    checkSelf(params.userId, memberId);
    const { profile } = memberOf(world, memberId);
    if (profile.isPatientProhibitive)
      return {
        error: 'Your account can’t be deleted while a question about it is open. Please call us.',
        message: 'Not deleted',
      };
    for (const { channelUrl } of world.members.groups.values()) leaveGroup(world, channelUrl, memberId);
    for (const id of world.members.byId.keys()) {
      forgetRequests(world, id, memberId);
      if (id !== memberId && findConnection(world, id, memberId)) disconnectBy(world, id, memberId);
    }
    world.members.byId.delete(memberId);
    world.tell('accountDeleted', { memberId });
    return { message: 'Your account has been deleted.' };
  },
} satisfies Partial<Handlers>;
