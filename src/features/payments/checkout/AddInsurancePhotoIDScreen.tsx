import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { ProgressBar } from 'ov-mobile-shared/src/components/marks/ProgressBar';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { PlatformImage } from 'ov-mobile-shared/src/components/pictures/PlatformImage';
import { PhotoSheet } from 'ov-mobile-shared/src/components/sheet/PhotoSheet';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openAboveTabs } from '../../../flows/places';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { useTask } from '../../../services/useTask';
import { connectProfile } from '../../../store/profile/connector';
import { Opening } from '../Opening';
import { type CheckoutParams, isInsured } from './params';
import { useCheckout } from './useCheckout';
import { type Side, type SidePhoto, useInsuranceRecord } from './useInsuranceRecord';

const SIDES = { FRONT: 'Front', BACK: 'Back' } as const;
const PAYER = { change: 'PAYER', confirmation: 'INSURANCE' } as const;

const usePatient = connectProfile(({ profile }) => ({ userId: profile.patient?.userId ?? '' }));

/** Ends the way to an insurance: books for members who are covered, and leads the others to the price. */
export function AddInsurancePhotoIDScreen({ route, navigation }: ScreenProps<CheckoutParams | undefined>) {
  const params = route.params ?? {};
  const { userId } = usePatient();
  const { photos, setPhoto, submit } = useInsuranceRecord(params, userId);
  const { arrange, performDangerousNavigation } = useCheckout(params, navigation);
  const { busyWith, run } = useTask();
  const [side, setSide] = useState<Side>('FRONT');
  const [isOpen, setIsOpen] = useState(false);

  const submitData = () => {
    const missing = !photos.FRONT ? 'front' : !photos.BACK ? 'back' : undefined;
    if (missing) return AlertUtil.showErrorMessage(`Please add Id card ${missing} side photo`);
    return run(async () => {
      const profile = await submit();
      if (!profile) return;
      if (!isInsured(profile)) {
        const { selectedInsurance = null } = params;
        const price = { ...params, payee: 'TRANSACTIONAL', selectedInsurance, selectedBillingProfile: profile };
        const target = { name: Screens.APPOINTMENT_ACTUAL_PRICE_SCREEN, params: price };
        return openAboveTabs(navigation, target, Screens.APPOINTMENTS_SCREEN);
      }
      if (!(await arrange({ payer: PAYER }))) return;
      AlertUtil.showSuccessMessage(`Appointment ${params.appointment ? 'confirmed' : 'requested'} successfully`);
      performDangerousNavigation();
    });
  };
  const choose = (wanted: Side) => {
    setSide(wanted);
    setIsOpen(true);
  };

  return (
    <Page
      onBack={navigation.goBack}
      isLoading={!!busyWith}
      style={styles.page}
      footer={<PrimaryButton text="Continue" onPress={submitData} />}
    >
      <Opening
        title="Add photo of ID"
        text="We need to confirm your identity. Please upload a picture of your ID such as your license or passport. You’ll need to take a photo of the front and back side."
      />
      {(['FRONT', 'BACK'] as const).map((one) => (
        <Card key={one} style={styles.side}>
          <Text role="heading" aria-level={2} face="manropeBold" size="cardName">
            {SIDES[one]} side photo
          </Text>
          <PhotoOfSide photo={photos[one]} onChoose={() => choose(one)} />
        </Card>
      ))}
      <PhotoSheet
        isOpen={isOpen}
        onClosed={() => setIsOpen(false)}
        title={`Insurance card - ${SIDES[side].toLowerCase()} side`}
        onChosen={(file) => setPhoto(side, file)}
      />
    </Page>
  );
}

function PhotoOfSide({ photo, onChoose }: { photo?: SidePhoto; onChoose: () => void }) {
  if (!photo) return <PrimaryButton look="light" inCard text="Add photo" onPress={onChoose} />;
  const percent = photo.key ? 100 : 0;
  return (
    <>
      <View style={styles.row}>
        <PlatformImage source={{ uri: photo.file.uri }} style={styles.photo} />
        {photo.key ? (
          <Text face="manropeBold" color="successText" style={styles.done}>
            Uploading successful {percent}%
          </Text>
        ) : (
          <TextLink text="Retake photo" onPress={onChoose} />
        )}
      </View>
      <ProgressBar percent={percent} height={4} color={photo.key ? 'successIcon' : 'mainPink'} label="Uploaded" />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12 },
  side: { flexGrow: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  photo: { width: 96, height: 64, borderRadius: 8 },
  done: { flex: 1 },
});
