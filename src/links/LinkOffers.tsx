import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useState } from 'react';
import { AuthStore } from '../services/AuthStore';
import { ask, askAndLook, quietly } from '../services/ask';
import { CONTENT_TYPE } from '../services/constants/links';
import { NavigationService } from '../services/NavigationService';
import { ProfileService } from '../services/ProfileService';
import { Screens } from '../services/Screens';
import { connectConnections } from '../store/connections/connector';
import { DeepLinkOverlay } from './DeepLinkOverlay';
import type { StoredLink } from './linkOffer';
import { type Offer, prepareOffer } from './prepareOffer';

const useStore = connectConnections(() => ({}));

/** Follows, once the member is in, a share link that was opened before. Draws nothing but what the link offers. */
export function LinkOffers() {
  const { connect, updateProviderAccess, fetchAppointments, refreshConnections } = useStore();
  const [link, setLink] = useState<StoredLink>();
  const [offer, setOffer] = useState<Offer>();
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    let hasLeft = false;
    const follow = async () => {
      const stored: StoredLink | undefined = await AuthStore.getBranchParams();
      if (!stored || hasLeft) return;
      AuthStore.removeBranchParams().catch(console.warn);
      const { navigateTo, ...params } = stored;
      if (navigateTo) NavigationService.navigateTo(Screens[navigateTo], params);
      const found = await prepareOffer(stored);
      if (!found || hasLeft) return;
      setLink(stored);
      setOffer(found);
      setIsOpen(true);
    };
    follow().catch(console.warn);
    return () => {
      hasLeft = true;
    };
  }, []);

  const accept: Partial<Record<string, () => unknown>> = {
    [CONTENT_TYPE.RECOMMEND_PROVIDER_PROFILE]() {
      const providerId = link?.recommendProvider?.providerId ?? '';
      connect({ userId: providerId }, (outcome) => {
        if (outcome.kind !== 'done') return AlertUtil.showErrorMessage(outcome.message);
        updateProviderAccess({ providerId, allowed: true });
        fetchAppointments();
      });
    },
    [CONTENT_TYPE.EDUCATION_CONTENT]() {
      const { contentId, categorySlug, topicSlug } = link?.contentfulData ?? {};
      NavigationService.navigateTo(Screens.EDUCATIONAL_CONTENT_PIECE, {
        contentSlug: contentId,
        category: { categorySlug },
        topic: { topicSlug },
      });
    },
    async [CONTENT_TYPE.GROUP_RECOMMENDATION]() {
      const channelUrl = link?.groupChannelInfo?.groupChannelUrl ?? '';
      const hasJoined = async () => (await ask(() => ProfileService.getGroupDetails(channelUrl), quietly))?.joinedGroup;
      if (!(await askAndLook(() => ProfileService.joinPublicGroup(channelUrl), hasJoined))) return;
      AlertUtil.showSuccessMessage('Group Joined Successfully');
      refreshConnections({ isQuiet: true });
      fetchAppointments();
    },
  };

  return (
    offer && (
      <DeepLinkOverlay
        {...offer}
        modalVisible={isOpen}
        branchCloseOverlay={() => setIsOpen(false)}
        handleOnContinueButton={(kind) => {
          setIsOpen(false);
          accept[kind]?.();
        }}
      />
    )
  );
}
