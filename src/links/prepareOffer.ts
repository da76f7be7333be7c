import { ContentfulClient } from 'ov-mobile-shared/src/clients/ContentfulClient';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { ask, quietly } from '../services/ask';
import { CONTENT_TYPE } from '../services/constants/links';
import { ProfileService } from '../services/ProfileService';
import type { StoredLink } from './linkOffer';

/** What a link offers, as the member sees it. */
export interface Offer {
  branchLink: string;
  branchOverlySubTitle: string;
  branchOverlyDescription: string;
  branchOverlyImage?: string | null;
}

/** Looks up what the link is about. Nothing comes back where it is gone or can't be told. */
export async function prepareOffer(link: StoredLink): Promise<Offer | undefined> {
  // One link carries one of these; of several the last counts.
  if (link.profileElementData) return profileElement(link.profileElementData);
  if (link.groupChannelInfo) return group(link.groupChannelInfo.groupChannelUrl);
  if (link.contentfulData) return article(link.contentfulData.contentId);
  if (link.recommendProvider) return provider(link.recommendProvider.providerId);
}

async function provider(providerId = '') {
  const profile = await ask(() => ProfileService.getProviderProfile(providerId), quietly);
  return (
    profile && {
      branchLink: CONTENT_TYPE.RECOMMEND_PROVIDER_PROFILE,
      branchOverlySubTitle: profile.fullName,
      branchOverlyDescription: profile.bio,
      branchOverlyImage: profile.profileImage,
    }
  );
}

async function article(contentId = '') {
  const { items } = await ContentfulClient.getEntries({ content_type: 'educationalContent', 'sys.id': contentId });
  const fields = items[0]?.fields;
  return (
    fields && {
      branchLink: CONTENT_TYPE.EDUCATION_CONTENT,
      branchOverlySubTitle: fields.title,
      branchOverlyDescription: fields.description ?? '',
      branchOverlyImage: fields.titleImage?.fields?.file?.url,
    }
  );
}

async function group(channelUrl = '') {
  const details = await ask(
    () => ProfileService.getGroupDetails(channelUrl),
    () => AlertUtil.showErrorMessage('This group is not public'),
  );
  return (
    details && {
      branchLink: CONTENT_TYPE.GROUP_RECOMMENDATION,
      branchOverlySubTitle: details.name,
      branchOverlyDescription: details.groupDescription ?? '',
      branchOverlyImage: details.profilePicture,
    }
  );
}

/** Opening the link has answered something about the member: that is stored first. */
async function profileElement(data: NonNullable<StoredLink['profileElementData']>) {
  const { profileElementKey = '', profileElementValue = '' } = data;
  const stored = await ask(() => ProfileService.addProfileElement({ profileElementKey, profileElementValue }), quietly);
  if (!stored) return;
  return {
    branchLink: CONTENT_TYPE.PROFILE_ELEMENT,
    branchOverlySubTitle: data.profileElementSubTitle ?? '',
    branchOverlyDescription: data.profileElementDescription ?? '',
  };
}
