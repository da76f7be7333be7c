/*
 * Holds the fixed vocabulary of the programme: its types and statuses, how questions are shown and
 * answered, and what buttons and popups do. The tables are plain data, and `as const` keeps their
 * strings as literal types, so a comparison with a misspelt word fails to compile. Some tables map
 * a name straight to a string, others to a `key` and `value` pair, so check the shape before
 * comparing.
 */
import { table } from 'ov-mobile-shared/src/constants/table';

// The programme's records carry the keys of these tables.

export const KELVO_TYPES = {
  Reward: 'Reward',
  Values: 'Values',
  Activities: 'Activities',
  Mind_And_Body: 'Mind & Body',
  Plan: 'Plan',
} as const;
/**
 * The same five strings as in KELVO_TYPES, but as pairs under upper-case names. A type that is
 * added or renamed has to be changed in both tables.
 */
export const KELVO_ON_BOARDING_TYPES = {
  REWARD: { key: 'Reward', value: 'Reward' },
  VALUES: { key: 'Values', value: 'Values' },
  ACTIVITIES: { key: 'Activities', value: 'Activities' },
  MIND_AND_BODY: { key: 'Mind & Body', value: 'Mind & Body' },
  PLAN: { key: 'Plan', value: 'Plan' },
} as const;

/** Of the whole onboarding, and of each of its types. */
export const KELVO_ON_BOARDING_CONTEXT_STATUS = {
  IN_PROGRESS: { key: 'IN_PROGRESS', value: 'IN_PROGRESS' },
  COMPLETED: { key: 'COMPLETED', value: 'COMPLETED' },
} as const;
/**
 * The same object under a second name, not a copy: a status added for the whole onboarding exists
 * for its types as well.
 */
export const KELVO_ON_BOARDING_TYPE_CONTEXT_STATUS = KELVO_ON_BOARDING_CONTEXT_STATUS;

/**
 * Here `key` and `value` differ: NOT_STARTED has the key 'NOT_STARTED' and the value 'Not
 * Started', so comparing a status with `value` fails.
 */
export const PLAN_STATUS = {
  IN_PROGRESS: { key: 'IN_PROGRESS', value: 'In Progress' },
  SCHEDULED: { key: 'SCHEDULED', value: 'Scheduled' },
  NOT_STARTED: { key: 'NOT_STARTED', value: 'Not Started' },
  COMPLETED: { key: 'COMPLETED', value: 'Completed' },
} as const;
export const PLAN_ITEMS_TYPES = table(
  'EDUCATION',
  'TOPIC',
  'ACTIVITY',
  'GROUP',
  'CONVERSATION',
  'PROVIDER',
  'PROVIDER_TYPE',
  'SERVICE',
);
/** The parts of the plan's details, beside the lists of connections. */
export const CONNECTIONS_SEGMENTS_OPTIONS = {
  ACTIVE: 'active',
  PAST: 'past',
  FULL_PLAN: 'fullPlan',
  PRIORITY: 'priority',
} as const;

/**
 * Strict comparison needs these strings letter for letter, including the capital in 'Display in
 * Tab screen'.
 */
export const KELVO_QUESTION_RENDER_TYPE = {
  DIALOG: 'Display in popup',
  SCREEN: 'Display on next screen',
  INLINE: 'Display on current screen',
  TAB: 'Display in Tab screen',
} as const;
/**
 * Names and strings do not always run parallel: CHECK_LIST is 'List' and TILED_LIST is just
 * 'Tiled'. Search by the string when starting from a record.
 */
export const KELVO_VALUES_DISPLAY_TYPE = {
  CHECK_LIST: 'List',
  BUTTON_LIST: 'Button List',
  TILED_BUTTON_LIST: 'Tiled Button List',
  TILED_LIST: 'Tiled',
  TILED_IMAGE_BUTTON_LIST: 'Tiled image button list',
  GROUPED_LIST: 'Grouped list',
  GROUPED_CHIPS: 'Grouped chips',
  SWITCH: 'Switch button',
  INPUT_FIELD: 'Input Field',
  DATE_TIME_PICKER: 'Date time picker',
  DAY_TIME_PICKER: 'Week time picker',
  TABS: 'Tabs',
  RATING_SCALE: 'Rating scale',
} as const;
/**
 * Says how a question is answered, apart from how it is displayed. 'Rating scale' occurs in this
 * table and in KELVO_VALUES_DISPLAY_TYPE, so a check against the wrong one goes unnoticed for that
 * entry.
 */
export const KELVO_VALUE_INPUT_TYPE = {
  SINGLE_SELECT: 'Single Select',
  MULTI_SELECT: 'Multi Select',
  BOOLEAN: 'boolean',
  DATE: 'Date',
  DATE_TIME: 'Date time',
  DAY_TIME: 'Week time',
  TEXT_INPUT: 'Text',
  NO_INPUT: 'No Input',
  RATING_SCALE: 'Rating scale',
} as const;
export const KELVO_ACTION_BUTTON_POSITIONS = {
  DISABLED_END: 'Disabled end',
  DISABLED_BELOW: 'Disabled below',
  ENABLED_BELOW: 'Disabled enabled',
  ENABLED_END: 'Enabled end',
  DISABLED_FLOATING: 'Disabled floating',
  ENABLED_FLOATING: 'Enabled floating',
  HIDDEN_FLOATING: 'Hidden floating',
} as const;
export const KELVO_ACTION_BUTTON_ACTIONS = {
  NEXT: 'Next',
  SKIP: 'Skip',
  SHARE: 'Share',
  FOCUS_VALUE: 'Focus value',
  CLOSE: 'Close popup',
  SCHEDULE_ACTIVITY: 'Schedule activity',
  CHECK_IN_ACTIVITY: 'Check in activity',
} as const;
/**
 * The first string starts in lower case, unlike the other two.
 */
export const KELVO_POPUP_BEHAVIOR = {
  SHOW_SELECTION: 'show selection',
  PROMPT: 'Prompt',
  RESPONSE_BASED_PROMPT: 'Response based prompt',
} as const;
export const KELVO_DESCRIPTION_TYPE = {
  ONE_LINER: 'One liner',
  NUMERIC_LIST: 'Numeric list',
  RESPONSE_BASED: 'Response based',
} as const;

/** Asked when an activity is scheduled: the question, and what its answer is called afterwards. */
export const SCHEDULE_ACTIVITY_QUESTIONS = {
  PLEASURE_FROM_THIS_ACTIVITY: {
    key: 'How much pleasure do you think this activity will bring to you?',
    value: 'Pleasure from this activity',
  },
  ALIGNED_WITH_VALUES: {
    key: 'Do you think this activity aligns with your values?',
    value: 'Aligned with values',
  },
  GETTING_CLOSER_TO_REWARD: {
    key: 'Do you think doing this activity will bring you closer to your reward?',
    value: 'Getting closer to reward',
  },
  BLOCKERS: {
    key: 'Is there anything that could prevent you from doing this activity?',
    value: 'Blockers',
  },
} as const;
