import type { RewardEntry } from 'ov-mobile-shared/src/api/records';
import type { Prize } from 'ov-mobile-shared/src/components/prize/drawPrize';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { ask } from '../services/ask';
import { ProfileService } from '../services/ProfileService';
import { connectPayment } from '../store/payment/connector';
import { connectProfile } from '../store/profile/connector';

const useWallet = connectPayment(() => ({}));
const useProfile = connectProfile(() => ({}));

/** Gives a function that puts a prize to the member's account, and tells whether that worked. The member learns it too. */
export function useSaveReward({ type, reference }: Pick<RewardEntry, 'type' | 'reference'>) {
  const { refreshWallet } = useWallet();
  const { fetchProfile } = useProfile();
  return async ({ luckyNumber, unit }: Prize): Promise<boolean> => {
    const isMoney = unit === '$';
    const reply = await ask(() =>
      ProfileService.saveRewards({
        type,
        reference,
        rewardAmount: luckyNumber,
        rewardUnit: isMoney ? 'DOLLARS' : 'POINTS',
      }),
    );
    if (!reply) return false;
    AlertUtil.showSuccessMessage('Rewards added in profile successfully !');
    if (isMoney) refreshWallet();
    else fetchProfile();
    return true;
  };
}
