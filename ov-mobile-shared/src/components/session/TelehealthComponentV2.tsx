import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '../../api/records';
import { VideoSession, type VideoSignal, VideoSubscribers } from '../../platform/VideoSession';
import { Avatar } from '../avatar/Avatar';
import { Page } from '../page/Page';
import { CallControls } from './CallControls';
import { EndSheet } from './EndSheet';
import { OwnVideo, useOwnVideoSize } from './OwnVideo';
import { RescheduleSheet } from './RescheduleSheet';
import { useVideoCall } from './useVideoCall';
import { WaitingRoom } from './WaitingRoom';
import type { AwaitedAppointment } from './waitingState';

interface TelehealthComponentV2Props {
  appointment: AwaitedAppointment;
  apiKey: string;
  sessionId: Id;
  token: string;
  /** The provider's. */
  name: string;
  avatar?: string | null;
  isSessionAnalysisEnabled?: boolean;
  /** Nobody comes any more: the appointment was called off, or has ended. */
  isOver: boolean;
  /** The member waits for nobody. */
  onOver: () => void;
  goBack: () => void;
  navigateToLiveChat: () => void;
  /** The session is over, whoever ended it. */
  navigateToCompleted: () => void;
  /** Reports the end. Tells whether there is something to rate. */
  callEnded: () => Promise<boolean>;
  /** Reports that the provider did not come; tells whether that was taken. */
  markAsNoShow: () => Promise<boolean>;
  noShowReSchedule: () => void;
  /** Another session has begun, and this one is over. */
  onReplaced: () => void;
}

const SESSION_ENDED = 'session-ended';
/** The others should hear of the end before the member is gone. */
const FAREWELL = 2000;

/** The waiting room, which becomes the video session as soon as the provider is there. */
export function TelehealthComponentV2(props: TelehealthComponentV2Props) {
  const { appointment, apiKey, sessionId, token, name, avatar, isSessionAnalysisEnabled = false } = props;
  const [signal, setSignal] = useState<VideoSignal>();
  const [isEnding, setIsEnding] = useState(false);
  const [openSheet, setOpenSheet] = useState<'end' | 'reschedule'>();
  const [hadProvider, setHadProvider] = useState(false);
  const ownSize = useOwnVideoSize();

  const hasLeft = useRef(false);
  const leaveOnce = (next: () => void) => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    next();
  };
  const complete = () => leaveOnce(props.navigateToCompleted);
  const call = useVideoCall({
    onSignal: ({ type }) => {
      if (type.replace('signal:', '') === SESSION_ENDED) complete();
    },
    onReplaced: props.onReplaced,
  });
  const provider = call.streams.at(-1);
  const isInSession = provider !== undefined;
  if (isInSession && !hadProvider) setHadProvider(true);
  if (isInSession ? openSheet === 'reschedule' : openSheet === 'end') setOpenSheet(undefined);

  const end = async () => {
    setOpenSheet(undefined);
    if (!isInSession || isEnding) return;
    setIsEnding(true);
    const isDone = await props.callEnded();
    if (hasLeft.current) return;
    if (isDone) setSignal({ type: SESSION_ENDED, data: 'Call Disconnected' });
    else setIsEnding(false);
  };
  const sayFarewell = useEffectEvent(complete);
  useEffect(() => {
    if (!signal) return;
    const timer = setTimeout(() => sayFarewell(), isInSession ? FAREWELL : 0);
    return () => clearTimeout(timer);
  }, [signal, isInSession]);

  const isForNobody = props.isOver && !isInSession && !isEnding;
  const stopWaiting = useEffectEvent(() => leaveOnce(props.onOver));
  useEffect(() => {
    if (isForNobody) stopWaiting();
  }, [isForNobody]);

  return (
    <Page
      scroll={false}
      isLoading={isEnding}
      onBack={isInSession ? undefined : props.goBack}
      whom={<Avatar user={{ name, profilePicture: avatar, type: 'PRACTITIONER' }} size={40} />}
      title={name}
    >
      <View style={styles.fill}>
        <VideoSession
          key={call.attempt}
          {...call.session}
          apiKey={apiKey}
          sessionId={sessionId}
          token={token}
          signal={signal}
          style={StyleSheet.absoluteFill}
        >
          <VideoSubscribers name={name} style={styles.fill}>
            {(video, streamId) => (
              <View style={streamId === provider?.streamId ? StyleSheet.absoluteFill : styles.gone}>{video}</View>
            )}
          </VideoSubscribers>
          <OwnVideo
            isConnected={call.isConnected}
            publishVideo={call.sent.publishVideo && !isEnding}
            publishAudio={call.sent.publishAudio && !isEnding}
            style={styles.own}
          />
        </VideoSession>
        {isInSession ? (
          <CallControls {...call.controls} onEnd={() => setOpenSheet('end')} />
        ) : (
          <WaitingRoom
            appointment={appointment}
            isAnalysed={isSessionAnalysisEnabled}
            isConnected={call.isConnected}
            connectedAt={call.connectedAt}
            isLost={call.isLost || hadProvider}
            besidePicture={ownSize}
            markAsNoShow={props.markAsNoShow}
            onLeft={() => setOpenSheet('reschedule')}
          />
        )}
      </View>
      <EndSheet
        isOpen={openSheet === 'end'}
        onClosed={() => setOpenSheet(undefined)}
        onBeBack={props.navigateToLiveChat}
        onEnd={() => void end()}
      />
      <RescheduleSheet
        isOpen={openSheet === 'reschedule'}
        onClosed={() => setOpenSheet(undefined)}
        isRefunded={isPaid(appointment)}
        onReschedule={() => {
          setOpenSheet(undefined);
          props.noShowReSchedule();
        }}
      />
    </Page>
  );
}

const isPaid = ({ prePayment }: AwaitedAppointment) =>
  !!prePayment && prePayment.amountPaid > 0 && prePayment.paymentMethod !== 'INSURANCE';

const styles = StyleSheet.create({
  fill: { flex: 1 },
  gone: { display: 'none' },
  own: { position: 'absolute', top: 10, right: 10 },
});
