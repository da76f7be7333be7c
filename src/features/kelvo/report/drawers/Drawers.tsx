/*
 * Shows one bottom sheet over the report and fills it with the drawer that was asked for, under a
 * picture, title and text of its own. The week and the appointments are passed down to the drawers
 * that need them, while the group and chatbot drawers take no props. Going from the appointments
 * to the booking takes two steps: the press notes the wish and asks for closing, and the booking
 * opens once the sheet reports that it is gone.
 */
import { useNavigation } from '@react-navigation/native';
import type { WeekEntry } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOpenBooking } from '../../../../flows/booking';
import type { Navigation } from '../../../../services/routing';
import { Screens } from '../../../../services/Screens';
import { useKept } from '../../parts/useKept';
import { type Drawer, drawerPictures } from '../Summaries';
import { ActivitiesDrawer } from './ActivitiesDrawer';
import { AppointmentsDrawer, type WeekAppointments } from './AppointmentsDrawer';
import { ChatbotsDrawer } from './ChatbotsDrawer';
import { GroupsDrawer } from './GroupsDrawer';
import { MindAndBodyDrawer } from './MindAndBodyDrawer';
import { PlanDrawer } from './PlanDrawer';

type DrawersProps = { week: WeekEntry; appointments: WeekAppointments; open?: Drawer; onClosed: () => void };

/** Shows over the report what stands behind one of its figures. */
export function Drawers({ week, appointments, open, onClosed }: DrawersProps) {
  const navigation = useNavigation<Navigation>();
  const openBooking = useOpenBooking();
  // A ref, since the wish must last from the press until the sheet is gone but changes nothing on
  // screen, so it needs no render.
  const wantsBooking = useRef(false);
  // The heading and content go by this value, while isOpen below goes by open itself.
  const drawer = useKept(open);
  // Stands after the hooks, which have to run in the same order on each render.
  if (!drawer) return null;
  const { title, text } = headings(week)[drawer];
  // Creating an element does not run its component. All six are made here, but only the chosen one
  // is rendered below, so the hooks of the others do not run.
  const content = {
    planDrawer: <PlanDrawer count={week.planCount} />,
    bodyMindDrawer: <MindAndBodyDrawer week={week} />,
    activitiesDrawer: <ActivitiesDrawer activity={week.activity} />,
    appointmentDrawer: (
      <AppointmentsDrawer
        {...appointments}
        onSchedule={() => {
          // Set before onClosed, so the wish is already noted by the time onGone reads it.
          wantsBooking.current = true;
          onClosed();
        }}
      />
    ),
    groupsDrawer: <GroupsDrawer />,
    chatbotDrawer: <ChatbotsDrawer />,
  };
  // The footer is there for the plan alone; for the other drawers the condition yields false.
  return (
    <BottomSheet
      isOpen={!!open}
      onClosed={onClosed}
      onGone={() => {
        // An ordinary close finds the flag unset and opens nothing. Clearing it afterwards keeps
        // one press from opening the booking again at the next close.
        if (wantsBooking.current) openBooking();
        wantsBooking.current = false;
      }}
      label={title}
      maxShare={0.85}
      isTall
      background="screenBG"
      footer={
        drawer === 'planDrawer' && (
          <PrimaryButton
            text="Go to my plan"
            onPress={() => navigation.navigate(Screens.PLAN_HOME_DETAILS_SCREEN, { seeFullPlan: true })}
          />
        )
      }
    >
      <View style={styles.heading}>
        <Picture name={drawerPictures[drawer]} size={88} />
        <Text role="heading" face="manropeBold" size="TextH4" center>
          {title}
        </Text>
        <Text size="note" color="mediumContrast" center>
          {text}
        </Text>
      </View>
      {content[drawer]}
    </BottomSheet>
  );
}

/**
 * The Record type demands a heading for each drawer, so a new drawer name fails to compile until
 * it has one. Only the plan's text depends on the week: 3 of 8 items are named with their numbers,
 * and a completed count of 0 gives the invitation to start.
 */
const headings = ({ planCount }: WeekEntry): Record<Drawer, { title: string; text: string }> => ({
  planDrawer: {
    title: 'Plan',
    text: planCount.completedCount
      ? `You have done ${planCount.completedCount} of ${planCount.totalCount} items at least once. Do you want to add any of these to your plan for next week?`
      : 'It looks like you haven’t completed any items from your plan yet this week. Go to your plan to get started.',
  },
  bodyMindDrawer: {
    title: 'Mind & body',
    text: 'We are here to help you change\nyour quality of life for the better.',
  },
  activitiesDrawer: {
    title: 'Activities',
    text: 'Tracking activities can motivate steady progress toward your reward.',
  },
  appointmentDrawer: {
    title: 'Appointments',
    text: 'Here is an overview of your appointment history from the week. ',
  },
  groupsDrawer: {
    title: 'Groups',
    text: 'Here is a run down of the group sessions that are a part of your plan. ',
  },
  chatbotDrawer: {
    title: 'Chatbots',
    text: 'Check out the status of each of the chatbots that are a part of your plan. ',
  },
});

const styles = StyleSheet.create({ heading: { alignItems: 'center', gap: 4, marginBottom: 12 } });
