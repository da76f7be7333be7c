import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatTime, type Time } from '../../services/times';
import { colors } from '../../styles/colors';
import { Avatar, type AvatarProps } from '../avatar/Avatar';
import { Icon } from '../icon/Icon';
import { says } from '../marks/says';
import { Press } from '../press/Press';
import { LinkText } from '../text/LinkText';
import { Text } from '../text/Text';
import { TextWithLinks } from '../text/TextWithLinks';

type MessageBubbleProps = {
  /** Own messages stand on the right, those of others on the left. */
  isOwn: boolean;
  /** The sender's picture, beside the messages of others. */
  avatar?: AvatarProps['user'];
  /** The sender's name, above the text. */
  name?: string;
  text?: string | null;
  /** Makes the text a button. */
  onText?: () => void;
  time: Time;
  /** An own message that the other side can't see yet, or won't. */
  state?: 'sending' | 'failed';
  onRetry?: () => void;
  /** Something else to stand below the text. */
  children?: ReactNode;
  /** A picture or a film below the name: it reaches nearer to the edge. */
  media?: ReactNode;
};

export function MessageBubble({
  isOwn,
  avatar,
  name,
  text,
  onText,
  time,
  state,
  onRetry,
  children,
  media,
}: MessageBubbleProps) {
  return (
    <View style={[styles.line, isOwn && styles.ownLine]}>
      {!isOwn && avatar && (
        // Where no name stands, nothing else says who speaks.
        <View {...(!name && avatar.name && { ...says, role: 'img', 'aria-label': avatar.name })}>
          <Avatar user={avatar} size={32} />
        </View>
      )}
      <View style={[styles.column, isOwn && styles.ownColumn]}>
        <View style={[styles.bubble, isOwn && styles.ownBubble, !!media && styles.frame]}>
          {name && (
            <Text face="manropeBold" style={[styles.name, !!media && styles.above]}>
              {name}
            </Text>
          )}
          {text && onText ? (
            <LinkText role="button" face="manropeBold" onPress={onText} style={styles.text}>
              {text}
            </LinkText>
          ) : (
            text && <TextWithLinks style={styles.text}>{text}</TextWithLinks>
          )}
          {children}
          {media}
        </View>
        {state === 'failed' ? (
          <Press onPress={onRetry} style={styles.failed}>
            <Icon name="alert-circle" size={18} color="errorText" />
            <Text face="manropeBold" size="bodyTextExtraS" color="errorText">
              Not sent. Tap to try again.
            </Text>
          </Press>
        ) : (
          <Text color="lowContrast" style={styles.time}>
            {state === 'sending' ? 'Sending...' : formatTime(time, 'h:mm A')}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8, marginBottom: 12 },
  ownLine: { justifyContent: 'flex-end' },
  column: { maxWidth: '70%', alignItems: 'flex-start' },
  ownColumn: { alignItems: 'flex-end' },
  bubble: {
    maxWidth: '100%',
    gap: 2,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 12,
    backgroundColor: colors.highContrastBG,
  },
  ownBubble: { backgroundColor: colors.mainBlue20 },
  frame: { width: 252, gap: 6, paddingHorizontal: 6, paddingBottom: 6 },
  above: { marginHorizontal: 8 },
  name: { fontSize: 14, lineHeight: 20 },
  text: { lineHeight: 22 },
  time: { marginTop: 4, marginHorizontal: 2, fontSize: 11, lineHeight: 16 },
  failed: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, paddingHorizontal: 2 },
});
