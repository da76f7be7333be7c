import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { ProgressRing } from 'ov-mobile-shared/src/components/marks/ProgressRing';
import { RenderTextChipComponent } from 'ov-mobile-shared/src/components/marks/RenderTextChipComponent';
import { StarRow } from 'ov-mobile-shared/src/components/marks/StarRow';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { AVATAR_COLOR_ARRAY } from 'ov-mobile-shared/src/constants/pictures';
import { useState } from 'react';
import { View } from 'react-native';
import { Sample } from './parts';

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 } as const;

export function MarksPage() {
  const [stars, setStars] = useState(4);
  return (
    <>
      <Sample name="Avatar">
        <View style={row}>
          <Avatar user={{ name: 'Amara' }} size={48} isOnline />
          <Avatar user={{ name: 'Henrik', colorCode: AVATAR_COLOR_ARRAY[0] }} size={48} isOnline={false} />
          <Avatar user={{ name: 'Mei', profilePicture: 'data:,' }} size={48} />
          <Avatar user={{ name: 'Quibly', type: 'CHAT_BOT' }} size={50} ring="mainBlue" />
          <Avatar user={{ name: 'Yusuf' }} size={80} color={AVATAR_COLOR_ARRAY[3]} />
        </View>
      </Sample>
      <Sample name="StarRow">
        <StarRow value={3.75} />
        <StarRow value={stars} size={40} onChange={setStars} />
      </Sample>
      <Sample name="RenderTextChipComponent">
        <RenderTextChipComponent
          renderList={['Anxiety', 'Sleep', 'Alcohol', 'Grief and everything that comes with it', 'Family']}
        />
      </Sample>
      <Sample name="ProgressRing">
        <View style={row}>
          <ProgressRing percent={0} size={64} />
          <ProgressRing percent={40} size={64} color="mainPink">
            <Text size="captionText">40%</Text>
          </ProgressRing>
          <ProgressRing percent={100} size={80} width={8} color="successIcon" />
        </View>
      </Sample>
      <Sample name="EmptyState">
        <EmptyState
          picture="no-chats"
          title="No chats yet"
          text="When somebody writes to you, you will find it here."
          buttonText="Find a provider"
        />
      </Sample>
    </>
  );
}
