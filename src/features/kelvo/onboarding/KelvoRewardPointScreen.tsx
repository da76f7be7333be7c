import type { KelvoType } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { PlatformImage } from 'ov-mobile-shared/src/components/pictures/PlatformImage';
import { sourceOf } from 'ov-mobile-shared/src/components/pictures/pictures';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import type { TypeContent } from '../parts/typeContent';
import { useCompletion } from './useCompletion';

export interface RewardParams {
  /** The part that is done. The weekly check-in has only a name. */
  kelvoTypeData: Pick<KelvoType, 'id' | 'name'> | { id?: undefined; name: 'sundayCheckIn' };
  contentfulData?: Pick<TypeContent, 'tokenText' | 'tokenSubText'> | null;
}

/** Celebrates a token, and closes the part that it was earned with. */
export function KelvoRewardPointScreen({ route, navigation }: ScreenProps<RewardParams>) {
  const { kelvoTypeData: part, contentfulData } = route.params;
  const { complete, isSaving } = useCompletion(part.id);
  // On a short screen the words come first.
  const size = useWindowDimensions().height < 640 ? 144 : 232;
  const isWeekly = part.name === 'sundayCheckIn';
  const goHome = () => navigation.navigate(Screens.SERVICE_LIST_SCREEN);

  const footer =
    part.name === 'Plan' ? (
      <MainButton
        text="Finish & spin the wheel"
        onPress={() => complete(() => navigation.reset({ routes: [{ name: Screens.KELVO_TOKEN_SPINNER_SCREEN }] }))}
      />
    ) : isWeekly ? (
      <MainButton text="Continue" onPress={goHome} />
    ) : (
      <>
        <PrimaryButton
          text="I need a break"
          bgColor="paleOnCelebration"
          textColor="white"
          onPress={() => complete(goHome)}
        />
        <MainButton
          text="Continue"
          onPress={() => complete(() => navigation.navigate(Screens.KELVO_ON_BOARDING_PROGRESS_SCREEN))}
        />
      </>
    );
  return (
    <Page
      background="celebration"
      statusBar="light"
      backdrop={<PlatformImage source={sourceOf('celebration')} style={styles.confetti} />}
      isLoading={isSaving}
      footer={<View style={styles.buttons}>{footer}</View>}
      style={styles.content}
    >
      <Picture name={part.name === 'Plan' || isWeekly ? 'plan-done' : 'part-done'} size={size} style={styles.picture} />
      <Text role="heading" face="serifProBold" size="TextH2" color="white" center>
        {contentfulData?.tokenText ?? 'You have earned 1 token!'}
      </Text>
      <Text size="lead" color="white" center>
        {contentfulData?.tokenSubText}
      </Text>
    </Page>
  );
}

const MainButton = (props: { text: string; onPress: () => void }) => (
  <PrimaryButton {...props} bgColor="white" textColor="celebration" />
);

const styles = StyleSheet.create({
  confetti: { position: 'absolute', top: 0, width: '100%', aspectRatio: 360 / 260 },
  buttons: { gap: 12 },
  content: { alignItems: 'center', justifyContent: 'center', gap: 12, paddingTop: 40 },
  picture: { marginBottom: 20 },
});
