import { careTeamChannel, groupIds } from 'ov-mobile-shared/src/api/examples/people.ts';
import { SECOND } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Id } from 'ov-mobile-shared/src/api/records.ts';
import type { World } from '../core/world.ts';
import { nameIn } from './contacts.ts';
import { sendNotification } from './notifications.ts';
import type { GroupCall } from './records.ts';

/** Members with an app who share the channel. */
function listeners(world: World, channelUrl: Id): Id[] {
  const inGroup = world.members.groups.get(channelUrl)?.members.map(({ userId }) => userId) ?? [];
  return [...world.members.byId.keys()].filter((id) => inGroup.includes(id) || careTeamChannel(id) === channelUrl);
}

function tellState(world: World, channelUrl: Id): void {
  const active = world.members.calls.has(channelUrl);
  for (const memberId of listeners(world, channelUrl))
    world.notify(memberId, 'group-call-check-response', { channelUrl, active });
}

/** The first one who comes makes the call. */
export function joinCall(world: World, channelUrl: Id, callerId: Id): GroupCall {
  const { calls, groups } = world.members;
  const running = calls.get(channelUrl);
  const call = running ?? {
    // Always the same one: whoever was cut off finds the others again. The new parents never get through.
    sessionId: `call-${channelUrl}-${channelUrl === groupIds.newParents ? 'error' : 'group'}`,
    callers: [],
  };
  if (!call.callers.includes(callerId)) call.callers.push(callerId);
  if (running) return running;
  calls.set(channelUrl, call);
  tellState(world, channelUrl);
  const name = groups.get(channelUrl)?.name ?? 'Care Team';
  for (const memberId of listeners(world, channelUrl))
    if (memberId !== callerId)
      sendNotification(world, memberId, {
        title: `${name} is on a call`,
        subtitle: `${nameIn(world, channelUrl, callerId)} has started it. Come in whenever you like.`,
        notificationType: 'GROUP_CALL_STARTED',
        metadata: { senderId: channelUrl, channelUrl, name, type: groups.has(channelUrl) ? 'CHAT_GROUP' : 'CARE_TEAM' },
        eventMeta: { channelUrl },
      });
  return call;
}

/** Harmless for those who are in no call. Without a channel: all calls. The last one ends the call. */
export function leaveCall(world: World, callerId: Id, channelUrl?: Id): void {
  for (const [channel, call] of world.members.calls) {
    if ((channelUrl && channel !== channelUrl) || !call.callers.includes(callerId)) continue;
    call.callers = call.callers.filter((id) => id !== callerId);
    if (call.callers.length > 0) continue;
    world.members.calls.delete(channel);
    tellState(world, channel);
  }
}

/** Whoever closes the app without a word has left too, unless he is back soon. */
export const leaveCallsUnlessBack = (world: World, callerId: Id): void =>
  world.after(10 * SECOND, () => {
    if (!world.listeners.has(callerId)) leaveCall(world, callerId);
  });
