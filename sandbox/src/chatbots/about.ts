// What a chatbot's card says, in the list of all and on a member's connection with it.

import { chatbotIds } from 'ov-mobile-shared/src/api/examples/people.ts';
import type { Chatbot, Id, Key } from 'ov-mobile-shared/src/api/records.ts';

type About = Pick<Chatbot, 'tags' | 'description' | 'whoCanBenefit'>;

export const aboutChatbots: Partial<Record<Id, About>> = {
  [chatbotIds.mascot]: {
    description: 'Shows you around.',
    tags: ['Getting started'],
    whoCanBenefit: ['Everybody who is new here'],
  },
  [chatbotIds.allQuestions]: {
    description: 'Goes once through everything that a chatbot can ask.',
    tags: ['Tour'],
    whoCanBenefit: ['The curious'],
  },
  [chatbotIds.sleepCheck]: {
    description: 'Five short steps to find out what your nights need.',
    tags: ['Sleep', '3 minutes'],
    whoCanBenefit: ['People who lie awake', 'People who wake up tired'],
  },
  [chatbotIds.longTalk]: {
    description: 'An unhurried conversation about what you carry, and what carries you.',
    tags: ['Self-reflection', 'In your own time'],
    whoCanBenefit: ['Everybody who likes to think things through'],
  },
  [chatbotIds.moodDiary]: {
    description: 'Three questions a day make a map of your moods.',
    tags: ['Mood', '1 minute'],
    whoCanBenefit: ['People who want to see what changes their mood'],
  },
  [chatbotIds.breathing]: {
    description: 'One minute in which you only have to breathe.',
    tags: ['Calm', '1 minute'],
    whoCanBenefit: ['Anybody whose heart is racing'],
  },
  [chatbotIds.copingSkills]: {
    description: 'Find out what helps you when things get rough, and have it ready before you need it.',
    tags: ['Cravings', 'Stress', '5 minutes'],
    whoCanBenefit: ['People in recovery', 'Everybody with a hard week ahead'],
  },
};

export const chatbotPicture = (id: Id): Key | null =>
  id === chatbotIds.missingArticle ? null : `bots/${id === chatbotIds.mascot ? 'quibly' : id.replace('bot-', '')}.png`;
