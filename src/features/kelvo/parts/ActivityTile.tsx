import type { KelvoContext, Option } from 'ov-mobile-shared/src/api/records';
import { SquareCard } from 'ov-mobile-shared/src/components/cards/SquareCard';
import { Bubble } from 'ov-mobile-shared/src/components/marks/Bubble';
import { mediaPicture } from './pictures';

export type Activity = KelvoContext['activities'][number];

type ActivityTileProps = {
  activity: Pick<Option, 'name' | 'icon'>;
  /** How often the member has looked back at it, in words. */
  text: string;
  isScheduled: boolean;
  isChosen?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

export function ActivityTile({ activity, text, isScheduled, ...card }: ActivityTileProps) {
  const picture = mediaPicture(activity.icon);
  const tile = {
    title: activity.name,
    text,
    picture,
    face: picture ? undefined : <Bubble name="help-circle" />,
    ...card,
  };
  return isScheduled ? <SquareCard {...tile} mark="calendar" markLabel="Scheduled" /> : <SquareCard {...tile} />;
}

export const findActivity = (activities: readonly Activity[] | undefined, name: string) =>
  activities?.find(({ activity }) => activity.name === name);

/** "No check-ins", "1 check-ins". */
export const checkInsText = (activity: Activity | undefined) =>
  activity?.checkIns?.length ? `${activity.checkIns.length} check-ins` : 'No check-ins';
