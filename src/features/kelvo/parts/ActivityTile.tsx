import type { KelvoContext, KelvoValueOption } from 'ov-mobile-shared/src/api/records';
import { SquareCard } from 'ov-mobile-shared/src/components/cards/SquareCard';
import { Bubble } from 'ov-mobile-shared/src/components/marks/Bubble';
import { mediaPicture } from './pictures';

export type Activity = KelvoContext['activities'][number];

type ActivityTileProps = {
  activity: Pick<KelvoValueOption, 'name' | 'icon'>;
  /** How often the member has looked back at it, in words. */
  text: string;
  isScheduled: boolean;
  isChosen?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

export function ActivityTile({ activity, text, isScheduled, ...card }: ActivityTileProps) {
  const picture = mediaPicture(activity.icon);
  return (
    <SquareCard
      title={activity.name}
      text={text}
      picture={picture}
      face={<Bubble name="help-circle" />}
      planned={isScheduled ? 'Scheduled' : undefined}
      {...card}
    />
  );
}

export const findActivity = (activities: readonly Activity[] | undefined, name: string) =>
  activities?.find(({ activity }) => activity.name === name);

/** "No check-ins", "1 check-ins". */
export const checkInsText = (activity: Activity | undefined) =>
  activity?.checkIns?.length ? `${activity.checkIns.length} check-ins` : 'No check-ins';
