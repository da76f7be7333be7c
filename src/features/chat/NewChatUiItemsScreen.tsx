/*
 * Lays out a chats page from fixed sample data: two segments, four filter options and a count of
 * 24. The one piece of state is whether the filter sheet is open: the button on the right opens
 * it, and the sheet's own onClosed shuts it again.
 */
import { FilterButton, FilterSheet } from 'ov-mobile-shared/src/components/appointments/FilterSheet';
import { CommonSegmentHeader } from 'ov-mobile-shared/src/components/headers/CommonSegmentHeader';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { useState } from 'react';
import type { ScreenProps } from '../../services/routing';

const segments = [
  { title: 'Active', segmentId: 'active' },
  { title: 'Archive', segmentId: 'archive' },
] as const;
const options = ['Members', 'Providers', 'Chatbots', 'Support Groups'];

/** A draft of the chats page, to try out what it is made of: nothing in it does anything. */
export function NewChatUiItemsScreen({ navigation }: ScreenProps) {
  // The sheet is rendered beside the page, not inside it, so the flag lives up here where both can
  // reach it.
  const [isFiltering, setIsFiltering] = useState(false);
  return (
    <>
      <Page
        title="Chats"
        onBack={() => navigation.goBack()}
        right={<FilterButton isActive={false} onPress={() => setIsFiltering(true)} />}
      >
        <CommonSegmentHeader segments={segments} segmentChanged={() => {}} />
      </Page>
      <FilterSheet
        isOpen={isFiltering}
        onClosed={() => setIsFiltering(false)}
        count={24}
        sections={[{ options, chosen: [], onPress: () => {} }]}
      />
    </>
  );
}
