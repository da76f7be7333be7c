import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { ChoiceList } from 'ov-mobile-shared/src/components/rows/ChoiceList';
import { formatTime } from 'ov-mobile-shared/src/services/times';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import type { SignupAnswers } from './answers';
import { MonthDayPicker } from './MonthDayPicker';

const TIMES = [
  { title: 'Early morning  (6 am - 9 am)' },
  { title: 'Morning  (9 am - 12 pm)' },
  { title: 'Afternoon  (12 pm - 3 pm)' },
  { title: 'Early evening  (3 pm - 6 pm)' },
  { title: 'Evening  (6 pm - 9 pm)' },
];

/** When it would suit somebody who wants to meet or to talk. */
export function ScheduleScreen({ route, navigation }: ScreenProps<SignupAnswers>) {
  const [day, setDay] = useState<string | null>(() => formatTime(new Date(), 'YYYY-MM-DD'));
  const [times, setTimes] = useState<string[]>([]);

  const goOn = () => {
    const { shortOnBoardingDetails } = route.params;
    if (!shortOnBoardingDetails || !day) return;
    navigation.push(Screens.SELECT_STATE_SCREEN, {
      ...route.params,
      shortOnBoardingDetails: {
        ...shortOnBoardingDetails,
        requestedAppointmentDate: formatTime(day, 'DD'),
        requestedAppointmentMonth: formatTime(day, 'MMMM'),
        requestedAppointmentTime: times,
      },
    });
  };

  return (
    <Page
      onBack={() => navigation.goBack()}
      title="Select date & time"
      footer={<PrimaryButton text="Continue" disabled={!day || times.length === 0} onPress={goOn} />}
    >
      <View style={styles.day}>
        <MonthDayPicker value={day} onChange={setDay} />
      </View>
      <ChoiceList choices={TIMES} selected={times} onChange={setTimes} />
    </Page>
  );
}

const styles = StyleSheet.create({
  day: { marginTop: 8, marginBottom: 16 },
});
