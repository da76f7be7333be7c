import { PerMember } from '../core/perMember.ts';
import type { World } from '../core/world.ts';
import { completedItems } from './plan.ts';
import type { KelvoState } from './records.ts';
import { keepStatements, seedProgramme } from './seeds.ts';

const SPIN = 5;

export function makeKelvoState(world: World): KelvoState {
  const programmes = new PerMember(seedProgramme);
  keepStatements(world);
  for (const [memberId, programme] of programmes.entries())
    programme.paidItems = completedItems(world, memberId, programme).map(({ planItem }) => planItem.id);
  world.on('rewarded', ({ memberId, reward }) => {
    if (reward.type !== 'KELVO') return;
    const programme = programmes.of(memberId);
    programme.tokens = Math.max(0, programme.tokens - SPIN);
  });
  world.on('topicCompleted', ({ memberId, entryId }) => {
    programmes.of(memberId).topics.push({ entryId, completedAt: new Date().toISOString() });
  });
  world.on('accountDeleted', ({ memberId }) => programmes.delete(memberId));
  return programmes;
}
