import type { Id } from 'ov-mobile-shared/src/api/records';
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { ChatComposer } from 'ov-mobile-shared/src/components/chat/ChatComposer';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { connectLiveChat } from '../../store/chat/connector';

const useDrafts = connectLiveChat(({ chat }) => ({ drafts: chat.drafts }));

interface ComposerProps {
  connectionId: Id;
  name: string;
  /** Off while the chat can only be read. */
  canWrite: boolean;
  onSend: (text: string) => void;
  onAttach: () => void;
}

/** The second half of a double tap on "Send" meets the button that takes its place. */
const DOUBLE_TAP = 500;

/**
 * Where the member writes. What is being typed is kept here, so that no message is drawn anew for a letter; once the
 * typing pauses, the store has it for the next time.
 */
export function Composer({ connectionId, name, canWrite, onSend, onAttach }: ComposerProps) {
  const { drafts, keepDraft } = useDrafts();
  const [text, setText] = useState(drafts[connectionId] ?? '');
  useEffect(() => {
    const pause = setTimeout(() => keepDraft({ connectionId, text }), 300);
    return () => clearTimeout(pause);
  }, [keepDraft, connectionId, text]);
  // Whoever leaves at once finds it again too.
  const keep = useEffectEvent(() => keepDraft({ connectionId, text }));
  useEffect(() => () => void keep(), []);
  const sentAt = useRef(0);
  const attach = () => {
    if (Date.now() - sentAt.current > DOUBLE_TAP) onAttach();
  };
  const send = () => {
    sentAt.current = Date.now();
    Keyboard.dismiss();
    setText('');
    keepDraft({ connectionId, text: '' });
    if (text.trim()) onSend(text.trim());
  };
  return (
    <View style={styles.row}>
      <ChatComposer text={text} onTextChanged={setText} name={name} editable={canWrite} />
      {/* In one place, so that the button keeps the focus when it becomes the other one. */}
      <View style={text ? styles.send : undefined}>
        {text ? (
          <IconButton label="Send" name="send" size={20} color="white" disabled={!canWrite} onPress={send} />
        ) : (
          <IconButton label="Send an Attachment" name="plus" onPress={attach} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', maxWidth: 560, alignSelf: 'center', flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  send: { borderRadius: 22, backgroundColor: colors.mainBlue },
});
