import type { Appointment, FileRef, GroupDetails } from 'ov-mobile-shared/src/api/records';
import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { MessageList } from 'ov-mobile-shared/src/components/chat/MessageList';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { ConfirmDialog } from 'ov-mobile-shared/src/components/sheet/ConfirmDialog';
import { OptionsSheet } from 'ov-mobile-shared/src/components/sheet/OptionsSheet';
import { PhotoSheet } from 'ov-mobile-shared/src/components/sheet/PhotoSheet';
import { getAvatar } from 'ov-mobile-shared/src/services/avatars';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { type ReactNode, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import type { ChatPartner } from '../../flows/liveChat';
import type { LiveChatMessageRecord } from '../../store/chat/liveMessages';
import { ChatBanner } from './ChatBanner';
import { Composer } from './Composer';
import { type ChatActions, chatOptions } from './chatOptions';
import { NewChat } from './NewChat';

export interface LiveChatViewProps extends Omit<ChatActions, 'endGroup'> {
  connection: ChatPartner;
  group: GroupDetails | null | undefined;
  /** Of the contact; groups and care teams are neither here nor away. */
  isOnline: boolean | undefined;
  appointment: Appointment | undefined;
  messages: LiveChatMessageRecord[];
  renderMessage: (message: LiveChatMessageRecord) => ReactNode;
  canWrite: boolean;
  /** A file without a name gets this one. */
  fileName: string;
  /** Asks for the group once more. */
  loadAgain: () => void;
  onBack: () => void;
  sendText: (text: string) => void;
  sendFile: (file: FileRef) => void;
  startSession: (appointment: Appointment) => void;
  leaveGroup: () => void;
  deleteGroup: () => void;
}

/** A live chat that stands open. */
export function LiveChatView(props: LiveChatViewProps) {
  const { connection, group, isOnline, appointment, messages, renderMessage, canWrite, fileName } = props;
  const { type, name = '' } = connection;
  const [sheet, setSheet] = useState<'options' | 'attachment' | 'LEAVE' | 'DELETE'>();
  const close = () => setSheet(undefined);
  const options = chatOptions(connection, group, { ...props, endGroup: setSheet });
  const hasPage = type !== 'ADMIN' && type !== 'CARE_NAVIGATOR' && type !== 'BILLING_SUPPORT';
  const ending = sheet === 'DELETE' ? 'DELETE' : 'LEAVE';
  return (
    <>
      <Page
        onBack={props.onBack}
        title={name}
        whom={<Avatar user={{ profilePicture: getAvatar(connection) }} size={40} isOnline={isOnline} />}
        onTitle={hasPage ? props.showContact : undefined}
        right={
          options.length > 0 && (
            <IconButton
              label="More"
              name="more-vertical"
              onPress={() => {
                Keyboard.dismiss();
                setSheet('options');
                if (group === undefined) props.loadAgain();
              }}
            />
          )
        }
        scroll={false}
        background="white"
        footer={
          <Composer
            connectionId={connection.connectionId}
            name={name}
            canWrite={canWrite}
            onSend={props.sendText}
            onAttach={() => setSheet('attachment')}
          />
        }
        footerStyle={styles.composer}
      >
        <ChatBanner
          connection={connection}
          appointment={appointment}
          onSession={props.startSession}
          onGroupCall={props.startCall}
        />
        {canWrite && messages.length === 0 ? (
          <NewChat connection={connection} />
        ) : (
          <MessageList
            messages={messages}
            renderMessage={renderMessage}
            written={messages[0]?.sending ? messages[0]._id : undefined}
          />
        )}
      </Page>
      <OptionsSheet isOpen={sheet === 'options'} onClosed={close} options={options} />
      <PhotoSheet
        isOpen={sheet === 'attachment'}
        onClosed={close}
        title="Send an Attachment"
        videos
        name={fileName}
        onChosen={props.sendFile}
      />
      <ConfirmDialog
        isBad
        isOpen={sheet === ending}
        title={`Are you sure you want to ${ending} this group?`}
        confirmText={`YES, ${ending}`}
        cancelText="No"
        onConfirm={() => {
          close();
          if (ending === 'DELETE') props.deleteGroup();
          else props.leaveGroup();
        }}
        onCancel={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  composer: {
    maxWidth: '100%',
    paddingTop: 8,
    paddingBottom: 8,
    paddingHorizontal: 8,
    borderTopWidth: 1,
    borderTopColor: colors.borderColor,
  },
});
