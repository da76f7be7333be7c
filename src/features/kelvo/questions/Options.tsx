/*
 * Draws the options of a question in the layout that its display type names. Grouped types go to
 * Groups with the question's own groups, while the others draw the options that the course offers
 * at this point of the run. Chosen marks are read from the run's answers, and each press goes to
 * asking.onAnswer with the option's name.
 */
import type { KelvoQuestion, KelvoValueOption } from 'ov-mobile-shared/src/api/records';
import { Pair } from 'ov-mobile-shared/src/components/buttons/Pair';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Folded } from 'ov-mobile-shared/src/components/cards/Fold';
import { Squares } from 'ov-mobile-shared/src/components/cards/SquareCard';
import { Choice } from 'ov-mobile-shared/src/components/choices/Choice';
import { View } from 'react-native';
import { answersTo } from '../engine/answers';
import { offered } from '../engine/course';
import { type Activity, ActivityTile, checkInsText, findActivity } from '../parts/ActivityTile';
import { type Asking, isSeveral } from './asking';
import { Groups } from './Groups';

type Props = { asking: Asking; question: KelvoQuestion };

/** The options of a question, as it wants them drawn. */
export function Options({ asking, question }: Props) {
  const { displayType, valuesGroups } = question.kelvoMetaData;
  const several = isSeveral(question);
  // Groups are drawn straight from the question's data and don't pass through offered, which
  // serves the flat lists below.
  if (displayType === 'GROUPED_LIST' || displayType === 'GROUPED_CHIPS')
    return (
      <Groups
        groups={valuesGroups ?? []}
        chosen={answersTo(asking.run.answers, question)}
        onPress={(name) => asking.onAnswer(question, name)}
        several={several}
        isOfChips={displayType === 'GROUPED_CHIPS'}
      />
    );

  const options = offered(asking.course, asking.run, question);
  // Without options there is no empty card or group with a label left on the page.
  if (!options.length) return null;
  // Shared by three of the layouts below. The picture tiles draw their own from the same options,
  // as they need the activity behind each name.
  const choices = options.map(({ name }) => (
    <Choice
      key={name}
      text={name}
      several={several}
      center={displayType === 'TILED_BUTTON_LIST'}
      isChosen={answersTo(asking.run.answers, question).includes(name)}
      onPress={() => asking.onAnswer(question, name)}
    />
  ));
  // Tells screen readers whether one or several options can be chosen, under the question's name.
  // It goes on the view directly around the options in each layout.
  const group = { role: several ? 'group' : 'radiogroup', 'aria-label': question.name } as const;
  switch (displayType) {
    case 'CHECK_LIST':
      return (
        <Card flush>
          <Folded value={true}>
            <View {...group}>{choices}</View>
          </Folded>
        </Card>
      );
    case 'BUTTON_LIST':
      return (
        <View {...group} style={{ gap: 12 }}>
          {choices}
        </View>
      );
    case 'TILED_BUTTON_LIST':
      return (
        <View {...group}>
          <Pair>{choices}</Pair>
        </View>
      );
    case 'TILED_IMAGE_BUTTON_LIST':
      return (
        <View {...group}>
          <Squares>
            {options.map((option) => (
              <Tile key={option.name} asking={asking} question={question} option={option} />
            ))}
          </Squares>
        </View>
      );
    // A display type without a layout here draws nothing, rather than options in a form that it
    // didn't ask for.
    default:
      return null;
  }
}

/** An activity. One that is done with here already can't be chosen again, only be given up. */
function Tile({ asking, question, option }: Props & { option: KelvoValueOption }) {
  const activity = findActivity(asking.activities, option.name);
  const isChosen = answersTo(asking.run.answers, question).includes(option.name);
  return (
    <ActivityTile
      activity={option}
      text={checkInsText(activity)}
      isScheduled={!!activity?.schedule}
      isChosen={isChosen}
      disabled={!isChosen && isDone(question, activity)}
      onPress={() => asking.onAnswer(question, option.name)}
    />
  );
}

/**
 * What counts as done depends on what the question's popups offer. If one offers
 * SCHEDULE_ACTIVITY, an activity with a schedule is done; if one offers CHECK_IN_ACTIVITY, a
 * single check-in is enough. With both on offer either will do, and with neither no activity is
 * done.
 */
function isDone({ kelvoMetaData }: KelvoQuestion, activity: Activity | undefined) {
  const offers = (action: string) =>
    !!kelvoMetaData.popups?.some(({ promptOptions }) => promptOptions.some((button) => button.action === action));
  if (offers('SCHEDULE_ACTIVITY') && activity?.schedule) return true;
  return offers('CHECK_IN_ACTIVITY') && !!activity?.checkIns?.length;
}
