import { ActionDrawerItem } from 'ov-mobile-shared/src/components/rows/ActionDrawerItem';
import { EmptyContent } from 'ov-mobile-shared/src/components/rows/EmptyContent';
import { RenderScrollableBoxListComponent } from 'ov-mobile-shared/src/components/rows/RenderScrollableBoxListComponent';
import { SingleCheckListItem } from 'ov-mobile-shared/src/components/rows/SingleCheckListItem';
import { useState } from 'react';
import { View } from 'react-native';
import { Sample } from './parts';

export function RowsPage() {
  const [chosen, setChosen] = useState('Morning  (9 am - 12 pm)');
  return (
    <>
      <Sample name="ActionDrawerItem">
        <View>
          <ActionDrawerItem title="share profile" iconBackground="primaryIcon" iconName="share" />
          <ActionDrawerItem title="Report a problem" iconBackground="secondaryIcon" iconName="flag" />
        </View>
      </Sample>
      <Sample name="SingleCheckListItem">
        <View>
          {[
            'Morning  (9 am - 12 pm)',
            'Afternoon  (12 pm - 3 pm)',
            'I would rather say what suits me in a message',
          ].map((title) => (
            <SingleCheckListItem
              key={title}
              single
              itemTitle={title}
              itemSelected={chosen === title}
              listPress={() => setChosen(title)}
            />
          ))}
        </View>
      </Sample>
      <Sample name="RenderScrollableBoxListComponent">
        <RenderScrollableBoxListComponent
          renderList={[
            { title: 'First talk', duration: '30 minutes' },
            { title: 'Therapy', duration: '1 hour' },
            { title: 'Coaching', duration: '45 minutes' },
          ]}
        />
      </Sample>
      <Sample name="EmptyContent">
        <EmptyContent message="No Education Topics Found" />
      </Sample>
    </>
  );
}
