/*
 * Shows one film or picture large and, below it, a sideways row of thumbnails to choose from. The
 * chosen place in the list is the only state; whether an address plays as a film or shows as a
 * picture is read from the address itself. The parent stops a film by raising stops, which
 * replaces the player with a new one.
 */
import { SideScroll } from 'ov-mobile-shared/src/components/cards/SideScroll';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { PlatformImage } from 'ov-mobile-shared/src/components/pictures/PlatformImage';
import { FilmPlayer } from 'ov-mobile-shared/src/components/player/FilmPlayer';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { fullSize, getAvatar } from 'ov-mobile-shared/src/services/avatars';
import { accents, colors } from 'ov-mobile-shared/src/styles/colors';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface MediaProps {
  /** Pictures and films. Without a list there is nothing to choose from. */
  addresses?: readonly string[] | null;
  /** Stands for a film that does not play, and where there is nothing else. */
  picture?: string | null;
  name: string;
  /** Counts how often a film had to stop: each time its poster shows again. */
  stops: number;
}

/**
 * Looks for 'mp4' anywhere in the address, not just at the end, so 'a.mp4?x=1' counts as a film
 * too. The match is case-sensitive.
 */
const isFilm = (address: string) => address.includes('mp4');
/**
 * Films and pictures take the same way to a full address. The player needs the bare uri, while
 * images and the poster take the whole object.
 */
const addressOf = (picture?: string | null) => ({ uri: getAvatar({ profilePicture: fullSize(picture) }) });

/** How a matchmaker introduces themselves: one film or picture large, and all of them to choose. */
export function Media({ addresses, picture, name, stops }: MediaProps) {
  // Remembers a place, not an address: if the list changes, the same place shows whatever now
  // stands there.
  const [index, setIndex] = useState(0);
  // Undefined when there is no list, when it is empty, or when it has become shorter than the
  // chosen place. The large view then falls back to picture. With two addresses and index 1 the
  // second is shown; if the list shrinks to one, picture takes over.
  const shown = addresses?.[index];
  // Serves twice: as the player's poster and as the thumbnail of each film, which has no still
  // image of its own here.
  const poster = addressOf(picture);
  return (
    <View style={styles.media}>
      {shown && isFilm(shown) ? (
        <FilmPlayer
          key={`${stops} ${shown}`}
          uri={addressOf(shown).uri}
          label={`${name}’s film`}
          poster={poster}
          fit="cover"
          hasFullScreen={false}
          isRound
          style={styles.shown}
        />
      ) : (
        <PlatformImage source={addressOf(shown ?? picture)} label={name} style={styles.shown} />
      )}
      {addresses && (
        <SideScroll>
          {addresses.map((address, place) => (
            <Press
              key={address}
              aria-label={`${isFilm(address) ? 'Film' : 'Picture'} ${place + 1} of ${addresses.length}`}
              isOn={place === index}
              onPress={() => setIndex(place)}
              style={styles.small}
            >
              <PlatformImage source={isFilm(address) ? poster : addressOf(address)} style={styles.picture} />
              {isFilm(address) && (
                <View style={styles.play}>
                  <Icon name="play" size={16} color="white" />
                </View>
              )}
              {place === index && <View style={styles.frame} />}
            </Press>
          ))}
        </SideScroll>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  media: { gap: 12 },
  shown: { width: '100%', height: 240, aspectRatio: undefined, borderRadius: 12 },
  small: {
    width: 88,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  frame: { ...StyleSheet.absoluteFill, borderWidth: 4, borderRadius: 8, borderColor: colors.mainBlue },
  play: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: accents.playOverPicture,
  },
});
