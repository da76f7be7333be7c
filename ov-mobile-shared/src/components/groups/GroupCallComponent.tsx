import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Payload } from '../../api/contract';
import type { Id } from '../../api/records';
import { DEFAULT_IMAGE } from '../../constants/pictures';
import { useKeepAwake } from '../../platform/keepAwake';
import { AlertUtil } from '../../services/AlertUtil';
import { accents } from '../../styles/colors';
import { Avatar } from '../avatar/Avatar';
import { Page } from '../page/Page';
import { useSystemBack } from '../page/useSystemBack';
import { Animation } from '../pictures/Animation';
import { CallView } from './CallView';
import { tellOfCall } from './useCallPresence';

type GroupCallSession = Payload<'START_OR_JOIN_GROUP_CALL'>;

export interface CallGroup {
  channelUrl: Id;
  name?: string;
  /** A media key, or a whole address. */
  avatar?: string | null;
  /** Its members were promised not to be known: whoever comes shows their face only when they choose to. */
  isAnonymous: boolean;
}

interface GroupCallComponentProps {
  group: CallGroup;
  apiKey: string;
  /** Gives nothing when that was refused; the member knows why by then. Without an answer it is asked again. */
  startOrJoin: (channelUrl: Id) => Promise<GroupCallSession | 'noAnswer' | undefined>;
  /** The member has ended the call. */
  showDonations: () => void;
  /** It did not come about, or another call has taken its place. */
  goBack: () => void;
}

export const NOT_JOINED = 'Unable to join group session for now. Please try later.';
const PATIENCE = 30_000;
const PAUSE = 2000;

/** The video call of a group or of the care team. The first one who comes starts it. */
export function GroupCallComponent({ group, apiKey, startOrJoin, showDonations, goBack }: GroupCallComponentProps) {
  const { channelUrl } = group;
  const [session, setSession] = useState<GroupCallSession>();
  /** From then on only "End call" leaves it. */
  const [hasBegun, setHasBegun] = useState(false);
  const hasLeft = useRef(false);
  useKeepAwake();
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
    if (!answer) leave(goBack);
    else if (answer !== 'noAnswer') setSession(answer);
    return answer;
  });
  useEffect(() => {
    let isOpen = true;
    let next: ReturnType<typeof setTimeout> | undefined;
    const left = () => tellOfCall('group-call-left', channelUrl);
    const enter = async () => {
      const answer = await join();
      // Whoever goes before the answer comes is counted in only then.
      if (answer && !isOpen) left();
      else if (answer === 'noAnswer') next = setTimeout(() => void enter(), PAUSE);
    };
    void enter();
    return () => {
      isOpen = false;
      clearTimeout(next);
      left();
    };
  }, [channelUrl]);

  const loseHope = useEffectEvent(giveUp);
  useEffect(() => {
    if (hasBegun) return;
    const timer = setTimeout(() => loseHope(), PATIENCE);
    return () => clearTimeout(timer);
  }, [hasBegun]);

  const back = () => leave(goBack);
  useSystemBack(hasBegun ? () => undefined : back);

  return (
    <Page
      scroll={false}
      background="white"
      backdrop={<View style={styles.below} />}
      onBack={hasBegun ? undefined : back}
      whom={<Avatar user={{ name: group.name, profilePicture: group.avatar || DEFAULT_IMAGE }} size={40} />}
      title={group.name}
    >
      <View style={styles.ground}>
        {session && (
          <CallView
            {...session}
            channelUrl={channelUrl}
            apiKey={apiKey}
            startsSeen={!group.isAnonymous}
            onConnected={() => setHasBegun(true)}
            onFailed={giveUp}
            onReplaced={back}
            onEnd={() => leave(showDonations)}
          />
        )}
        {!hasBegun && (
          <View role="progressbar" aria-label="Loading" aria-live="polite" accessible style={styles.waiting}>
            <Animation name="quibly-loading" size={150} />
          </View>
        )}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: accents.callGround },
  // Where the system's bar lies over the lower edge.
  below: { position: 'absolute', right: 0, bottom: 0, left: 0, height: '50%', backgroundColor: accents.callGround },
  waiting: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
