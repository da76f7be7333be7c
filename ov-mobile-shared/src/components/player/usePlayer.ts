import { NavigationContext } from '@react-navigation/native';
import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer } from 'expo-video';
import { useContext, useEffect } from 'react';
import { AlertUtil } from '../../services/AlertUtil';

/** Of all films and sounds only this one may play. */
let current: VideoPlayer | undefined;

/**
 * A player for a film or a sound. It stops when its screen is left, or when another one begins. One that has failed
 * never plays again: a new one has to take its place.
 */
export function usePlayer(uri: string, startsAtOnce: boolean, onFail: () => void) {
  const player = useVideoPlayer(uri, (made) => {
    made.timeUpdateEventInterval = 0.5;
  });
  const { isPlaying } = useEvent(player, 'playingChange', { isPlaying: player.playing });
  useEventListener(player, 'playingChange', (now) => {
    if (!now.isPlaying || current === player) return;
    current?.pause();
    current = player;
  });
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status !== 'error') return;
    // Nobody has to know of a sound that they never wanted to hear.
    if (startsAtOnce || player.currentTime > 0) AlertUtil.showErrorMessage('This can’t be played right now');
    onFail();
  });

  useEffect(() => {
    if (startsAtOnce) player.play(); // in a browser it can't before its view is there
  }, [player, startsAtOnce]);
  const navigation = useContext(NavigationContext);
  useEffect(() => navigation?.addListener('blur', () => player.pause()), [navigation, player]);
  useEffect(
    () => () => {
      if (current === player) current = undefined; // it is gone now, and any call to it would throw
    },
    [player],
  );
  return { player, isPlaying };
}
