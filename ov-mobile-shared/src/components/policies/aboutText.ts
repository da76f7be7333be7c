export const aboutText = [
  'Orvanta is here to help you feel better, at your own pace and in a way that fits your life. Wherever you start from is a good place to start.',
  'The app connects you with people and tools that support you: providers and a care team, groups of people who know what it is like, articles, chatbots, and Kelvo, our program for changing habits step by step.',
  'Your plan is made for you. It may include therapy, coaching, medication, group support and small things to try on your own.',
];
