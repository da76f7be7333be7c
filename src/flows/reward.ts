import type { RewardEntry } from 'ov-mobile-shared/src/api/records';
import type { Prize } from 'ov-mobile-shared/src/components/prize/drawPrize';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useRef } from 'react';
import { ask, type Failure, inSession, quietly, SOMETHING_WENT_WRONG } from '../services/ask';
import { PaymentService } from '../services/PaymentService';
import { ProfileService } from '../services/ProfileService';
import { connectPayment } from '../store/payment/connector';
import { connectProfile } from '../store/profile/connector';

const useWallet = connectPayment(() => ({}));
const useProfile = connectProfile(({ profile }) => ({
  // While they are not known, none that are found later prove that a prize has arrived.
  points: profile.patient?.pointsEarned ?? Number.POSITIVE_INFINITY,
}));

/** How far the clocks of phone and back end may lie apart. */
const CLOCKS = 120_000;

/** What was there when the prize was sent for the first time. */
interface Before {
  time: number;
  points: number;
}

/**
 * Gives a function that puts the prize of a draw to the member's account, and tells whether it is there. The member
 * learns it too, once the prize is `revealed`. When it failed it may be called again: the prize is added once.
 */
export function useSaveReward({ type, reference }: Pick<RewardEntry, 'type' | 'reference'>) {
  const { fetchWalletSilently } = useWallet();
  const { points, fetchProfile } = useProfile();
  const running = useRef<Promise<boolean>>(undefined);
  const before = useRef<Before>(undefined);

  /** Gives the reason where the prize did not arrive. */
  const send = async (prize: Prize): Promise<string | undefined> => {
    const { luckyNumber: rewardAmount, unit } = prize;
    const rewardUnit = unit === '$' ? 'DOLLARS' : 'POINTS';
    // An earlier try may have worked without an answer.
    const isThere = before.current ? await isAdded(prize, before.current) : false;
    before.current ??= { time: Date.now(), points };
    if (isThere === undefined) return SOMETHING_WENT_WRONG;
    if (isThere) return;
    let failure: Failure | undefined;
    await ask(
      () => ProfileService.saveRewards({ type, reference, rewardAmount, rewardUnit }),
      (one) => {
        failure = one;
      },
    );
    const isRefused = failure?.kind === 'refused' && failure.errorCode;
    if (failure && (isRefused || !(await isAdded(prize, before.current)))) return failure.message;
  };
  const save = async (prize: Prize, revealed?: Promise<void>): Promise<boolean> => {
    const problem = await send(prize);
    await inSession(Promise.resolve(revealed));
    if (problem) {
      AlertUtil.showErrorMessage(problem);
      return false;
    }
    AlertUtil.showSuccessMessage('Rewards added in profile successfully !');
    if (prize.unit === '$') fetchWalletSilently({ isQuiet: true });
    else fetchProfile();
    return true;
  };

  return async (prize: Prize, revealed?: Promise<void>): Promise<boolean> => {
    running.current ??= save(prize, revealed);
    const isSaved = await running.current;
    if (!isSaved) running.current = undefined;
    return isSaved;
  };
}

/** Nothing comes back when that can't be told. */
async function isAdded({ luckyNumber, unit }: Prize, { time, points }: Before): Promise<boolean | undefined> {
  if (unit !== '$') {
    const profile = await ask(ProfileService.getProfile, quietly);
    return profile && profile.pointsEarned >= points + luckyNumber;
  }
  const wallet = await ask(PaymentService.fetchWallet, quietly);
  return wallet?.transactionHistory.some(
    ({ paymentCategory, amount, paidAt }) =>
      paymentCategory === 'PRIZES' && amount === luckyNumber && Date.parse(paidAt) > time - CLOCKS,
  );
}
