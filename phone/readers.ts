// What TalkBack and VoiceOver are given to speak of. Nobody hears them here: README.md lists what to listen for.
import type { RouteName } from '../src/services/Screens.ts';
import { find, isCalled, open, visible, write } from './hand.ts';
import { drawn, type ViewNode, within } from './native/tree.ts';

interface Case {
  what: string;
  screen: RouteName;
  name: string | RegExp;
  typed?: string;
  /** Properties of the view, on both phones and on one of them. */
  both?: object;
  android?: object;
  ios?: object;
}

const adjustable = {
  accessibilityRole: 'adjustable',
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
};

const cases: Case[] = [
  {
    what: 'a field that is filled in',
    screen: 'LiveChatWindow',
    name: 'Message Maya Okafor',
    typed: 'Good morning',
    android: { accessibilityLabelledBy: 'Message Maya Okafor' },
    ios: { accessibilityLabel: 'Message Maya Okafor' },
  },
  { what: 'the title of a chat', screen: 'LiveChatWindow', name: 'Maya Okafor', both: { role: 'heading' } },
  { what: 'a slider', screen: 'KelvoCheckInActivityScreen', name: /^How much pleasure/, both: adjustable },
  { what: 'a wheel', screen: 'KelvoScheduleActivityScreen', name: 'Hour', both: adjustable, android: { stops: 1 } },
  { what: "a person's card", screen: 'chatContactList', name: /^Maya Okafor/, android: { role: 'button', stops: 1 } },
  {
    what: 'one of several lists',
    screen: 'AppointmentsScreen',
    name: 'Pending',
    both: { role: 'tab' },
    ios: { accessibilityValue: { text: 'tab, 1 of 3' } },
  },
];

/** The properties, the words of the view that names it, and how often TalkBack stops there. VoiceOver looks no further in. */
function given(node: ViewNode): Record<string, unknown> {
  const { accessibilityLabelledBy: id } = node.props;
  const named = [...within(drawn())].find(({ props }) => id !== undefined && props.nativeID === id);
  return {
    ...node.props,
    accessibilityLabelledBy: named?.props.accessibilityLabel,
    stops: [...visible([node])].filter(({ props }) => props.accessible).length,
  };
}

/** Fails with all that a screen reader would get wrong. */
export async function listen(platform: 'android' | 'ios') {
  const wrong: string[] = [];
  for (const { what, screen, name, typed, both, ...own } of cases) {
    await open(screen);
    if (typed) await write(name, typed);
    const wanted = Object.entries({ ...both, ...own[platform] });
    const faults = (view: ViewNode) => {
      const all = given(view);
      return wanted.filter(([property, value]) => JSON.stringify(all[property]) !== JSON.stringify(value));
    };
    const isNamed = (node: ViewNode) => isCalled(node, name);
    await find(what, isNamed);
    const views = [...visible()].filter(isNamed);
    if (views.every((view) => faults(view).length > 0))
      wrong.push(`${what} has no ${JSON.stringify(views.map((view) => Object.fromEntries(faults(view))))}`);
  }
  if (wrong.length > 0) throw new Error(wrong.join('\n'));
}
