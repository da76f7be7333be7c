import type { AuthTokenInfo, ShareRequest } from 'ov-mobile-shared/src/api/records';
import type { Reply } from 'ov-mobile-shared/src/api/reply';
import { createShareLink } from 'ov-mobile-shared/src/platform/shareLinks';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { AuthService } from '../services/AuthService';
import { AuthStore } from '../services/AuthStore';
import { NavigationService } from '../services/NavigationService';
import { DeepLinkService } from './DeepLinkService';
import type { BranchLinkParams } from './linkOffer';

jest.mock('ov-mobile-shared/src/platform/shareLinks');

const openSheet = jest.fn(async () => {});
const navigateTo = jest.spyOn(NavigationService, 'navigateTo').mockImplementation(() => {});
const made = () => jest.mocked(createShareLink).mock.lastCall?.[0] as ShareRequest;
beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(createShareLink).mockResolvedValue({ url: 'https://link', share: openSheet });
});

const clicked = (params: BranchLinkParams) => ({ params: { '+clicked_branch_link': true, ...params } });

test.each<[string, BranchLinkParams, object | undefined]>([
  [
    'a provider',
    { $content_type: 'share-provider-profile', providerId: 'maya' },
    { navigateTo: 'PROVIDER_DETAIL_SCREEN', provider: { userId: 'maya' } },
  ],
  [
    'an appointment',
    { $content_type: 'appointment-link', appointment: '{"appointmentId":"a1"}' },
    { navigateTo: 'NEW_APPT_DETAILS_SCREEN', appointment: { appointmentId: 'a1' } },
  ],
  [
    'the library, without an empty address',
    { $content_type: 'learning-library', $canonical_identifier: '' },
    { navigateTo: 'SECTION_LIST_SCREEN' },
  ],
  [
    'a chatbot',
    { $content_type: 'share-chatbot', id: 'sleep' },
    { chatbot: { contentType: 'share-chatbot', id: 'sleep' } },
  ],
  ['the app: nothing', { $content_type: 'share-app-link' }, undefined],
])('keeps what a shared link offers: %s', async (_, params, offer) => {
  await AuthStore.removeBranchParams();
  await DeepLinkService.handleBranchLink(clicked(params));
  expect(await AuthStore.getBranchParams()).toEqual(offer);
  expect(navigateTo).toHaveBeenCalledWith('AuthLoading');
});

test('a broken appointment ends the handling', async () => {
  const link = clicked({ $content_type: 'appointment-link', appointment: '{' });
  await expect(DeepLinkService.handleBranchLink(link)).rejects.toThrow();
  expect(navigateTo).not.toHaveBeenCalled();
});

test('a sign-in link that is reported twice counts once, and its token waits beside the stored one', async () => {
  await AuthStore.setAuthToken('earlier');
  const report = { params: { '+non_branch_link': 'orvanta://magiclink/T0k.en' } };
  await DeepLinkService.handleBranchLink(report);
  await DeepLinkService.handleBranchLink(report);
  expect(navigateTo).toHaveBeenCalledTimes(1);
  expect(await AuthStore.getLinkToken()).toBe('T0k.en');
  expect(await AuthStore.getAuthToken()).toBe('Bearer earlier');
});

test.each([
  ['one that works', {}, ['AuthLoading'], 'renewed', 0],
  [
    'a worthless one',
    { errors: [{ endUserMessage: 'No', errorCode: 'UNAUTHORIZED' as const }] },
    undefined,
    undefined,
    1,
  ],
])(
  'of sign-in links only %s leaves what a signed-in member is doing',
  async (_, reply, destination, waiting, toasts) => {
    jest.spyOn(NavigationService, 'isShowing').mockImplementation((route) => route === 'App');
    const toast = jest.spyOn(AlertUtil, 'showErrorMessage').mockReset();
    jest.spyOn(AuthService, 'refreshAuthToken').mockImplementation(async (_token, onNewToken) => {
      expect(navigateTo).not.toHaveBeenCalled();
      onNewToken?.('renewed');
      return reply as Reply<AuthTokenInfo>;
    });
    await DeepLinkService.navigateToUrl('orvanta://magiclink/T0k.en');
    expect(navigateTo.mock.lastCall).toEqual(destination);
    expect(await AuthStore.getLinkToken()).toBe(waiting);
    expect(toast).toHaveBeenCalledTimes(toasts);
    jest.mocked(NavigationService.isShowing).mockRestore();
  },
);

const article = {
  id: 'a1',
  slug: 'breathe',
  title: 'Breathe',
  category: { categorySlug: 'calm' },
  topic: { topicSlug: 'air' },
};

test.each<[string, () => Promise<unknown>, string, string | undefined]>([
  [
    'group',
    () => DeepLinkService.shareGroupLink('facebook', 'g1'),
    'group-recommendation',
    'Join this Public Group here:  ',
  ],
  ['article', () => DeepLinkService.shareEducationalContentPiece('facebook', article), 'education-content', 'Breathe '],
  ['chatbot', () => DeepLinkService.shareChatbot('facebook', { id: 'b', name: 'Bo' }), 'share-chatbot', 'Chatbot '],
  ['quote', () => DeepLinkService.shareQuote('facebook', 'Title', 'Text'), 'share-app-link', 'App link '],
  ['code of a profile', () => DeepLinkService.profileQRCodeLink('maya'), 'recommend-provider-profile', undefined],
])('shares a link: %s', async (_, share, contentType, text) => {
  const result = await share();
  expect(made().controlParams.$content_type).toBe(contentType);
  if (text)
    expect(openSheet).toHaveBeenCalledWith({ messageHeader: 'Check this out', messageBody: `${text}https://link` });
  else expect(result).toBe('https://link');
});

test('a shared appointment carries its id alone', async () => {
  const appointment = { appointmentId: 'a1', serviceName: 'Therapy', prePayment: { last4: '4242' } };
  await DeepLinkService.appointmentLink({ title: 'Appointment with Maya' }, appointment);
  expect(made().options).toMatchObject({
    title: 'Appointment',
    contentMetadata: { customMetadata: { appointment: '{"appointmentId":"a1"}' } },
  });
  expect(JSON.stringify(made())).not.toMatch(/Therapy|4242|Maya/);
});
