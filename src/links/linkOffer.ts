import type { Appointment, Id } from 'ov-mobile-shared/src/api/records';
import { CONTENT_TYPE } from '../services/constants/links';
import type { ScreenKey } from '../services/Screens';

/** The parameters of an opened share link. */
export interface BranchLinkParams {
  '+non_branch_link'?: string;
  '+clicked_branch_link'?: boolean;
  $content_type?: string;
  $canonical_identifier?: string;
  providerId?: Id;
  contentId?: Id;
  categorySlug?: string;
  topicSlug?: string;
  GroupChannelUrl?: Id;
  $profile_element_key?: string;
  $profile_element_value?: string;
  $profile_element_title?: string;
  $profile_element_sub_title?: string;
  $profile_element_description?: string;
  /** JSON. */
  appointment?: string;
  name?: string;
  id?: Id;
}

/** What is kept of it: a screen to open, or something to offer. */
export interface StoredLink {
  navigateTo?: ScreenKey;
  provider?: { userId?: Id };
  recommendProvider?: { providerId?: Id; contentType: string };
  contentfulData?: { contentId?: Id; contentType: string; categorySlug?: string; topicSlug?: string };
  groupChannelInfo?: { groupChannelUrl?: Id; contentType: string };
  profileElementData?: {
    profileElementKey?: string;
    profileElementValue?: string;
    profileElementTitle?: string;
    profileElementSubTitle?: string;
    profileElementDescription?: string;
    contentType: string;
  };
  appointment?: Partial<Appointment>;
  formUrl?: string;
  name?: string;
  chatbot?: { contentType: string; id?: Id };
}

/** Fails where the link holds a broken appointment. */
export function offerOf(link: BranchLinkParams): StoredLink | undefined {
  const contentType = link.$content_type ?? '';
  switch (contentType) {
    case CONTENT_TYPE.SHARE_PROVIDER_PROFILE:
      return { navigateTo: 'PROVIDER_DETAIL_SCREEN', provider: { userId: link.providerId } };
    case CONTENT_TYPE.RECOMMEND_PROVIDER_PROFILE:
      return { recommendProvider: { providerId: link.providerId, contentType } };
    case CONTENT_TYPE.EDUCATION_CONTENT: {
      const { contentId, categorySlug, topicSlug } = link;
      return { contentfulData: { contentId, contentType, categorySlug, topicSlug } };
    }
    case CONTENT_TYPE.GROUP_RECOMMENDATION:
      return { groupChannelInfo: { groupChannelUrl: link.GroupChannelUrl, contentType } };
    case CONTENT_TYPE.PROFILE_ELEMENT:
      return {
        profileElementData: {
          profileElementKey: link.$profile_element_key,
          profileElementValue: link.$profile_element_value,
          profileElementTitle: link.$profile_element_title,
          profileElementSubTitle: link.$profile_element_sub_title,
          profileElementDescription: link.$profile_element_description,
          contentType,
        },
      };
    case CONTENT_TYPE.APPOINTMENT_LINK:
      return { navigateTo: 'NEW_APPT_DETAILS_SCREEN', appointment: JSON.parse(link.appointment ?? '') };
    case CONTENT_TYPE.LEARNING_LIBRARY:
      return { navigateTo: 'SECTION_LIST_SCREEN', formUrl: link.$canonical_identifier };
    case CONTENT_TYPE.SERVICE_REQUEST:
      return { navigateTo: 'TYPE_FORM_SCREEN', name: link.name, formUrl: link.$canonical_identifier };
    case CONTENT_TYPE.SHARE_CHATBOT:
      return { chatbot: { contentType, id: link.id } };
    case CONTENT_TYPE.KELVO__HOME:
    case CONTENT_TYPE.MAIN_APP_SCREEN:
      return { navigateTo: 'SERVICE_LIST_SCREEN' };
    case CONTENT_TYPE.TELEHEALTH_SCREEN:
      return { navigateTo: 'APPT_SELECT_SERVICE_TYPE_SCREEN' };
  }
}
