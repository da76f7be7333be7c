/*
 * Draws a whole question from top to bottom: its words, the area for the answer, the fields inside
 * it and its buttons. The display type decides how it is answered, and the render type whether it
 * stands on a screen, in a sheet or within another question. Fields are questions themselves and
 * are drawn by the same component, one level down. Nothing is kept here: answers are read from the
 * run and changes go back through asking.
 */
import type { KelvoQuestion } from 'ov-mobile-shared/src/api/records';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { RatingScale } from 'ov-mobile-shared/src/components/fields/RatingScale';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { ControlRow } from 'ov-mobile-shared/src/components/rows/ControlRow';
import { Points } from 'ov-mobile-shared/src/components/rows/Points';
import { AppContentLoader } from 'ov-mobile-shared/src/components/skeletons/AppContentLoader';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet, View } from 'react-native';
import { answersTo, optionsOf } from '../engine/answers';
import { belowOf } from '../engine/course';
import { ActionButton } from './ActionButton';
import type { Asking } from './asking';
import { Options } from './Options';
import { TextAnswer } from './TextAnswer';

type QuestionProps = {
  asking: Asking;
  question: KelvoQuestion;
  /** The title stands somewhere else: on the question's picture. */
  isTitled?: boolean;
  /** Under the title: the member's reward, where the question is about it. */
  reward?: string;
  /** Its buttons stand somewhere else: at the bottom of a sheet. */
  isBare?: boolean;
  /** Among the fields of a question. */
  place?: number;
};

/** A question with all that it takes to answer it. */
export function Question(props: QuestionProps) {
  // A question that isn't a field takes its place from the run. Only a text answer makes use of
  // it.
  const { asking, question, isTitled = false, reward, isBare = false, place = asking.run.index } = props;
  const { children, displayType, renderType } = question.kelvoMetaData;
  /** A scale that has a page for itself stands in its middle. */
  const isAlone = displayType === 'RATING_SCALE' && renderType === 'SCREEN';
  // Children of another render type are left out here. The place counts all children, so an inline
  // field that follows a dialog gets 1, not 0. Fields draw their own buttons too, since isBare
  // isn't passed on.
  const fields = (children ?? []).flatMap((field, index) =>
    field.kelvoMetaData.renderType === 'INLINE' ? (
      <Question key={field.id} asking={asking} question={field} place={index} />
    ) : (
      []
    ),
  );
  // The outer view and the one around the answer both have to grow: without the first, the second
  // would have no spare height to centre the scale in.
  return (
    <View style={[styles.question, isAlone && styles.grown]}>
      <Words asking={asking} question={question} isTitled={isTitled} reward={reward} />
      <View style={isAlone && styles.middle}>
        <AnswerArea asking={asking} question={question} place={place} />
      </View>
      {fields}
      {!isBare && <ButtonsBelow asking={asking} question={question} />}
    </View>
  );
}

/**
 * Stands apart from Question so that the same buttons can be put elsewhere when a question is
 * drawn bare.
 */
export const ButtonsBelow = ({ asking, question }: Pick<QuestionProps, 'asking' | 'question'>) =>
  belowOf(question).map((button) => (
    <ActionButton key={button.name} asking={asking} question={question} button={button} />
  ));

/** What is asked. A field of another question says nothing of its own. */
function Words({ asking, question, isTitled, reward }: Omit<QuestionProps, 'place' | 'isBare'>) {
  const { name, kelvoMetaData } = question;
  const { renderType, description } = kelvoMetaData;
  if (renderType === 'INLINE') return null;
  const isInSheet = renderType === 'DIALOG';
  // The description only decides that there is a list. The texts themselves come from
  // asking.statements, which may arrive later.
  const hasList = description.type === 'NUMERIC_LIST' && description.values.length > 0;
  // Where the title stands elsewhere, the reward, subtitle and list are still drawn here.
  const hasTitle = !isTitled && (isInSheet || renderType === 'SCREEN');
  // An empty block would still take up its bottom margin and push the answer down.
  if (!hasTitle && !reward && !description.subtitle && !hasList) return null;
  return (
    <View style={styles.words}>
      {hasTitle && (
        <Text role="heading" face="serifProBold" size={isInSheet ? 'TextH4' : 'TextH3'} center={isInSheet}>
          {name}
        </Text>
      )}
      {reward && (
        <View style={[styles.reward, isInSheet && { justifyContent: 'center' }]}>
          <Icon name="gift" size={18} color="secondaryIcon" />
          <Text face="manropeBold" color="secondaryText" style={styles.rewardName}>
            {reward}
          </Text>
        </View>
      )}
      {!!description.subtitle && (
        <Text size={isInSheet ? 'note' : 'lead'} color="mediumContrast" center={isInSheet}>
          {description.subtitle}
        </Text>
      )}
      {hasList && (
        <View style={styles.list}>
          <Statements texts={asking.statements} isInSheet={isInSheet} />
        </View>
      )}
    </View>
  );
}

/**
 * Undefined texts are still on their way and show a skeleton, while an empty list has come with
 * nothing in it and shows nothing.
 */
function Statements({ texts, isInSheet }: { texts: readonly string[] | undefined; isInSheet: boolean }) {
  if (!texts) return <AppContentLoader type="i-statements" numItems={5} />;
  if (!texts.length) return null;
  return (
    <Card look={isInSheet ? 'quiet' : 'plain'}>
      <Points points={texts} />
    </Card>
  );
}

/**
 * Picks the control for the display type. Text, switch and rating are handled here, and whatever
 * else there is goes to Options.
 */
function AnswerArea({ asking, question, place }: Required<Pick<QuestionProps, 'asking' | 'question' | 'place'>>) {
  const { displayType, renderType, minSelection, maxSelection, valuesGroups } = question.kelvoMetaData;
  // A switch and a scale have a single value, so the first answer is enough. It is undefined as
  // long as there is none.
  const [answer] = answersTo(asking.run.answers, question);
  if (displayType === 'INPUT_FIELD') return <TextAnswer asking={asking} question={question} place={place} />;
  // An unanswered switch shows as off, and its first press answers true. The next one answers
  // false, which is an answer too and not the same as none. The label is the first option's name
  // or, without options, the question's.
  if (displayType === 'SWITCH')
    return (
      <Card flush>
        <ControlRow
          kind="switch"
          title={optionsOf(question)[0]?.name ?? question.name}
          isOn={answer === true}
          onPress={() => asking.onAnswer(question, answer !== true)}
        />
      </Card>
    );
  // Null limits and labels become undefined, and a missing maximum becomes 10. The answer is made
  // a number, so "7" marks 7, but a missing one stays undefined: Number(undefined) would give NaN.
  if (displayType === 'RATING_SCALE')
    return (
      <RatingScale
        label={question.name}
        min={minSelection ?? undefined}
        max={maxSelection ?? 10}
        value={answer === undefined ? undefined : Number(answer)}
        lowLabel={valuesGroups?.[0]?.lowLabel ?? undefined}
        highLabel={valuesGroups?.[0]?.highLabel ?? undefined}
        size={renderType === 'SCREEN' ? 80 : 56}
        onChange={(value) => asking.onAnswer(question, value)}
      />
    );
  return <Options asking={asking} question={question} />;
}

const styles = StyleSheet.create({
  question: { gap: 12 },
  grown: { flexGrow: 1 },
  middle: { flexGrow: 1, justifyContent: 'center' },
  words: { gap: 8, marginBottom: 12 },
  reward: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rewardName: { flexShrink: 1 },
  list: { marginTop: 16 },
});
