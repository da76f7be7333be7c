// How the library is arranged. Articles are named by their files, everything else by its key here.

interface Topic {
  /**
   * Also the title of the topic's icon and cover image.
   */
  name: string;
  /**
   * Read as Markdown and delivered as rich text, under the name `description`.
   */
  about: string;
  /** What its pictures show; without one it has none. */
  picture?: string;
  /**
   * File names from the `articles` folder without `.md`, in the order in which they are delivered
   * as `educationOrder`. An article may stand in several topics, as `breathe-out-for-longer` does
   * under worry and cravings. With an empty list, as for `family`, the field is left out of the
   * entry altogether. A name becomes a link without a look at the folder, so renaming a file means
   * changing it here too.
   */
  articles: string[];
}

/**
 * The key is the slug and part of the entry's id: `low-mood` becomes `topic-low-mood`. Categories
 * name topics by these keys, so a renamed key has to be changed there as well. A topic with a
 * picture needs two files of that name, one under `icons` and one under `topics`; `body` has no
 * picture and gets neither field.
 */
export const topics: Record<string, Topic> = {
  sleep: {
    name: 'Sleep',
    about: 'For nights that are too short and mornings that come too soon.',
    picture: 'moon',
    articles: ['softer-end-to-the-day', 'awake-at-three', 'one-wake-up-time'],
  },
  worry: {
    name: 'Worry and stress',
    about: 'You can’t switch worry off. You can turn it down.',
    picture: 'cloud',
    articles: ['what-worry-is-for', 'ten-minutes-for-worry', 'breathe-out-for-longer', 'five-things-you-can-see'],
  },
  'low-mood': {
    name: 'Low mood',
    about: 'Small steps for days that feel gray.',
    picture: 'rain',
    articles: ['one-small-thing', 'talk-to-yourself-like-a-friend'],
  },
  cravings: {
    name: 'Cravings',
    about: 'They come in waves, and waves can be ridden.',
    picture: 'wave',
    articles: ['a-craving-is-a-wave', 'first-five-minutes', 'breathe-out-for-longer', 'after-a-slip'],
  },
  habits: {
    name: 'New habits',
    about: 'Begin small, and let time do the rest.',
    picture: 'sprout',
    articles: ['start-smaller', 'hook-it-on'],
  },
  talking: {
    name: 'Talking with people',
    about: 'First sentences, kind refusals and good listening.',
    picture: 'talk',
    articles: ['how-to-say-it', 'a-kind-no', 'listening-without-fixing'],
  },
  'first-sessions': {
    name: 'Your first sessions',
    about: 'What to expect, so that there is one thing less to be nervous about.',
    picture: 'chair',
    articles: ['your-first-session', 'ready-for-video'],
  },
  'care-team': {
    name: 'Your care team',
    about: 'Who is there for you, and what you can ask them.',
    picture: 'compass',
    articles: ['who-does-what', 'questions-about-medication'],
  },
  body: {
    name: 'Moving and eating',
    about: 'Looking after your body when your head is busy.',
    articles: ['ten-minutes-outside', 'eating-on-hard-days'],
  },
  grief: {
    name: 'Grief and change',
    about: 'For everything that we have to let go of.',
    picture: 'boat',
    // The last one has been withdrawn; its link leads nowhere.
    articles: ['grief-has-no-timetable', 'letters-we-never-sent'],
  },
  'hard-days': {
    name: 'Hard days',
    about: 'What to have ready, and who has been there before you.',
    picture: 'lifebuoy',
    articles: ['a-toolbox-for-hard-days', 'my-first-month'],
  },
  family: {
    name: 'Family life',
    about: 'We are writing these at the moment. Come back soon.',
    picture: 'house',
    articles: [],
  },
};

/**
 * Each topic above stands in exactly one category, and the order in a list is the order of the
 * links. Because `topics` is declared with string keys, `keyof typeof topics` doesn't narrow to
 * the names in use; a new name has to be matched by hand. Pictures come from a folder of their
 * own: `talk` is `categories/talk.png` here and `topics/talk.png` for the topic of talking.
 */
export const categories: Record<string, { name: string; picture: string; topics: (keyof typeof topics)[] }> = {
  everyday: { name: 'Everyday wellbeing', picture: 'tree', topics: ['sleep', 'worry', 'low-mood', 'body'] },
  recovery: { name: 'Habits and recovery', picture: 'path', topics: ['cravings', 'habits', 'hard-days'] },
  people: {
    name: 'People and care',
    picture: 'talk',
    topics: ['talking', 'first-sessions', 'care-team', 'grief', 'family'],
  },
};

