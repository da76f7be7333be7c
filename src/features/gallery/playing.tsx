import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Countdown } from 'ov-mobile-shared/src/components/marks/Countdown';
import { CountdownRing } from 'ov-mobile-shared/src/components/marks/CountdownRing';
import { FilmPlayer } from 'ov-mobile-shared/src/components/player/FilmPlayer';
import { SoundPlayer } from 'ov-mobile-shared/src/components/player/SoundPlayer';
import { useState } from 'react';
import { Sample } from './parts';

const round = { width: 130, aspectRatio: 1, borderRadius: 65 };

export function PlayingPage() {
  const [until] = useState(() => Date.now() + 10_000);
  const [runs, setRuns] = useState(true);
  return (
    <>
      <Sample name="FilmPlayer">
        <FilmPlayer
          label="Quibly says hello"
          uri="/media/hello.mp4"
          poster={{ uri: '/media/posters/kelvo-home.png' }}
        />
        <FilmPlayer isInText label="A film in a text" uri="/media/kelvo-values.mp4" />
        <FilmPlayer isRound label="A film in a circle" uri="/media/kelvo-values.mp4" style={round} />
      </Sample>
      <Sample name="SoundPlayer">
        <SoundPlayer label="Listen to the article" uri="/media/breathe.mp3" onPrevious={() => {}} onNext={() => {}} />
      </Sample>
      <Sample name="Countdown">
        <Countdown
          until={until}
          text={(seconds) => (seconds < 0 ? 'Your session time has been started' : `Session starts in ${seconds}`)}
        />
      </Sample>
      <Sample name="CountdownRing">
        <CountdownRing label="Time to read" length={10_000} isRunning={runs} size={80} width={8} />
        <PrimaryButton text={runs ? 'Hold' : 'Go on'} onPress={() => setRuns(!runs)} />
      </Sample>
    </>
  );
}
