// What the chatbots say. Each is known by the id of a member's connection with it.

import { chatbotIds, chatbotNames } from 'ov-mobile-shared/src/api/examples/people.ts';
import type { Chatbot, Id } from 'ov-mobile-shared/src/api/records.ts';
import { aboutChatbots, chatbotPicture } from './about.ts';
import { askAll, askMany, askOne, askText, type Block, offerActivity, rate, read, say } from './blocks.ts';

export interface Script extends Pick<Chatbot, 'id' | 'name' | 'avatar' | 'tags' | 'description' | 'whoCanBenefit'> {
  connectionId: keyof typeof chatbotNames;
  blocks: Block[];
}

/** Plan items name a chatbot by one id and look for it by the other. */
const inPlans: Id[] = [chatbotIds.copingSkills, chatbotIds.sleepCheck, chatbotIds.moodDiary];

const makeScript = (
  connectionId: keyof typeof chatbotNames,
  fields: Partial<Script> & Pick<Script, 'blocks'>,
): Script => ({
  connectionId,
  id: inPlans.includes(connectionId) ? connectionId : connectionId.replace('bot-', 'conversation-'),
  name: chatbotNames[connectionId],
  avatar: chatbotPicture(connectionId) ?? undefined,
  ...aboutChatbots[connectionId],
  ...fields,
});

export const questionnaireTitles: Partial<Record<Id, string>> = {
  'dct-tour': 'A first look',
  'dct-how-have-you-been': 'How have you been?',
};

