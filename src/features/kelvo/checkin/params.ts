/** What the pages of an activity are opened with. */
export interface ActivityParams {
  /** Its name. */
  selectedActivity: string;
  /** "UserActivities" for members who have their plan; others are on their way to it. */
  refScreen?: string;
  /** Gives the page its title. */
  kelvoTypeData?: { name: string };
  /** The activity is done with: it is no longer chosen where the member came from. */
  removeActivityFromAnswers?: () => void;
  /** On with the way to the plan. */
  updateCurrentIndex?: () => void;
}

export const USER_ACTIVITIES = 'UserActivities';
