/*
 * Shows a last summary of a booking before it is confirmed: provider, service, time and an
 * optional reason. The selections and the reason come from the parent through props, and pressing
 * an entry calls the matching change callback, so the only state held here is whether the reason
 * sheet is open. Typing in the sheet goes straight to the parent through `primaryConcernChanged`,
 * and the new text returns as `primaryConcern`, which decides which of two cards is drawn. The
 * footer button hands over to `navigateToNextScreen`; no request is made here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EligibleProvider, ServiceOffering } from '../../api/records';
import type { SelectedSchedule } from '../../appointments/schedule';
import { durationText, formatTime } from '../../services/times';
import { Avatar } from '../avatar/Avatar';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { TextLink } from '../buttons/TextLink';
import { Card } from '../cards/Card';
import { CommonTextArea } from '../fields/CommonTextArea';
import { Bubble } from '../marks/Bubble';
import { Page } from '../page/Page';
import { Entries, Entry } from '../rows/Entry';
import { BottomSheet } from '../sheet/BottomSheet';
import { Text } from '../text/Text';

type ApptConfirmDetailsV2ComponentProps = {
  isLoading: boolean;
  /**
   * Partial, so each field read below has a fallback: a missing name becomes an empty title, and a
   * missing or empty designation reads "Therapist", because `||` also replaces an empty string.
   */
  selectedUser: Partial<EligibleProvider>;
  selectedService: Partial<ServiceOffering>;
  selectedSchedule: SelectedSchedule;
  /**
   * Owned by the parent. An empty string means no reason was given: the page then has no title and
   * the card offers to add one. Any other text shows the card with Edit and Remove, where Remove
   * simply sends back an empty string.
   */
  primaryConcern: string;
  primaryConcernChanged: (text: string) => void;
  changeUser: () => void;
  changeService: () => void;
  changeSchedule: () => void;
  navigateToNextScreen: () => void;
  backClicked: () => void;
};

/**
 * Shared by the card that opens the sheet, the sheet's title and the placeholder of its text
 * field, so the three read alike.
 */
const REASON = 'Add Reason for Appointment';

/** What is about to be booked, with a way back to each step. */
export function ApptConfirmDetailsV2Component(props: ApptConfirmDetailsV2ComponentProps) {
  const { selectedUser, selectedService, selectedSchedule, primaryConcern, primaryConcernChanged } = props;
  // Closing the sheet saves nothing, since every keystroke has already reached the parent. "Add
  // Message" and any other way of closing therefore keep the same text.
  const [isWriting, setIsWriting] = useState(false);
  // The slot may be absent from the schedule. Both times then fall back to empty strings, so
  // `formatTime` below is still given a string.
  const { start = '', end = '' } = selectedSchedule.slot ?? {};
  // A plain label reused by the three entries; the press belongs to the `Entry` around it. For a
  // provider marked `fixedProvider` the label is left out.
  const edit = (
    <Text face="manropeBold" size="note" color="primaryText">
      Edit
    </Text>
  );

  return (
    <Page
      onBack={props.backClicked}
      title={primaryConcern ? 'Confirm Appointment' : undefined}
      isLoading={props.isLoading}
      footer={<PrimaryButton text="Confirm Appointment" onPress={props.navigateToNextScreen} />}
    >
      <Text role="heading" face="serifProBold" size="TextH3">
        Confirm your Appointment
      </Text>
      <Text size="lead" color="mediumContrast" style={styles.text}>
        Review your appointment request. Confirm it if everything is correct or make changes if needed.
      </Text>
      <View style={styles.cards}>
        <Entries>
          <Entry
            start={<Avatar user={selectedUser} size={48} />}
            title={selectedUser.name ?? ''}
            text={selectedUser.designation || 'Therapist'}
            end={!selectedUser.fixedProvider && edit}
            onPress={props.changeUser}
          />
          <Entry
            start={<Bubble name="message-circle" />}
            title={selectedService.name ?? ''}
            text={durationText(selectedService.duration ?? 0)}
            end={edit}
            onPress={props.changeService}
          />
          <Entry
            start={<Bubble name="calendar" />}
            title={formatTime(start, 'dddd, DD MMMM YYYY')}
            text={`${formatTime(start, 'hh:mm a')} - ${formatTime(end, 'hh:mm a')}`}
            end={edit}
            onPress={props.changeSchedule}
          />
        </Entries>
        {primaryConcern ? (
          <Card>
            <View>
              <Text face="manropeBold" size="entryTitle">
                Primary Concern:
              </Text>
              <Text size="note">{primaryConcern}</Text>
            </View>
            <View style={styles.links}>
              <TextLink text="Edit" onPress={() => setIsWriting(true)} />
              <TextLink text="Remove" onPress={() => primaryConcernChanged('')} />
            </View>
          </Card>
        ) : (
          <Card onPress={() => setIsWriting(true)}>
            <Entry start={<Bubble name="plus" />} title={REASON} />
          </Card>
        )}
      </View>
      <BottomSheet
        isOpen={isWriting}
        onClosed={() => setIsWriting(false)}
        title={REASON}
        footer={<PrimaryButton text="Add Message" onPress={() => setIsWriting(false)} />}
      >
        <Text size="note" color="mediumContrast" center>
          Let the provider know the main reason why you wanted to schedule the appointment.
        </Text>
        <CommonTextArea
          multiline
          value={primaryConcern}
          onChangeText={primaryConcernChanged}
          placeholderText={REASON}
        />
      </BottomSheet>
    </Page>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 8, marginBottom: 24 },
  cards: { gap: 12 },
  links: { flexDirection: 'row', marginLeft: -16, marginVertical: -12 },
});
