// What members can choose from in the Kelvo programme.

import type { KelvoValueOption, KelvoValuesGroup } from '../records.ts';
import { makeOption } from './kelvo.ts';

const group = (name: string, picture: string, values: KelvoValueOption[]): KelvoValuesGroup => ({
  name,
  icon: `kelvo/${picture}.png`,
  values,
});
const reward = (name: string, subText: string) => makeOption(name, { subText });

export const rewardGroups: KelvoValuesGroup[] = [
  group('Feeling like myself', 'sunrise', [
    reward('Sleep well most nights', 'Wake up rested and ready'),
    reward('Have energy for my day', 'With some left for the evening'),
    reward('Feel calm more often', 'At home, at work and in between'),
    reward('Enjoy the small things again', 'A song, a meal, a good laugh'),
  ]),
  group('People I care about', 'friends', [
    reward('Be present with my family', 'Really there, not just in the room'),
    reward('Feel closer to my partner', 'More time, more talking'),
    reward('Make a good friend', 'Somebody to share the week with'),
    reward('Let others help me', 'Asking is a skill too'),
  ]),
  group('Everyday life', 'house', [
    reward('Keep a steady routine', 'Days that hold me up'),
    reward('Feel at ease at work', 'And leave it there in the evening'),
    reward('Worry less about money', 'One clear step at a time'),
    reward('Make my home a restful place', 'With a corner that is mine'),
  ]),
  group('Something just for me', 'compass', [
    reward('Take the trip I dream of', 'Near or far'),
    reward('Play music again', 'For nobody but me'),
    reward('Finish what I started learning', 'A course, a craft, a language'),
    reward('Spend more time outdoors', 'In every kind of weather'),
  ]),
];

const values = (colorCode: string, texts: [name: string, exampleText: string, placeholder: string][]) =>
  texts.map(([name, exampleText, placeholder]) => makeOption(name, { exampleText, placeholder, colorCode }));

export const valueGroups: KelvoValuesGroup[] = [
  group(
    'Connection',
    'friends',
    // The usual colour.
    values('', [
      ['Family', 'I make time for my family, even when the week is full.', 'What does family ask of you?'],
      ['Friendship', 'I am a friend who calls back.', 'What kind of friend would you like to be?'],
      ['Love', 'I say it out loud, and I show it in small ways.', 'How do people notice that you love them?'],
      ['Kindness', 'I speak to myself as I speak to others.', 'Who could use your kindness today?'],
      ['Belonging', 'I look for places where I can come as I am.', 'Where do you feel at home?'],
    ]),
  ),
  group(
    'Growth',
    'sprout',
    values('#B8025F', [
      ['Curiosity', 'I ask one more question before I make up my mind.', 'What would you like to understand?'],
      ['Learning', 'I let myself be a beginner.', 'What are you learning at the moment?'],
      ['Courage', 'I do the next right thing, nervous or not.', 'What would a brave small step be?'],
      ['Creativity', 'I make something every week, and it need not be good.', 'What do you like to make?'],
      ['Patience', 'I give things, and myself, the time they take.', 'Where would more patience help?'],
    ]),
  ),
  group(
    'Wellbeing',
    'tree',
    values('#146C29', [
      ['Health', 'I look after my body, because it carries me.', 'What would your body thank you for?'],
      ['Balance', 'I leave room between the things I have to do.', 'What needs a little more room?'],
      ['Rest', 'I rest before I am worn out.', 'How do you rest best?'],
      ['Nature', 'I go outside every day, if only around the block.', 'Where do you like to be outdoors?'],
      ['Humor', 'I look for what is funny, on slow days most of all.', 'Who or what makes you laugh?'],
    ]),
  ),
  group(
    'Purpose',
    'compass',
    values('#414E58', [
      ['Honesty', 'I say how I am when somebody asks.', 'Where would you like to be more open?'],
      ['Fairness', 'I share the work, and I share the credit.', 'What does fair look like to you?'],
      ['Faith', 'I keep a quiet moment each day for what I believe in.', 'What do you trust in?'],
      ['Independence', 'I make my own choices and stand by them.', 'What would you like to decide for yourself?'],
      ['Generosity', 'I give time when I have more of it than money.', 'What do you like to give?'],
    ]),
  ),
];

const activity = (name: string, subText: string, picture?: string) =>
  makeOption(name, { subText, icon: picture ? `kelvo/${picture}.png` : '' });

export const activityGroups: KelvoValuesGroup[] = [
  group('Move', 'footsteps', [
    activity('Walking', 'Ten minutes count', 'walking'),
    activity('Stretching', 'Neck, shoulders, back', 'stretching'),
    activity('Cycling', 'Once around the park', 'cycling'),
    activity('Swimming', 'Or just floating', 'wave'),
  ]),
  group('Rest', 'moon', [
    activity('Slow breathing', 'In for four, out for six', 'breathing'),
    activity('Reading', 'A few pages before bed', 'reading'),
    activity('An early night', 'Lights out a little sooner', 'bed'),
    activity('Time without my phone', 'Half an hour is plenty', 'window'),
  ]),
  group('Connect', 'friends', [
    activity('Calling a friend', 'No reason needed', 'calling'),
    activity('Cooking for somebody', 'Or with somebody', 'cooking'),
    activity('Playing a game', 'Cards, a board or a ball', 'game'),
    activity('Helping a neighbor', 'Small favors count', 'helping'),
  ]),
  group('Create', 'palette', [
    activity('Journaling', 'Three lines about today', 'journal'),
    activity('Playing music', 'Or singing along', 'music'),
    activity('Drawing', 'Whatever is in front of you', 'drawing'),
    activity('Gardening', 'A window sill will do', 'gardening'),
  ]),
];

/** The option of that name; answers are told apart by nothing else. */
export function optionNamed(groups: KelvoValuesGroup[], name: string): KelvoValueOption {
  const found = groups.flatMap((entry) => entry.values).find((entry) => entry.name === name);
  if (!found) throw new Error(`No option is called ${name}`);
  return { ...found };
}