export const scripts: Record<Id, Script> = {
  [chatbotIds.mascot]: makeScript(chatbotIds.mascot, {
    blocks: [
      say('Hi, I’m Quibly! I’m a chatbot, and I’m very good at listening. I’m glad you’re here.'),
      askOne(
        'What would help you most today?',
        'Someone to talk to',
        'Something to read',
        'Something small to do',
        'I’m just looking around',
      ),
      say(
        'Good to know. Your matchmaker can introduce you to people who fit, the library has short articles for many situations, and your plan collects it all. You can’t do anything wrong here.',
      ),
      askOne('One more thing: may I check in with you again next week?', 'Yes, please', 'Not now'),
    ],
  }),

  [chatbotIds.allQuestions]: makeScript(chatbotIds.allQuestions, {
    blocks: [
      say('Welcome to the grand tour! I’ll show you each way in which we can talk. There is nothing to prepare.'),
      askText('Let’s begin simply: what did you have for breakfast?'),
      askOne('How do you like your mornings?', 'Slow', 'Early', 'Over'),
      askMany('What does you good after a long day?', 'A walk', 'Music', 'Good company', 'Being alone', 'A warm bath'),
      rate('How much energy do you have right now?', 'Running on empty', 'Ready for anything'),
      {
        type: 'multi-dropdown',
        message: 'When would you like a quiet moment for yourself?',
        dropdowns: [
          { label: 'Day', values: ['Choose a day', 'Today', 'Tomorrow', 'At the weekend'] },
          { label: 'Time', values: ['Choose a time', 'Morning', 'Afternoon', 'Evening'] },
        ],
      },
      read('Here is something short to read about slowing down.', 'breathe-out-for-longer'),
      {
        type: 'provider-prompt',
        message: 'There are people behind all this. Would you like to meet some of them?',
        popupText: 'Therapist',
      },
      {
        type: 'filtered-providers',
        message: 'Our coaches help with habits and plans, one small step at a time.',
        popupText: 'Coach',
      },
      { type: 'telehealth-services', message: 'You can see everyone by video, from wherever you are.' },
      { type: 'payment', message: 'Some services cost money. With funds in your wallet, paying takes one tap.' },
      offerActivity(
        'How about a little break from the screen?',
        { title: 'Look out of the window', itemsNeeded: 'A window', timeNeeded: '2 minutes' },
        'Maybe later',
        'I did it',
      ),
      askAll(
        'dct-tour',
        'Last stop: a few questions on one page.',
        say('Think of the past two weeks. Your first thought is fine.'),
        askText('What went well?'),
        askOne('How did you sleep?', 'Well', 'So-so', 'Badly'),
        askMany('What was on your mind?', 'Family', 'Work', 'Health', 'Money', 'Nothing much'),
        rate('How heavy is your heart today?', 'Light', 'Heavy'),
      ),
    ],
  }),

  [chatbotIds.sleepCheck]: makeScript(chatbotIds.sleepCheck, {
    blocks: [
      askOne('How did you sleep last night?', 'Like a stone', 'In pieces', 'Hardly at all'),
      askOne('What kept you company while you were awake?', 'My thoughts', 'My phone', 'Noise', 'I don’t know'),
      say(
        'Thank you. Many people know such nights. One thing helps more than it sounds: getting up at the same time every day, even after a bad one.',
      ),
      askText('What time could you get up every day, Sundays included?'),
      read('Would you like to read more about it?', 'one-wake-up-time'),
    ],
  }),

  [chatbotIds.longTalk]: makeScript(chatbotIds.longTalk, {
    blocks: [
      say('This is a long talk. You don’t have to finish it today: I’ll remember where we were.'),
      askOne('Where are you right now?', 'At home', 'On the way', 'At work', 'Somewhere nice'),
      askText('What has taken up most of your thoughts this week?'),
      rate('How heavy does it feel?', 'A feather', 'A piano'),
      askMany('Who knows about it?', 'A friend', 'My family', 'My provider', 'Nobody yet'),
      read('Telling someone can make it lighter. Here are a few first sentences.', 'how-to-say-it'),
      askOne('Could you imagine using one of them?', 'Yes', 'Maybe', 'Not yet'),
      askAll(
        'dct-how-have-you-been',
        'Let’s look at the past two weeks.',
        rate('I felt tense or worried.', 'Never', 'All the time', 0, 5),
        rate('I woke up tired.', 'Never', 'All the time', 0, 5),
        rate('Small things were too much for me.', 'Never', 'All the time', 0, 5),
        askOne('Did you do something only for yourself?', 'More than once', 'Once', 'No'),
      ),
      askText('Thank you for being so open. What was the best moment in these two weeks?'),
      askOne('Who was there with you?', 'I was alone', 'Someone close to me', 'Someone I hardly know', 'An animal'),
      askText('What did you do to make it happen? Even if it was only not saying no.'),
      rate('How likely is another moment like that this week?', 'Not likely', 'It’s planned'),
      say('You have just described something that does you good, and your own part in it. Let’s build on that.'),
      askOne('When could you make room for it again?', 'Tomorrow', 'This week', 'At the weekend'),
      askText('What might get in the way?'),
      askText('And what would you tell a friend who had the same obstacle?'),
      offerActivity(
        'Let’s make it real.',
        { title: 'Put it in your calendar', itemsNeeded: 'Your phone', timeNeeded: '1 minute' },
        'Later',
        'Done',
      ),
      rate('How heavy does the week feel now?', 'A feather', 'A piano'),
      askOne('Would you like to talk about it with a person too?', 'Yes', 'I’m fine for now'),
      say('It was good to talk with you. Come back whenever you like: I’m always at home.'),
    ],
  }),

  [chatbotIds.moodDiary]: makeScript(chatbotIds.moodDiary, {
    blocks: [
      rate('How is your mood today?', 'Low', 'Bright'),
      askText('What had the most to do with it?'),
      askOne('What would you like more of tomorrow?', 'Rest', 'People', 'Movement', 'Quiet'),
    ],
  }),

  [chatbotIds.breathing]: makeScript(chatbotIds.breathing, {
    blocks: [
      say('Breathe in while you count to four … and out while you count to six. Once more. I’ll wait.'),
      rate('How tense are you now?', 'Soft as butter', 'Tight as a drum'),
      askOne('Would you like to do it again tomorrow?', 'Yes', 'No'),
    ],
  }),

  [chatbotIds.copingSkills]: makeScript(chatbotIds.copingSkills, {
    blocks: [
      askMany(
        'What has helped you through a hard moment before?',
        'Going outside',
        'Calling someone',
        'Using my hands',
        'Waiting it out',
        'Nothing so far',
      ),
      askText('Who could you call, even at an odd hour? A first name is enough.'),
      read('A craving rises, peaks and passes. This is how to ride it.', 'a-craving-is-a-wave'),
      say(
        'Write your two favorites on a card and put it in your wallet. You’re better prepared now than you were this morning.',
      ),
    ],
  }),

  [chatbotIds.missingArticle]: {
    connectionId: chatbotIds.missingArticle,
    id: 'conversation-missing-article',
    name: chatbotNames[chatbotIds.missingArticle],
    blocks: [read('I wanted to show you something, but it seems to have been put away.', 'put-away')],
  },
};