/**
 * The key of an introduction names three things at once: `plan` gives the entry `kelvo-plan`, the
 * poster `posters/kelvo-plan.png` and the video `video/kelvo-plan.mp4`. Unlike the pictures of
 * topics, these two files are linked for every introduction. A field added here reaches the entry
 * as plain text unless the loader takes it out and converts it.
 */
interface Introduction {
  /**
   * Also the title of poster and video.
   */
  name: string;
  /**
   * Markdown, converted to rich text by the loader, so characters such as `*` would act as markup.
   */
  description: string;
  /**
   * Markdown like the description, though these quotes are single plain sentences.
   */
  quote: string;
  /**
   * Copied as it is; Markdown would show as typed.
   */
  quoteAuthor: string;
  /**
   * Markdown too. The blank line made by `\n\n` separates two paragraphs; a single `\n` would not.
   */
  detailDescription: string;
  /**
   * Missing on `home`, which is then delivered without the field, since the loader copies only
   * what is there.
   */
  tokenText?: string;
  /**
   * Given together with `tokenText` in the introductions below, or not at all.
   */
  tokenSubText?: string;
}

/** The Kelvo programme's own pages. The first one stands on the home tab. */
export const introductions: Record<string, Introduction> = {
  home: {
    name: 'Kelvo',
    description: 'Five short parts lead to a plan that is yours.',
    quote: 'A good plan is a kind letter to the person you will be tomorrow.',
    quoteAuthor: 'Quibly',
    detailDescription:
      'Kelvo asks what you long for, what matters to you and what you enjoy. From your answers it builds a plan.\n\nTake it in one go or in small pieces. You can stop at any question and come back later.',
  },
  reward: {
    name: 'Reward',
    description: 'What would you like more of in your life? Let’s begin with where you want to go.',
    quote: 'It is easier to walk when you know what you are walking towards.',
    quoteAuthor: 'Quibly',
    detailDescription:
      'Your reward is the change you would notice first if things went better: calmer mornings, an evening with friends, a clear head.\n\nChoose what feels true today. You can change it whenever you like.',
    tokenText: 'You have earned your first token!',
    tokenSubText: 'You know what you are working towards. That is half of the way.',
  },
  values: {
    name: 'Values',
    description: 'Values are like a compass. They don’t tell you how far to go, but in which direction.',
    quote: 'When you know what matters, small decisions make themselves.',
    quoteAuthor: 'Quibly',
    detailDescription:
      'Values are not goals. You can’t tick off kindness; you can only live a little closer to it.\n\nYou’ll choose a handful and put them into your own words.',
    tokenText: 'One more token for you!',
    tokenSubText: 'You have put into words what many people never do.',
  },
  activities: {
    name: 'Activities',
    description: 'What do you enjoy, or did you enjoy once? Small pleasures carry big changes.',
    quote: 'Do one thing today for no other reason than that you like it.',
    quoteAuthor: 'Quibly',
    detailDescription:
      'When life gets hard, we often drop first what does us good. Here you pick it up again.\n\nChoose activities that bring you closer to your reward, and give them a place in your week.',
    tokenText: 'That is another token!',
    tokenSubText: 'Your week has something to look forward to.',
  },
  'mind-and-body': {
    name: 'Mind & Body',
    description: 'A few quick questions about how you have been. There are no wrong answers.',
    quote: 'How you sleep, eat and rest is not a side issue. It is the ground you stand on.',
    quoteAuthor: 'Quibly',
    detailDescription:
      'Your answers help your care team to see where support would do the most good.\n\nOnce a week you can look at the same questions again and see what has changed.',
    tokenText: 'You have earned a token!',
    tokenSubText: 'Thank you for being honest. Your plan will be the better for it.',
  },
  plan: {
    name: 'Plan',
    description: 'Here is your plan. Change what doesn’t fit, and mark what comes first.',
    quote: 'You don’t have to do it all. You only have to do the next thing.',
    quoteAuthor: 'Quibly',
    detailDescription:
      'The plan brings together articles, people, groups and activities that suit your answers.\n\nNothing in it is a duty. Take out what you don’t need.',
    tokenText: 'You did it!',
    tokenSubText: 'Five parts, one plan. Now give the wheel a spin.',
  },
};

/** One matchmaker tells of herself here, the other one doesn't. */
export const matchmakerStory =
  'When I moved here, I knew nobody, and a neighbor introduced me to half of the street. Now I do the same for a living.';
