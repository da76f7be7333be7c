/** How to support another member. */
export const helpTexts = [
  [
    'How you can help:',
    'Nobody gets through this alone, and you can do more than you may think. Here is what helps the people you care about, and you too.',
  ],
  [
    'Educate yourself:',
    'When you know what substances do to the brain, a lot of what happens stops looking like a lack of will. That changes how you see each other.',
  ],
  [
    'Help yourself:',
    'Talk with our team about how to begin. Orvanta is there for everybody, also for people who don’t use drugs. Your worries and old hurts deserve an ear as well.',
  ],
  [
    'Communicate with them:',
    'Staying with it is what helps most, and every minute in the app counts. A short message says: I think of you. It shows them that somebody is there.',
  ],
  [
    'Sponsor their sessions:',
    'You can add credits to a member’s account. They can only be used for sessions with our providers, at reduced rates.',
  ],
] as const;
