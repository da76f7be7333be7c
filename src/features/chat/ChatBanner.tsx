import type { Appointment } from 'ov-mobile-shared/src/api/records';
import { CommonChatBanner } from 'ov-mobile-shared/src/components/chat/CommonChatBanner';
import { Countdown } from 'ov-mobile-shared/src/components/marks/Countdown';
import { useKeyboardOpen } from 'ov-mobile-shared/src/components/page/keyboard';
import { useWindowDimensions } from 'react-native';
import type { ChatPartner } from '../../flows/liveChat';

interface ChatBannerProps {
  connection: ChatPartner;
  appointment?: Appointment;
  onSession: (appointment: Appointment) => void;
  onGroupCall: () => void;
}

/** At most one: today's session, a running call, or where to turn in an emergency. */
export function ChatBanner({ connection, appointment, onSession, onGroupCall }: ChatBannerProps) {
  const { type, groupCallActive } = connection;
  const isWriting = useKeyboardOpen();
  const { fontScale } = useWindowDimensions();
  // Above a keyboard, large texts would leave no room for the messages.
  const isShort = isWriting && fontScale > 1.2;
  if (appointment)
    return (
      <CommonChatBanner
        {...blue}
        mainText={<Countdown until={Date.parse(appointment.startTime)} text={untilSession} />}
        subText={isShort ? undefined : 'Go to the waiting room'}
        onPress={() => onSession(appointment)}
      />
    );
  if (type === 'CHAT_GROUP' && groupCallActive)
    return <CommonChatBanner {...blue} mainText="A Group session has been started" onPress={onGroupCall} />;
  if (type !== 'CHAT_GROUP' && type !== 'PRACTITIONER') return null;
  return (
    <CommonChatBanner
      gredientColor1="mainPink"
      gredientColor2="mainPink"
      iconType="AntDesign"
      iconName="warning"
      iconColor="mainPink"
      mainText="If this is an emergency call 911"
      subText={isShort ? undefined : NOT_FOR_EMERGENCIES}
    />
  );
}

const NOT_FOR_EMERGENCIES = 'Orvanta is not an emergency service. Our providers typically respond within 24hrs.';

const blue = {
  gredientColor1: 'mainBlue',
  gredientColor2: 'mainBlue',
  iconName: 'clock',
  iconColor: 'primaryIcon',
  nextIcon: true,
} as const;

const twoDigits = (number: number) => String(Math.floor(number)).padStart(2, '0');

function untilSession(seconds: number) {
  if (seconds < 0) return 'Your session time has been started';
  const clock = [seconds / 3600, (seconds % 3600) / 60, seconds % 60].map(twoDigits).join(':');
  return `Session starts in ${clock}`;
}
