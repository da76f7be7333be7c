import type { RewardEntry } from 'ov-mobile-shared/src/api/records';
import type { Prize } from 'ov-mobile-shared/src/components/prize/drawPrize';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useRef, useState } from 'react';
import { AuthStore } from '../services/AuthStore';
import { ask, type Failure, quietly, SOMETHING_WENT_WRONG } from '../services/ask';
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
 * learns it too. When it failed it may be called again: the prize is added once.
 */
export function useSaveReward({ type, reference }: Pick<RewardEntry, 'type' | 'reference'>) {
  const { reloadWallet } = useWallet();
  const { points, fetchProfile } = useProfile();
  const [session] = useState(() => AuthStore.session);
  const running = useRef<Promise<boolean>>(undefined);
  const before = useRef<Before>(undefined);

  const save = async (prize: Prize): Promise<boolean> => {
    const { luckyNumber: rewardAmount, unit } = prize;
    const rewardUnit = unit === '$' ? 'DOLLARS' : 'POINTS';
    const send = () => ProfileService.saveRewards({ type, reference, rewardAmount, rewardUnit });
    // An earlier try may have worked without an answer.
    let isThere = before.current ? await isAdded(prize, before.current) : false;
    before.current ??= { time: Date.now(), points };
    if (isThere === undefined) AlertUtil.showErrorMessage(SOMETHING_WENT_WRONG);
    if (isThere === false) {
      let failure: Failure | undefined;
      const reply = await ask(send, (one) => {
        failure = one;
      });
      const isRefused = failure?.kind === 'refused' && failure.errorCode;
      isThere = !!reply || (!isRefused && (await isAdded(prize, before.current)));
      if (!isThere) AlertUtil.showErrorMessage(failure?.message);
    }
    if (!isThere) return false;
    AlertUtil.showSuccessMessage('Rewards added in profile successfully !');
    if (unit === '$') reloadWallet();
    else fetchProfile();
    return true;
  };

  return async (prize: Prize): Promise<boolean> => {
    if (session !== AuthStore.session) return new Promise(() => {}); // it was drawn by another member
    running.current ??= save(prize);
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
