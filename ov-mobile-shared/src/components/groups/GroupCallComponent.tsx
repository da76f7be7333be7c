import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Payload } from '../../api/contract';
import type { Id } from '../../api/records';
import { useKeepAwake } from '../../platform/keepAwake';
import { AlertUtil } from '../../services/AlertUtil';
import { Page } from '../page/Page';
import { useSystemBack } from '../page/useSystemBack';
import { CallView } from './CallView';

type GroupCallSession = Payload<'START_OR_JOIN_GROUP_CALL'>;

export interface CallGroup {
  channelUrl: Id;
  name?: string;
  /** A media key, or a whole address. */
  avatar?: string | null;
}

interface GroupCallComponentProps {
  group: CallGroup;
  apiKey: string;
  /** Gives nothing when that was refused; the member knows why by then. */
  startOrJoin: (channelUrl: Id) => Promise<GroupCallSession | undefined>;
  /** The member has ended the call. */
  showDonations: () => void;
  /** It did not come about, or another call has taken its place. */
  goBack: () => void;
}

export const NOT_JOINED = 'Unable to join group session for now. Please try later.';
const PATIENCE = 30_000;

/** The video call of a group or of the care team. The first one who comes starts it. */
export function GroupCallComponent({ group, apiKey, startOrJoin, showDonations, goBack }: GroupCallComponentProps) {
  const { channelUrl } = group;
  const [session, setSession] = useState<GroupCallSession>();
  const [isConnected, setIsConnected] = useState(false);
  const hasLeft = useRef(false);
  useKeepAwake();
  useSystemBack(() => {}); // only "End call" leaves it

  const leave = (how: () => void) => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    how();
  };
  const giveUp = () =>
    leave(() => {
      AlertUtil.showErrorMessage(NOT_JOINED);
      goBack();
    });

  const join = useEffectEvent(async () => {
    const answer = await startOrJoin(channelUrl);
    if (answer) setSession(answer);
    else leave(goBack);
  });
  useEffect(() => void join(), []);

  const loseHope = useEffectEvent(giveUp);
  useEffect(() => {
    if (isConnected) return;
    const timer = setTimeout(() => loseHope(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isConnected]);

  if (!session) return <Page isLoading />;
  return (
    <CallView
      {...session}
      group={group}
      apiKey={apiKey}
      onConnected={() => setIsConnected(true)}
      onFailed={giveUp}
      onReplaced={() => leave(goBack)}
      onEnd={() => leave(showDonations)}
    />
  );
}
