/*
 * Shows the chosen person, service and time as rows and sends them off as one request. The choices
 * arrive as props and are not changed here: each Edit link calls back to the owner, who is
 * expected to pass new props. The message is the one thing kept in this component. It goes out to
 * editRequestMessage together with its setter, comes back through that setter, and is joined with
 * the ids and the schedule when the footer button is pressed.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { EligibleProvider, Iso, ServiceOffering } from '../../../api/records';
import { formatTime, timeZoneName } from '../../../services/times';
import { Avatar } from '../../avatar/Avatar';
import { GradientButton } from '../../buttons/GradientButton';
import { TextLink } from '../../buttons/TextLink';
import { Page } from '../../page/Page';
import { Entries, Entry } from '../../rows/Entry';
import { Text } from '../../text/Text';
import type { AppointmentSlotRequest, OlderSchedule } from './requests';

type AppointmentConfirmDetailsComponentProps = {
  isLoading: boolean;
  /**
   * Partial, so the name falls back to an empty title. A set fixedProvider takes away the Edit
   * link, and with it the one way to changeUser.
   */
  selectedUser: Partial<EligibleProvider> & { colorCode?: string; lastModified?: Iso };
  /** It is a provider who looks: the other side is a member. */
  isProvider?: boolean;
  selectedService: Partial<ServiceOffering> & { durationText?: string };
  selectedSchedule: OlderSchedule;
  changeUser: () => void;
  changeService: () => void;
  changeSchedule: () => void;
  /** Lets somebody write, and hands the text to the setter. */
  editRequestMessage: (message: { text?: string; setText: (text: string) => void }) => void;
  requestAppointment: (request: AppointmentSlotRequest) => void;
  goBack: () => void;
};

/** The last step: all that is about to be asked for, with a message. */
export function AppointmentConfirmDetailsComponent(props: AppointmentConfirmDetailsComponentProps) {
  const { isLoading, selectedUser, isProvider = false, selectedService, selectedSchedule, goBack } = props;
  // Stays undefined until a message is written. An empty text shows the "Add message" prompt
  // again, but is sent as it is.
  const [comment, setComment] = useState<string>();
  const { slot, day, month, year, dateDesc, slotStartTime, slotEndTime } = selectedSchedule;
  // Shared by the row and its Edit link, so both open the editor with the current text.
  const write = () => props.editRequestMessage({ text: comment, setText: setComment });
  // Number turns a month such as "03" into 3, while day and year go out as the schedule holds
  // them. The time zone is read at the press. Both ids may be undefined by their types and are not
  // checked here, so the caller has to supply them.
  const request = () =>
    props.requestAppointment({
      participantId: selectedUser.userId,
      serviceId: selectedService.id,
      slot,
      day,
      month: Number(month),
      year,
      comment,
      timeZone: timeZoneName(),
    });
  // Built for both sides, but a member sees the designation in its place.
  const since = `Connected Since ${formatTime(selectedUser.lastModified ?? '', 'MMMM D, YYYY')}`;

  return (
    <Page
      isLoading={isLoading}
      onBack={goBack}
      title="Step 4 of 4"
      footer={<GradientButton text="Request Appointment" onPress={request} />}
      style={styles.page}
    >
      <Text role="heading" face="serifProBold" size="TextH3">
        Request Appointment
      </Text>
      <Text role="heading" face="manropeBold" size="TextH5">
        Confirm Details
      </Text>
      <Entries>
        <Entry
          start={<Avatar user={selectedUser} size={48} />}
          title={selectedUser.name ?? ''}
          text={isProvider ? since : selectedUser.designation}
          button={!selectedUser.fixedProvider && <TextLink text="Edit" onPress={props.changeUser} />}
        />
        <Entry
          title={selectedService.name ?? ''}
          text={`${selectedService.durationText}, $${selectedService.recommendedCost ?? 0}`}
          button={<TextLink text="Edit" onPress={props.changeService} />}
        />
        <Entry
          title={dateDesc}
          text={`${slotStartTime.time} ${slotStartTime.amPm} -> ${slotEndTime.time} ${slotEndTime.amPm}`}
          button={<TextLink text="Edit" onPress={props.changeSchedule} />}
        />
        <Entry
          title={comment || 'Add message (optional)'}
          onPress={write}
          button={<TextLink text="Edit" onPress={write} />}
        />
      </Entries>
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 } });
