import type { ChatUser, Id, PersonSummary, SendBirdGroupChannel } from 'ov-mobile-shared/src/api/records';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { arrayUniqueByKey } from 'ov-mobile-shared/src/services/lists';
import { ask, SOMETHING_WENT_WRONG } from '../services/ask';
import { ProfileService } from '../services/ProfileService';
import { useMember } from '../store/auth/connector';
import { connectConnections } from '../store/connections/connector';
import type { Connection } from '../store/connections/types';

/** Somebody of the care team: as the chat service knows them, and over it what the back end says. */
export type CareTeamMember = Omit<ChatUser, keyof PersonSummary> & PersonSummary;

const useChannels = connectConnections(({ connections }) => ({ channels: connections.channels }));

/**
 * Gives a function that loads who is in a care team's channel, each once and without the member. It gives nothing when
 * that can't be told; the member has been told so by then, unless `onFailure` does something else.
 *
 *     const loadCareTeam = useLoadCareTeam();
 *     const people = await loadCareTeam(connection);
 */
export function useLoadCareTeam() {
  const { userId } = useMember();
  const { channels } = useChannels();
  return async (
    { channelUrl }: Pick<Connection, 'channelUrl'>,
    onFailure = () => AlertUtil.showErrorMessage(SOMETHING_WENT_WRONG),
  ): Promise<CareTeamMember[] | undefined> => {
    const channel = channels.find(({ url }) => url === channelUrl);
    if (!channel) return void onFailure();
    return loadPeople(channel, userId, onFailure);
  };
}

async function loadPeople({ members }: SendBirdGroupChannel, memberId: Id, onFailure: () => void) {
  const summary = await ask(
    () =>
      ProfileService.getUsersSummary({
        memberIds: members.filter(({ metaData }) => metaData.type === 'PATIENT').map(({ userId }) => userId),
        providerIds: members.map(({ userId }) => userId),
      }),
    onFailure,
  );
  if (!summary) return;
  const others = new Map(members.filter(({ userId }) => userId !== memberId).map((user) => [user.userId, user]));
  const people = [...summary.adminDetailsList, ...summary.memberDetailList, ...summary.providerDetailList];
  return arrayUniqueByKey(people, 'userAccountId').flatMap((person) => {
    const user = others.get(person.userAccountId);
    return user ? { ...user, ...person } : [];
  });
}
