import { CommonSegmentHeader } from 'ov-mobile-shared/src/components/headers/CommonSegmentHeader';
import { ProgressBars } from 'ov-mobile-shared/src/components/headers/ProgressBars';
import { SliderSearch } from 'ov-mobile-shared/src/components/headers/SliderSearch';
import { column } from 'ov-mobile-shared/src/components/page/column';
import { PageHeader } from 'ov-mobile-shared/src/components/page/PageHeader';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { View } from 'react-native';
import { Sample } from './parts';

const wide = { marginHorizontal: -column.paddingHorizontal };

const services = ['Therapy', 'Coaching', 'Medication review'];

export function HeadersPage() {
  const [found, setFound] = useState(services);
  const [shown, setShown] = useState('');
  return (
    <>
      <Sample name="PageHeader">
        <View style={wide}>
          <PageHeader onBack={() => {}} title="Select date & time" />
        </View>
      </Sample>
      <Sample name="SliderSearch">
        <View style={wide}>
          <SliderSearch
            options={{
              screenTitle: 'Services',
              searchFieldPlaceholder: 'Search Service',
              listItems: services,
              filter: (items, query) => items.filter((item) => item.toLowerCase().includes(query.trim().toLowerCase())),
              showBack: true,
            }}
            propagate={setFound}
          />
        </View>
        <Text>{found.join(', ') || 'Nothing found'}</Text>
        <View style={wide}>
          <SliderSearch
            options={{ screenTitle: 'Step 2 of 4', stepperText: true, listItems: services, filter: (items) => items }}
            propagate={() => {}}
            hideSearchIcon
          />
        </View>
      </Sample>
      <Sample name="CommonSegmentHeader">
        <CommonSegmentHeader
          segments={[
            { title: 'Pending', segmentId: 'pending' },
            { title: 'Current', segmentId: 'current' },
            { title: 'Past', segmentId: 'past' },
          ]}
          segmentChanged={setShown}
        />
        <Text>Shown: {shown}</Text>
        <CommonSegmentHeader
          segments={[
            { title: 'Members', segmentId: 'members' },
            { title: 'Groups', segmentId: 'groups' },
          ]}
          segmentChanged={() => {}}
          sections={[{ title: 'unReadConnections', count: 2 }]}
          onBand
        />
      </Sample>
      <Sample name="ProgressBars">
        <ProgressBars totalBars={4} index={1} />
      </Sample>
    </>
  );
}
