/*
 * Draws a bottom sheet with two segments, one shown at a time: checkboxes for the kinds of
 * activity, or a field for a day. The segment and the day are kept here, while the caller decides
 * through `isOpen` whether the sheet is up.
 */
import { useState } from 'react';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { DateField } from '../fields/DateField';
import { CommonSegmentHeader } from '../headers/CommonSegmentHeader';
import { ControlRow } from '../rows/ControlRow';
import { BottomSheet } from '../sheet/BottomSheet';

/**
 * `as const` keeps the ids as literals, from which the type of the `segment` state is made.
 */
const segments = [
  { title: 'Categories', segmentId: 'categories' },
  { title: 'Calendar', segmentId: 'calendar' },
] as const;

const kinds = ['All activity', 'Appointment scheduled', 'Appointment completed'];

/** How the list of activities could be narrowed down. */
export function FilterActivitySheet({ isOpen, onClosed }: { isOpen: boolean; onClosed: () => void }) {
  const [segment, setSegment] = useState<(typeof segments)[number]['segmentId']>('categories');
  // Held outside the `DateField`, so the day outlasts a change to the other segment and back.
  const [day, setDay] = useState('');
  return (
    <BottomSheet
      isOpen={isOpen}
      onClosed={onClosed}
      title="Filter activity"
      found="312 total"
      footer={<PrimaryButton text="Show results" />}
    >
      <CommonSegmentHeader segments={segments} segmentChanged={setSegment} />
      {segment === 'categories' ? (
        kinds.map((title, place) => (
          <ControlRow key={title} flat title={title} kind="checkbox" isOn={place === 0} onPress={() => {}} />
        ))
      ) : (
        <DateField labelText="Day" value={day} onChange={setDay} />
      )}
    </BottomSheet>
  );
}
