import type { KelvoValueOption } from 'ov-mobile-shared/src/api/records';
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Squares } from 'ov-mobile-shared/src/components/cards/SquareCard';
import { PageTitle } from 'ov-mobile-shared/src/components/headers/PageTitle';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { PlatformImage } from 'ov-mobile-shared/src/components/pictures/PlatformImage';
import { sourceOf } from 'ov-mobile-shared/src/components/pictures/pictures';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { USER_ACTIVITIES } from '../checkin/params';
import { ActivityTile, checkInsText, findActivity } from '../parts/ActivityTile';
import { mediaPicture } from '../parts/pictures';
import { useKept } from '../parts/useKept';
import { useProgramme } from '../parts/useProgramme';

type ActivityScreen = typeof Screens.KELVO_SCHEDULE_ACTIVITY | typeof Screens.KELVO_CHECK_IN_ACTIVITY;

/** All activities of the member, to plan and to look back at. */
export function KelvoAllActivitiesScreen({ navigation }: ScreenProps) {
  const { context, status, loadAgain } = useProgramme();
  const activities = context?.activities ?? [];
  const [selected, setSelected] = useState<KelvoValueOption>();
  const [isOpen, setIsOpen] = useState(false);
  /** What opens once the sheet has gone. */
  const next = useRef<ActivityScreen>(undefined);
  const shown = useKept(selected);
  const picture = mediaPicture(shown?.icon);
  const size = useWindowDimensions().height < 640 ? 56 : 96;

  const select = (activity?: KelvoValueOption) => {
    setSelected(activity);
    setIsOpen(!!activity);
  };
  const open = (screen: ActivityScreen) => {
    next.current = screen;
    setIsOpen(false);
  };
  const enter = () => {
    const screen = next.current;
    next.current = undefined;
    if (!screen || !selected) return;
    navigation.navigate(screen, {
      selectedActivity: selected.name,
      refScreen: USER_ACTIVITIES,
      kelvoTypeData: { name: 'Schedule' },
      removeActivityFromAnswers: () => select(),
    });
  };
  const add = () => navigation.navigate(Screens.KELVO_ADD_ACTIVITIES_SCREEN);

  return (
    <>
      <Page
        onBack={() => navigation.goBack()}
        right={<IconButton name="plus" label="Add activities" onPress={add} />}
        status={status}
        onRetry={loadAgain}
        footer={!selected && <PrimaryButton text="Add activities" onPress={add} />}
      >
        <PlatformImage source={sourceOf('activities-scene')} style={styles.scene} />
        <PageTitle
          title="Activities"
          text="Do you know what triggers your mood? What makes you feel better or worse? Track your activities to reveal the answers."
        />
        <Squares>
          {activities.map(({ activity }) => {
            const isChosen = activity.name === selected?.name;
            const known = findActivity(activities, activity.name);
            return (
              <ActivityTile
                key={activity.name}
                activity={activity}
                text={checkInsText(known)}
                isScheduled={!!known?.schedule}
                isChosen={isChosen}
                onPress={() => select(isChosen ? undefined : activity)}
              />
            );
          })}
        </Squares>
      </Page>
      <BottomSheet
        isOpen={isOpen}
        onClosed={() => select()}
        onGone={enter}
        label={shown?.name ?? ''}
        maxShare={0.6}
        footer={
          <>
            <PrimaryButton look="second" text="Schedule" onPress={() => open(Screens.KELVO_SCHEDULE_ACTIVITY)} />
            <PrimaryButton text="Check-in" onPress={() => open(Screens.KELVO_CHECK_IN_ACTIVITY)} />
          </>
        }
      >
        <View style={styles.activity}>
          {picture && (
            <PlatformImage source={picture} fit="contain" style={[styles.picture, { width: size, height: size }]} />
          )}
          <Text role="heading" face="manropeBold" size="entryTitle" center>
            {shown?.name}
          </Text>
          <Text size="note" color="mediumContrast" center>
            {checkInsText(findActivity(activities, shown?.name ?? ''))}
          </Text>
        </View>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  scene: { width: '100%', aspectRatio: 2, borderRadius: 12, marginBottom: 16 },
  activity: { alignItems: 'center', gap: 4, paddingBottom: 12 },
  picture: { marginBottom: 12 },
});
