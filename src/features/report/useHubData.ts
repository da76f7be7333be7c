import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useRef } from 'react';
import { type CareTeamMember, useLoadCareTeam } from '../../flows/careTeam';
import { ask, quietly } from '../../services/ask';
import { PaymentService } from '../../services/PaymentService';
import { ProfileService } from '../../services/ProfileService';
import { useScreenData } from '../../services/useScreenData';
import { useMember } from '../../store/auth/connector';
import { connectPayment } from '../../store/payment/connector';
import { connectProfile } from '../../store/profile/connector';

const useWallet = connectPayment(() => ({}));
const useAssigned = connectProfile(() => ({}));

/** How much the member has done, asked for anew with each look at the page, as is the wallet: refunds change it too. */
export function useActivityCount() {
  const { fetchWalletSilently } = useWallet();
  const { userId } = useMember();
  const { fetchContentAssignedToMe } = useAssigned();
  const { data, hasFailed, loadAgain } = useScreenData(async () => {
    fetchContentAssignedToMe();
    fetchWalletSilently({ isQuiet: true });
    return ask(() => ProfileService.getUserActivity(userId), quietly);
  }, userId);
  return { totalActivitiesCount: data?.totalRecentActivities, activityError: hasFailed, loadAgain };
}

/** The monthly contribution. Until it is known, nothing is said of it. */
export function useContribution() {
  const { userId } = useMember();
  const { data } = useScreenData(
    () =>
      ask(PaymentService.getSubscription, () =>
        AlertUtil.showErrorMessage('Something went wrong with the subscription service.'),
      ),
    userId,
  );
  if (!data) return {};
  const subscriptionAmount = data.subscriptionAmount || null;
  return { subscriptionAmount, subscriptionPaused: subscriptionAmount !== null && data.cancelled };
}

const useTeam = connectProfile(({ connections }) => {
  const channelUrl = connections.activeConnections.find(({ type }) => type === 'CARE_TEAM')?.channelUrl;
  return { hasTeam: !!channelUrl, channel: connections.channels.find(({ url }) => url === channelUrl) };
});

/**
 * The people of the care team, as soon as its channel is known and again when somebody comes or goes. Nothing until then:
 * who has a team is not told of none.
 */
export function useCareTeam() {
  const { hasTeam, channel } = useTeam();
  const loadCareTeam = useLoadCareTeam();
  const key = channel && [channel.url, ...channel.members.map(({ userId }) => userId)].join(' ');
  const known = useRef<{ key?: string; people?: CareTeamMember[] }>({});
  const { data } = useScreenData<CareTeamMember[]>(async () => {
    if (!channel) return [];
    if (known.current.key === key && known.current.people) return known.current.people;
    const people = await loadCareTeam({ channelUrl: channel.url }, () => {});
    known.current = { key, people };
    return people;
  }, key);
  return hasTeam && !channel ? undefined : data;
}
