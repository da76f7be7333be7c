import type { Appointment, Id, ShareRequest } from 'ov-mobile-shared/src/api/records';
import { createShareLink } from 'ov-mobile-shared/src/platform/shareLinks';
import { CONTENT_TYPE } from '../services/constants/links';
import { PUBLIC_WEBSITE_URL_FOR_BRANCH_CANONICAL_URL } from '../services/constants/services';

/** An article with the place of the library that it is shown in. */
interface SharedArticle {
  id: Id;
  slug: string;
  title: string;
  description?: string;
  category?: { categorySlug?: string };
  topic?: { topicSlug?: string };
}

const APP_LINK = 'ShareButtonLinkIdentifier';

interface Link {
  identifier: string;
  contentType: string;
  feature?: string;
  channel?: string;
  metadata?: Record<string, string | undefined>;
  title?: string;
  description?: string;
  desktopUrl?: string;
}

function create({ identifier, contentType, feature = 'share', channel, metadata, ...link }: Link) {
  const request: ShareRequest = {
    identifier,
    linkProperties: { feature, channel },
    controlParams: { $content_type: contentType, ...(link.desktopUrl && { $desktop_url: link.desktopUrl }) },
  };
  if (metadata || link.title)
    request.options = {
      locallyIndex: true,
      title: link.title,
      contentDescription: link.description,
      ...(metadata && { contentMetadata: { customMetadata: metadata } }),
    };
  return createShareLink(request);
}

let isMaking = false;

async function share(link: Link, text: string) {
  if (isMaking) return; // a second tap would open a second sheet
  isMaking = true;
  const { url, share: openSheet } = await create(link).finally(() => {
    isMaking = false;
  });
  await openSheet({ messageHeader: 'Check this out', messageBody: text + url });
}

const codes = new Map<Id, string>();

/** The address for a code on a page. The link service keeps each one that it makes, so there is one for each thing. */
async function codeAddress(link: Link) {
  const address = codes.get(link.identifier) ?? (await create(link)).url;
  codes.set(link.identifier, address);
  return address;
}

const provider = (providerId: Id, contentType: string) => ({
  identifier: providerId,
  contentType,
  metadata: { providerId },
});
const group = (channelUrl: Id) => ({
  identifier: channelUrl,
  contentType: CONTENT_TYPE.GROUP_RECOMMENDATION,
  metadata: { GroupChannelUrl: channelUrl },
});

/** Links to things in the app. Those that are shared open the share sheet, the others come back as an address. */
export const shareLinks = {
  shareProviderProfileLink: (channel: string, providerId: Id) =>
    share({ ...provider(providerId, CONTENT_TYPE.SHARE_PROVIDER_PROFILE), channel }, 'Provider Profile '),

  recommendProviderProfileLink: (channel: string, providerId: Id) =>
    share({ ...provider(providerId, CONTENT_TYPE.RECOMMEND_PROVIDER_PROFILE), channel }, 'Provider Profile '),

  profileQRCodeLink: (providerId: Id) =>
    codeAddress({ ...provider(providerId, CONTENT_TYPE.RECOMMEND_PROVIDER_PROFILE), feature: 'qr-code-profile' }),

  shareEducationalContentPiece: (channel: string, { id, slug, title, description, category, topic }: SharedArticle) => {
    const categorySlug = category?.categorySlug;
    const topicSlug = topic?.topicSlug;
    const link = {
      identifier: id,
      contentType: CONTENT_TYPE.EDUCATION_CONTENT,
      channel,
      title,
      description,
      metadata: { contentId: id, categorySlug, topicSlug },
      // A chatbot shows articles without their place in the library, and the public site has no other address for them.
      desktopUrl:
        categorySlug && topicSlug
          ? `${PUBLIC_WEBSITE_URL_FOR_BRANCH_CANONICAL_URL}${categorySlug}/${topicSlug}/${slug}`
          : undefined,
    };
    return share(link, `${title} `);
  },

  shareGroupLink: (channel: string, channelUrl: Id) =>
    share({ ...group(channelUrl), channel }, 'Join this Public Group here:  '),

  groupQRCodeLink: (channelUrl: Id) => codeAddress({ ...group(channelUrl), feature: 'group-qr-code' }),

  /** For a calendar entry. Whoever finds the link learns no more than that there is an appointment. */
  appointmentLink: async (_event: { title: string }, { appointmentId }: Pick<Appointment, 'appointmentId'>) => {
    const link = {
      identifier: 'canonicalIdentifier',
      contentType: CONTENT_TYPE.APPOINTMENT_LINK,
      channel: 'facebook',
      title: 'Appointment',
      description: 'Appointment',
      metadata: { appointment: JSON.stringify({ appointmentId }) },
    };
    return (await create(link)).url;
  },

  shareAppLink: (channel: string) =>
    share({ identifier: APP_LINK, contentType: 'share-app-link', channel }, 'App link '),

  shareChatbot: (channel: string, { id, name }: { id: Id; name: string }) => {
    const link = { identifier: id, contentType: CONTENT_TYPE.SHARE_CHATBOT, channel, metadata: { id } };
    return share({ ...link, title: 'Assign Chat Bot', description: name }, 'Chatbot ');
  },

  shareQuote: (channel: string, title: string, description: string) =>
    share({ identifier: APP_LINK, contentType: 'share-app-link', channel, title, description }, 'App link '),
};
