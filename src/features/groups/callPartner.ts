import type { GroupDetails, Id } from 'ov-mobile-shared/src/api/records';
import { connectConnections } from '../../store/connections/connector';
import type { Connection } from '../../store/connections/types';

type CallDetails = Pick<
  GroupDetails,
  'groupAnonymous' | 'isAdmin' | 'rulesEnabled' | 'groupRuleSettings' | 'groupDonationSettings'
>;

/** Whom a call is with: a group with its details laid over it, or the care team. A notification knows little of them. */
export type CallPartner = Partial<Connection> & Partial<CallDetails>;

/** What the way into a call and out of it is opened with. */
export interface CallParams {
  connection?: CallPartner;
  groupCall?: boolean;
}

const useContacts = connectConnections(({ connections: { activeConnections, allGroups } }) => ({
  activeConnections,
  allGroups,
}));

/** Fills up from the member's contacts what an opener did not know. */
export function useCallPartner({ connection: given = {} }: CallParams): CallPartner & { channelUrl: Id } {
  const { activeConnections, allGroups } = useContacts();
  const channelUrl = given.channelUrl || given.connectionId || '';
  const known = activeConnections.find((one) => one.channelUrl === channelUrl);
  return {
    ...given,
    channelUrl,
    type: given.type ?? known?.type,
    groupAnonymous:
      given.groupAnonymous ?? allGroups.find((group) => group.channelUrl === channelUrl)?.isGroupAnonymous,
    name: given.name ?? known?.name,
    profilePicture: given.profilePicture ?? known?.profilePicture,
  };
}
