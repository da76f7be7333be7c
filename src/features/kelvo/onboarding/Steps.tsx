import type { KelvoOnBoardingContext, KelvoType } from 'ov-mobile-shared/src/api/records';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { ProgressBar } from 'ov-mobile-shared/src/components/marks/ProgressBar';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { accents, type Color, colors } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { countAnswered, type Look, looksOf, parts } from './parts';

type StepsProps = { types: readonly KelvoType[] | undefined; context: KelvoOnBoardingContext | null };

/** The parts of the programme, one below the other, joined by a line. */
export function Steps({ types, context }: StepsProps) {
  const known = types && context ? context : null;
  const looks = looksOf(types ?? [], known);
  // On a short screen the part in hand is in sight too.
  const isShort = useWindowDimensions().height < 640;
  return (
    <View role="list" style={styles.steps}>
      {parts.map(({ name, text }, place) => {
        const look = looks[place] ?? 'later';
        const next = looks[place + 1];
        return (
          <View
            key={name}
            role="listitem"
            style={[styles.step, next && styles.joined, next && isShort && styles.close]}
          >
            {next && <View style={[styles.line, next === 'done' && styles.doneLine]} />}
            <View style={[styles.circle, circles[look]]}>
              <Text face="manropeExtraBold" size="entryTitle" color={numbers[look]} maxFontSizeMultiplier={1.3}>
                {place + 1}
              </Text>
            </View>
            <View style={styles.words}>
              <Text
                role="heading"
                aria-level={2}
                face="manropeBold"
                size="TextH4"
                color={titles[look]}
                style={styles.title}
              >
                {name}
              </Text>
              {name === known?.typeInProgressName && (
                <Card>
                  <Text size="note">{text}</Text>
                  {name !== 'Plan' && <Progress {...countAnswered(types ?? [], known, known.typeInProgressId)} />}
                </Card>
              )}
            </View>
          </View>
        );
      })}
    </View>
  );
}

const Progress = ({ count, total, percent }: ReturnType<typeof countAnswered>) => (
  <ProgressBar percent={percent} color="mainPink" text={`${count} of ${total} Completed`} hasNumber />
);

const numbers = { done: 'white', current: 'black', later: 'mediumContrast' } satisfies Record<Look, Color>;
const titles = { done: 'successText', current: 'highContrast', later: 'mediumContrast' } satisfies Record<Look, Color>;

const circles = StyleSheet.create({
  done: { backgroundColor: colors.successText },
  current: { backgroundColor: colors.white, boxShadow: `0 2px 12px ${accents.thumbShadow}` },
  later: { backgroundColor: accents.stepLater },
});

const styles = StyleSheet.create({
  steps: { paddingTop: 16 },
  step: { flexDirection: 'row', gap: 16 },
  joined: { paddingBottom: 36 },
  close: { paddingBottom: 12 },
  line: { position: 'absolute', top: 24, bottom: -24, left: 22, width: 4, backgroundColor: accents.stepLine },
  doneLine: { backgroundColor: colors.successText },
  circle: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 24 },
  words: { flex: 1, gap: 8 },
  title: { paddingVertical: 10 },
});
