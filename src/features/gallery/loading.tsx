import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { QuiblyGreeting } from 'ov-mobile-shared/src/components/loading/QuiblyGreeting';
import { QuiblyLoader } from 'ov-mobile-shared/src/components/loading/QuiblyLoader';
import { AppContentLoader } from 'ov-mobile-shared/src/components/skeletons/AppContentLoader';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { View } from 'react-native';
import { Sample } from './parts';

export function LoadingPage() {
  return (
    <>
      <Sample name="QuiblyLoader, over its box alone">
        <View style={{ height: 200, justifyContent: 'space-between' }}>
          <PrimaryButton text="Underneath" />
          <PrimaryButton text="Underneath" />
          <QuiblyLoader />
        </View>
      </Sample>
      <Sample name="QuiblyGreeting">
        <QuiblyGreeting />
      </Sample>
      {(
        [
          'chat',
          'chat-card',
          'appt-v2',
          'slots',
          'checklist',
          'provider-search-card',
          'next-appointment',
          'picture-beside',
          'picture',
          'person',
        ] as const
      ).map((type) => (
        <Sample key={type} name={`ContentLoader ${type}`}>
          <ContentLoader type={type} numItems={2} />
        </Sample>
      ))}
      <Sample name="ContentLoader chatBot-loader">
        <ContentLoader type="chatBot-loader" />
      </Sample>
      {(['i-statements', 'chat-bot-questions', 'chat-bot-loader'] as const).map((type) => (
        <Sample key={type} name={`AppContentLoader ${type}`}>
          <AppContentLoader type={type} />
        </Sample>
      ))}
    </>
  );
}
