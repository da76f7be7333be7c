import { ProgressRing } from 'ov-mobile-shared/src/components/marks/ProgressRing';
import { FilmPlayer } from 'ov-mobile-shared/src/components/player/FilmPlayer';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { connectKelvo } from '../../../store/kelvo/connector';

/** Each of the five parts. */
const PART = 20;

const useProgress = connectKelvo(({ kelvo: { kelvoOnBoardingContext: context } }) => ({
  percent:
    context?.onBoardingStatus === 'IN_PROGRESS'
      ? PART * context.kelvoTypesContexts.filter(({ typeStatus }) => typeStatus === 'COMPLETED').length
      : undefined,
}));

/** What the programme is. For those on their way it stands in a ring that shows how far they are. */
export function HomeFilm({ video, poster }: { video: string; poster?: string }) {
  const { percent } = useProgress();
  const [isPlaying, setIsPlaying] = useState(false);
  const isInRing = percent !== undefined && !isPlaying;
  return (
    <View style={isInRing && styles.ring}>
      {isInRing && (
        <View style={styles.behind}>
          <ProgressRing
            percent={percent}
            size={160}
            width={8}
            color="mainPink"
            trackColor="highContrastBG"
            label="Your way to a plan"
          />
        </View>
      )}
      <FilmPlayer
        uri={video}
        label="the film about Kelvo"
        poster={poster ? { uri: poster } : undefined}
        fit="cover"
        hasFullScreen={false}
        isRound={isInRing}
        onStart={() => setIsPlaying(true)}
        onEnd={() => setIsPlaying(false)}
        style={isInRing && styles.round}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: 160, height: 160, alignItems: 'center', justifyContent: 'center', alignSelf: 'center' },
  behind: { position: 'absolute' },
  round: { width: 130, aspectRatio: 1, borderRadius: 65 },
});
