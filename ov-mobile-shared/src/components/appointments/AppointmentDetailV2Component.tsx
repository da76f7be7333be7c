import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type AppointmentAction,
  headingOf,
  isUpcoming,
  type KnownAppointment,
  mainActions,
  moreActions,
  paymentTexts,
  sessionText,
  timeOf,
} from '../../appointments/appointments';
import { isTimeElapsed } from '../../services/times';
import { Avatar } from '../avatar/Avatar';
import { IconButton } from '../buttons/IconButton';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { SectionHeading } from '../headers/SectionHeading';
import { Bubble } from '../marks/Bubble';
import { TimeLeft } from '../marks/TimeLeft';
import { Page } from '../page/Page';
import { Picture } from '../pictures/Picture';
import { cardPicture } from '../rows/CardViewItem';
import { Entries } from '../rows/Entry';
import { OptionsSheet } from '../sheet/OptionsSheet';
import { Text } from '../text/Text';
import { useMinute } from '../times/useMinute';
import { CommonApptDetailBox } from './CommonApptDetailBox';

type AppointmentDetailV2ComponentProps = Record<AppointmentAction, () => void> & {
  appointment: KnownAppointment;
  colorCode?: string;
  isLoading: boolean;
  /** It has just got another time, as the provider had not come. */
  isNoShowReschedule?: boolean;
  backClicked: () => void;
  navigateToWallet: () => void;
};

const texts: Record<AppointmentAction, string> = {
  BackToTabView: 'Back',
  addToCalender: 'Add to Calendar',
  startSession: 'Go to waiting room',
  requestNewAppointment: 'Request new appointment',
  navigateToChat: 'Send message',
  requestChanges: 'Request changes',
  confirmAppointment: 'Confirm appointment',
  cancelAppointment: 'Cancel appointment',
};

const looks: Partial<Record<AppointmentAction, 'second' | 'bad'>> = {
  addToCalender: 'second',
  cancelAppointment: 'bad',
};

const tiles = {
  cancelAppointment: { iconName: 'x-circle', tone: 'bad' },
  addToCalender: { iconName: 'plus', tone: 'good' },
  startSession: { iconName: 'arrow-right', tone: 'blue' },
} as const;

/** All about one appointment, with what can be done at this moment. */
export function AppointmentDetailV2Component(props: AppointmentDetailV2ComponentProps) {
  const { appointment, colorCode, isLoading, isNoShowReschedule = false, backClicked } = props;
  const now = useMinute();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const { title, text } = headingOf(appointment, now, isNoShowReschedule);
  const more = moreActions(appointment, now, appointment.addedInCalendar ?? false);
  const actions = mainActions(appointment, now, isNoShowReschedule);
  const runsTo = isUpcoming(appointment, now) && !isTimeElapsed(appointment.startTime, now) && appointment.startTime;

  return (
    <Page
      isLoading={isLoading}
      onBack={backClicked}
      right={more.length > 0 && <IconButton name="more-horizontal" label="More" onPress={() => setIsMenuOpen(true)} />}
      footer={
        actions.length > 0 && (
          <View style={styles.buttons}>
            {actions.map((action) => (
              <PrimaryButton
                key={action}
                isFinal={action === 'confirmAppointment' || undefined}
                text={texts[action]}
                look={looks[action]}
                onPress={props[action]}
              />
            ))}
          </View>
        )
      }
    >
      <Text role="heading" face="serifProBold" size="TextH3">
        {title}
      </Text>
      {text && (
        <Text size="lead" color="mediumContrast" style={styles.text}>
          {text}
        </Text>
      )}
      <Details {...props} now={now} colorCode={colorCode} />
      {runsTo && <TimeLeft until={Date.parse(runsTo)} />}
      <OptionsSheet
        isOpen={isMenuOpen}
        onClosed={() => setIsMenuOpen(false)}
        options={more.map((action) => ({
          ...tiles[action as keyof typeof tiles],
          title: texts[action],
          onPress: props[action],
        }))}
      />
    </Page>
  );
}

type DetailsProps = Pick<AppointmentDetailV2ComponentProps, 'appointment' | 'colorCode' | 'navigateToWallet'>;

function Details({ appointment, colorCode, navigateToWallet, now }: DetailsProps & { now: number }) {
  const {
    participantName,
    participantImage,
    serviceName = '',
    serviceDuration = 0,
    prePayment,
    feedback,
  } = appointment;
  const { date, span } = timeOf(appointment, now);
  const payment = prePayment && paymentTexts(prePayment);
  return (
    <>
      <SectionHeading title="Appointment details" />
      <Entries>
        <CommonApptDetailBox
          start={<Avatar user={{ name: participantName, profilePicture: participantImage, colorCode }} size={48} />}
          mainText={serviceName}
          subText={sessionText(serviceDuration)}
        />
        <CommonApptDetailBox start={<Bubble name="calendar" />} mainText={date} subText={span} />
      </Entries>
      {payment && (
        <>
          <SectionHeading title="Payment details" />
          <Entries>
            <CommonApptDetailBox
              start={
                payment.brand ? (
                  <Picture name={cardPicture(payment.brand)} size={[48, 31]} />
                ) : (
                  <Bubble name="credit-card" />
                )
              }
              mainText={payment.amount}
              subText={payment.brand ? `${payment.brand}\n${payment.way}` : payment.way}
              textBtnContent="My Wallet"
              onPress={navigateToWallet}
            />
          </Entries>
        </>
      )}
      {appointment.status === 'FULFILLED' && (
        <>
          <SectionHeading title="Feedback" />
          <Entries>
            <CommonApptDetailBox
              mainText="Public Feedback"
              subText={feedback?.publicComment || 'No feedback given'}
              rating={feedback?.rating ?? undefined}
            />
          </Entries>
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ text: { marginTop: 8 }, buttons: { gap: 12 } });
