import type { GroupDetails, Id } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useEffect, useEffectEvent, useState } from 'react';
import { ask, type Failure } from '../../../services/ask';
import { ProfileService } from '../../../services/ProfileService';
import { connectPayment } from '../../../store/payment/connector';

const useStore = connectPayment(() => ({}));

/** Whoever runs a group is not asked to give to it. */
const takesDonations = ({ isAdmin, donationsEnabled, groupDonationSettings }: GroupDetails) =>
  !isAdmin && donationsEnabled && !!groupDonationSettings;

/** It is about a gift: only what the back end itself says is worth a word. */
const tell = (failure: Failure) => {
  if (failure.kind === 'noAnswer' || failure.errorCode) AlertUtil.showErrorMessage(failure.message);
};

/**
 * Whether the member may be asked to give. For a group the back end has to say so first, and gives its name; if it does
 * not, `leave` runs. Wallet and cards are loaded meanwhile.
 */
export function useDonationCheck(channelUrl: Id | undefined, leave: () => void) {
  const { fetchWalletSilently, fetchCardsList } = useStore();
  const [group, setGroup] = useState<GroupDetails>();

  const check = useEffectEvent(async () => {
    fetchWalletSilently({ isQuiet: true });
    fetchCardsList();
    if (!channelUrl) return;
    const details = await ask(() => ProfileService.getGroupDetails(channelUrl), tell);
    if (details && takesDonations(details)) setGroup(details);
    else leave();
  });
  useEffect(() => void check(), []);
  return { isOpen: !channelUrl || group !== undefined, name: group?.name };
}
