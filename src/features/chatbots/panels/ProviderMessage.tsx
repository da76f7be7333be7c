import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { CountdownRing } from 'ov-mobile-shared/src/components/marks/CountdownRing';
import { ProgressRing } from 'ov-mobile-shared/src/components/marks/ProgressRing';
import { useScreenReader } from 'ov-mobile-shared/src/components/motion/useScreenReader';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { unframed } from 'ov-mobile-shared/src/components/sheet/Overlay';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { readingTime } from '../readingTime';
import { FullPage, type PanelProps } from './panel';
import { Speaker } from './QuestionWords';
import { useFirstRead } from './useFirstRead';

const RING = { size: 80, trackColor: 'highContrastBG', label: 'Time to read' } as const;

/** Something to read. The chatbot goes on by itself when there was time for it. */
export function ProviderMessage({ message, fetchNext, minimizePopup, isAwaited }: PanelProps) {
  const text = typeof message.text === 'string' ? message.text : '';
  // A voice reads slower than eyes, and begins later.
  const speaks = useScreenReader();
  const [held, setHeld] = useState<boolean>();
  const isHeld = held ?? speaks;
  const [isOver, setOver] = useState(false);
  const titleRef = useFirstRead();
  const goOn = () => {
    setOver(true);
    fetchNext();
  };
  return (
    <FullPage
      onBack={minimizePopup}
      footer={
        <View style={styles.footer}>
          <View style={styles.ring}>
            {isOver ? (
              <ProgressRing {...RING} percent={0}>
                {isAwaited && <ActivityIndicator color={colors.mainBlue} />}
              </ProgressRing>
            ) : (
              <>
                <CountdownRing {...RING} length={readingTime(text)} isRunning={!isHeld} onEnd={goOn} />
                {/* Beside it: inside of a ring nobody finds a button. */}
                <Press
                  testId={isHeld ? 'Play-Timer' : 'Pause-Timer'}
                  aria-label={isHeld ? 'Play' : 'Pause'}
                  onPress={() => setHeld(!isHeld)}
                  style={styles.hold}
                >
                  <Icon name={isHeld ? 'play' : 'pause'} size={30} color="primaryIcon" />
                </Press>
              </>
            )}
          </View>
          <TextLink text="Skip to next" onPress={goOn} />
        </View>
      }
      style={styles.page}
    >
      <Speaker isTalking />
      <Text ref={titleRef} tabIndex={-1} size="bodyTextM" style={unframed}>
        {text}
      </Text>
    </FullPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20 },
  footer: { alignItems: 'center', gap: 20 },
  ring: { width: RING.size, height: RING.size },
  hold: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
