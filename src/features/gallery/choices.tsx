import { Pair } from 'ov-mobile-shared/src/components/buttons/Pair';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Fold } from 'ov-mobile-shared/src/components/cards/Fold';
import { SideScroll } from 'ov-mobile-shared/src/components/cards/SideScroll';
import { SquareCard, Squares } from 'ov-mobile-shared/src/components/cards/SquareCard';
import { CheckMark } from 'ov-mobile-shared/src/components/choices/CheckMark';
import { Choice } from 'ov-mobile-shared/src/components/choices/Choice';
import { Pick } from 'ov-mobile-shared/src/components/choices/Pick';
import { PressChip } from 'ov-mobile-shared/src/components/marks/PressChip';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { ChoiceList } from 'ov-mobile-shared/src/components/rows/ChoiceList';
import { ControlRow } from 'ov-mobile-shared/src/components/rows/ControlRow';
import { Entry } from 'ov-mobile-shared/src/components/rows/Entry';
import { Lines } from 'ov-mobile-shared/src/components/rows/Lines';
import { useState } from 'react';
import { View } from 'react-native';
import { Sample } from './parts';

/** Answers that one can press, as many as one likes. */
function useChosen(...first: string[]) {
  const [chosen, setChosen] = useState(first);
  return {
    chosen,
    setChosen,
    has: (one: string) => chosen.includes(one),
    only: (one: string) => () => setChosen([one]),
    toggle: (one: string) => () =>
      setChosen(chosen.includes(one) ? chosen.filter((other) => other !== one) : [...chosen, one]),
  };
}

const gap = { gap: 8 };

export function ChoicesPage() {
  const night = useChosen('In pieces');
  const help = useChosen('A walk');
  const amount = useChosen('$10');
  const way = useChosen('Saved card');
  const open = useChosen('Feeling like myself', 'Move');
  const goal = useChosen('Sleep well most nights');
  const settings = useChosen('Enable reminders', 'Sleep');
  const activity = useChosen('Walking');
  const service = useChosen('Full evaluation');
  return (
    <>
      <Sample name="Choice: one, several, in a Pair">
        <View role="radiogroup" aria-label="Your night" style={gap}>
          {['Like a stone', 'In pieces'].map((text) => (
            <Choice key={text} text={text} isChosen={night.has(text)} onPress={night.only(text)} />
          ))}
        </View>
        {['A walk', 'Music, a bath, or anything else that is warm and takes its time'].map((text) => (
          <Choice key={text} several text={text} isChosen={help.has(text)} onPress={help.toggle(text)} />
        ))}
        <View role="radiogroup" aria-label="Slept well">
          <Pair>
            <Choice center text="Yes" isChosen={night.has('Yes')} onPress={night.only('Yes')} />
            <Choice center text="No" isChosen={night.has('No')} onPress={night.only('No')} />
          </Pair>
        </View>
      </Sample>
      <Sample name="ChoiceList: the last one stands alone">
        <View>
          <ChoiceList
            choices={[{ title: 'Anxiety' }, { title: 'Sleep' }, { title: 'None of these', exclusive: true }]}
            selected={help.chosen}
            onChange={help.setChosen}
          />
        </View>
      </Sample>
      <Sample name="Pick: amounts, ways to pay">
        <SideScroll>
          {['$2', '$5', '$10', '$20', '$50'].map((title) => (
            <Pick
              key={title}
              title={title}
              text={title === '$10' ? 'Popular' : undefined}
              isChosen={amount.has(title)}
              onPress={amount.only(title)}
            />
          ))}
        </SideScroll>
        <SideScroll>
          <Pick wide text="My wallet" title="$120.5" isChosen={way.has('My wallet')} onPress={way.only('My wallet')} />
          <Pick
            wide
            text="Saved card"
            title="4242"
            sign={<Picture name="card-visa" size={[30, 20]} />}
            isChosen={way.has('Saved card')}
            onPress={way.only('Saved card')}
          />
        </SideScroll>
      </Sample>
      <Sample name="Fold: with choices, with chips, closed">
        <Fold
          title="Feeling like myself"
          picture="quibly-head"
          isOpen={open.has('Feeling like myself')}
          onPress={open.toggle('Feeling like myself')}
        >
          {['Sleep well most nights', 'Feel calm more often'].map((text) => (
            <Choice key={text} text={text} isChosen={goal.has(text)} onPress={goal.only(text)} />
          ))}
        </Fold>
        <Fold padded title="Move" isOpen={open.has('Move')} onPress={open.toggle('Move')}>
          <View style={{ flexDirection: 'row', gap: 8 }}>
            {['Walking', 'Stretching'].map((text) => (
              <PressChip key={text} text={text} isChosen={activity.has(text)} onPress={activity.toggle(text)} />
            ))}
          </View>
        </Fold>
        <Fold title="Rest" isOpen={open.has('Rest')} onPress={open.toggle('Rest')} />
      </Sample>
      <Sample name="Squares of SquareCard">
        <Squares>
          <SquareCard
            picture="onBoarding-2"
            title="Walking"
            text="4 check-ins"
            isChosen={activity.has('Walking')}
            onPress={activity.only('Walking')}
          />
          <SquareCard
            picture="therapy"
            planned="Scheduled"
            title="Reading before the lights go out"
            text="No check-ins"
            isChosen={activity.has('Reading')}
            onPress={activity.only('Reading')}
          />
          <SquareCard
            picture="coaching"
            title="Stretching"
            isChosen={activity.has('Stretching')}
            onPress={activity.only('Stretching')}
          />
        </Squares>
      </Sample>
      <Sample name="Card, to choose">
        {['Full evaluation', 'Pay cash'].map((title, place) => (
          <Card key={title} isChosen={service.has(title)} tone={place ? 'pink' : 'blue'} onPress={service.only(title)}>
            <Entry
              title={title}
              text="1 hour 30 min session"
              end={<CheckMark round isOn={service.has(title)} tone={place ? 'pink' : 'blue'} />}
            />
          </Card>
        ))}
      </Sample>
      <Sample name="ControlRow in Lines, flat in a sheet">
        <Lines>
          {['Enable reminders', 'Text messages'].map((title) => (
            <ControlRow
              key={title}
              kind="switch"
              title={title}
              isOn={settings.has(title)}
              onPress={settings.toggle(title)}
            />
          ))}
        </Lines>
        <View>
          {['Sleep', 'Mood'].map((title) => (
            <ControlRow
              key={title}
              flat
              kind="checkbox"
              title={title}
              isOn={settings.has(title)}
              onPress={settings.toggle(title)}
            />
          ))}
        </View>
      </Sample>
    </>
  );
}
