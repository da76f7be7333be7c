import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ConnectionType } from '../../api/records';
import { CHATBOT_DEFAULT_AVATAR, DEFAULT_AVATAR_COLOR } from '../../constants/pictures';
import { getAvatar, initialOf } from '../../services/avatars';
import { accents, type Color, colorOf, colors } from '../../styles/colors';
import { says } from '../marks/says';
import { PlatformImage } from '../pictures/PlatformImage';
import { Text } from '../text/Text';

export type AvatarProps = {
  user: { name?: string | null; profilePicture?: string | null; type?: ConnectionType; colorCode?: string | null };
  size: number;
  /** Behind the initial, for somebody without a colour of their own. */
  color?: string;
  /** Shows a dot that says whether they are there. */
  isOnline?: boolean;
  /** A ring around the picture. */
  ring?: Color;
};

/** Chatbots and staff have a picture in any case. */
function addressOf({ type, profilePicture }: AvatarProps['user']) {
  if (type === 'CHAT_BOT' && !profilePicture) return CHATBOT_DEFAULT_AVATAR;
  const address = getAvatar({ type, profilePicture });
  return profilePicture || address === CHATBOT_DEFAULT_AVATAR ? address : undefined;
}

/** Somebody's picture; without one, or when it can't be loaded, their initial on a colour. */
export function Avatar({ user, size, color = DEFAULT_AVATAR_COLOR, isOnline, ring }: AvatarProps) {
  const address = addressOf(user);
  const [failed, setFailed] = useState<string>();
  const round = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View aria-hidden={isOnline === undefined} style={{ width: size, height: size }}>
      {address && address !== failed ? (
        <PlatformImage
          source={{ uri: address }}
          onError={() => setFailed(address)}
          style={[round, styles.picture, ring && { borderWidth: 2, borderColor: colorOf(ring) }]}
        />
      ) : (
        <View style={[round, styles.disc, { backgroundColor: user.colorCode || color }]}>
          <Text
            aria-hidden
            allowFontScaling={false}
            face="manropeBold"
            color="white"
            style={{ fontSize: size * 0.42, lineHeight: size * 0.6, letterSpacing: 0 }}
          >
            {initialOf(user.name ?? '')}
          </Text>
        </View>
      )}
      {isOnline !== undefined && (
        <View
          {...says}
          role="img"
          aria-label={isOnline ? 'Online' : 'Offline'}
          style={[styles.dot, { backgroundColor: isOnline ? accents.online : accents.offline }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { backgroundColor: colors.highContrastBG },
  disc: { alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    width: 16,
    height: 16,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: colors.white,
  },
});
