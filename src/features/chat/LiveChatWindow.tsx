import { useIsFocused } from '@react-navigation/native';
import { uuid } from 'expo';
import { Covered } from 'ov-mobile-shared/src/components/page/Covered';
import { useSystemBack } from 'ov-mobile-shared/src/components/page/useSystemBack';
import { ReadOut } from 'ov-mobile-shared/src/components/text/ReadOut';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useGroup } from '../../flows/groups';
import type { LiveChatWindowParams } from '../../flows/liveChat';
import { useEnterSession } from '../../flows/session';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { useMember } from '../../store/auth/connector';
import { connectLiveChat } from '../../store/chat/connector';
import { isOwn, type LiveChatMessageRecord } from '../../store/chat/liveMessages';
import { LiveChatConnectionStatus } from '../../store/chat/status';
import { usePictures } from '../../store/connections/usePictures';
import { ChatStatus } from './ChatStatus';
import { LiveChatMessage } from './LiveChatMessage';
import { LiveChatView } from './LiveChatView';
import { leaveChat } from './leaveChat';
import { sendersOf } from './senders';
import { isReadable, statusTexts, WindowStatus } from './statusTexts';
import { useChatPartner } from './useChatPartner';
import { useContactActions } from './useContactActions';
import { useGroupCall } from './useGroupCall';
import { useOpenChat } from './useOpenChat';
import { useTodaysAppointment } from './useTodaysAppointment';

const { readyToChat, connecting, failedToConnect } = LiveChatConnectionStatus;

const useContacts = connectLiveChat(({ connections }) => ({
  onlineUsers: connections.onlineUsers,
  allGroups: connections.allGroups,
}));

type WindowProps = ScreenProps<LiveChatWindowParams>;

/** The live chat with a person, the care team or a group. */
export function LiveChatWindow(props: WindowProps) {
  const { userId } = useMember();
  return userId ? <Chat {...props} /> : null;
}

function Chat({ route: { params }, navigation }: WindowProps) {
  const { userId, nickname } = useMember();
  const { onlineUsers, allGroups } = useContacts();
  const leave = leaveChat(navigation, params.fromNotification);
  useSystemBack(leave);
  const { connection, ...partner } = useChatPartner(params.connection, leave);
  const groupUrl = connection.type === 'CHAT_GROUP' ? connection.channelUrl || connection.connectionId : undefined;
  const { group: details, ...group } = useGroup(groupUrl, leave, 'The group has been deleted');
  useGroupCall(groupUrl);
  const { messages, open, send, ...chat } = useOpenChat(connection, navigation);
  const appointment = useTodaysAppointment(connection);
  const { enterSession, isEntering } = useEnterSession();
  const contact = useContactActions(connection, details, navigation);
  const pictures = usePictures();
  // A group may have ended, or the member's part in it, since it was opened.
  const unsent = messages.find(({ failed }) => failed)?._id;
  const lookAgain = useEffectEvent(() => groupUrl && group.loadAgain());
  useEffect(() => {
    if (unsent) lookAgain();
  }, [unsent]);
  const hasLeft = useIsFocused() && !!details && !details.joinedGroup;
  const end = useEffectEvent(() => {
    AlertUtil.showErrorMessage("You're disconnected from this chat.");
    leave();
  });
  useEffect(() => {
    if (hasLeft) end();
  }, [hasLeft]);
  // By these alone: the contact is another record with each message, and all rows would be drawn anew.
  const { type, profilePicture } = connection;
  const senderOf = sendersOf({ type, profilePicture }, details, pictures);

  // Until its details are there, nobody is named in a group that may be anonymous.
  const isNamed = allGroups.some(({ channelUrl, isGroupAnonymous }) => channelUrl === groupUrl && !isGroupAnonymous);
  const groupStatus = group.status === 'failed' ? failedToConnect : connecting;
  const chatStatus = partner.status ?? (group.status && !isNamed ? groupStatus : chat.status);
  const status = contact.isBooking ? WindowStatus.booking : isEntering ? WindowStatus.enteringSession : chatStatus;
  const retry = () => {
    if (partner.status) partner.loadAgain();
    if (group.status) group.loadAgain();
    if (chat.status === failedToConnect) open();
  };
  const isWaiting = contact.isBusy || group.isBusy;
  const isCovered = isWaiting || !status || !isReadable(status);
  // Once it has been seen, whatever covers it takes nothing away.
  const [wasSeen, setWasSeen] = useState(false);
  if (!isCovered && !wasSeen) setWasSeen(true);

  const isPerson = type !== 'CHAT_GROUP' && type !== 'CARE_TEAM';
  const isOnline = isPerson ? onlineUsers.includes(connection.connectionId) : undefined;

  const [newest] = messages;
  const isFromOthers = newest && !newest.system && !isOwn(newest, userId);

  const openMedia = (type: 'image' | 'video', uri: string) =>
    navigation.navigate(Screens.GENERIC_MEDIA_VIEW, { type, uri });
  const renderMessage = (message: LiveChatMessageRecord) => (
    <LiveChatMessage
      message={message}
      sender={senderOf(message)}
      isOwn={isOwn(message, userId)}
      openMedia={openMedia}
      sendAgain={send}
    />
  );

  return (
    <View style={{ flex: 1, backgroundColor: colors.white }}>
      <Covered covered={isCovered}>
        {wasSeen && (
          <LiveChatView
            connection={connection}
            group={details}
            isOnline={isOnline}
            appointment={appointment}
            messages={messages}
            renderMessage={renderMessage}
            canWrite={status === readyToChat}
            fileName={`${userId}${connection.connectionId}`}
            onBack={leave}
            showContact={contact.showContact}
            startCall={contact.startCall}
            book={contact.book}
            shareProvider={contact.shareProvider}
            shareGroup={group.shareGroup}
            leaveGroup={group.leaveGroup}
            deleteGroup={group.deleteGroup}
            loadAgain={group.loadAgain}
            sendText={(text) =>
              send({
                _id: uuid.v4(),
                text,
                createdAt: Date.now(),
                user: { _id: userId, name: nickname },
              })
            }
            sendFile={(fileData) => send({ hasFile: true, fileData })}
            startSession={(session) => enterSession(session, { referrerScreen: Screens.LIVE_CHAT_WINDOW_SCREEN })}
          />
        )}
      </Covered>
      {wasSeen && (
        <ReadOut
          id={newest?._id}
          text={isFromOthers ? `${senderOf(newest).name}: ${newest.type === 'file' ? 'Attachment' : newest.text}` : ''}
        />
      )}
      {isCovered && status !== undefined && (
        <ChatStatus
          text={isWaiting ? undefined : statusTexts[status]}
          onBack={leave}
          onRetry={!isWaiting && status === failedToConnect ? retry : undefined}
        />
      )}
    </View>
  );
}
