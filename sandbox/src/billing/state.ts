import { PerMember } from '../core/perMember.ts';
import type { World } from '../core/world.ts';
import type { BillingState } from './records.ts';
import { seedAccount } from './seeds.ts';
import { addToWallet, note } from './wallet.ts';

export function makeBillingState(world: World): BillingState {
  const accounts = new PerMember(seedAccount);
  world.on('rewarded', ({ memberId, reward: { rewardUnit, rewardAmount } }) => {
    if (rewardUnit !== 'DOLLARS') return;
    addToWallet(world, memberId, rewardAmount);
    note(world, memberId, rewardAmount, { paymentCategory: 'PRIZES' });
  });
  world.on('accountDeleted', ({ memberId }) => accounts.delete(memberId));
  return { accounts, cardTokens: new Map() };
}
