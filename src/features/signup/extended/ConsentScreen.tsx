import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { SingleCheckListItem } from 'ov-mobile-shared/src/components/rows/SingleCheckListItem';
import { AgreementDrawer } from 'ov-mobile-shared/src/components/sheet/AgreementDrawer';
import { formatTime } from 'ov-mobile-shared/src/services/times';
import { useState } from 'react';
import { CONSENT_OPTIONS } from '../../../services/constants/signup';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { SignupPage } from '../parts/SignupPage';
import { ConsentContent } from './ConsentContent';
import type { ConsentParams } from './params';

/** With the offset from Greenwich. */
const STAMP = 'YYYY-MM-DDTHH:mm:ssZ';

/** The second part of the intake form: what the member agrees to, and when. */
export function ConsentScreen({ route, navigation }: ScreenProps<ConsentParams | undefined>) {
  const [options, setOptions] = useState(() =>
    CONSENT_OPTIONS.map(({ title }) => ({ title, checked: false, dateTime: '' })),
  );
  const [isReading, setIsReading] = useState(false);

  const tick = (ticked: string) => {
    const dateTime = formatTime(new Date(), STAMP);
    setOptions((all) =>
      all.map((option) => (option.title === ticked ? { ...option, checked: !option.checked, dateTime } : option)),
    );
  };

  const goOn = () => {
    const [hipaa, pcpRelease, qualityAssurance] = options.map(({ dateTime }) => dateTime);
    const profile = { ...route.params?.profileRequest, hipaa, pcpRelease, qualityAssurance };
    navigation.push(Screens.EXCLUSION_CRITERIA_SCREEN, {
      ...route.params,
      updateProfileRequest: { profile, file: null },
    });
  };

  return (
    <SignupPage
      onBack={() => navigation.goBack()}
      title="Before we get started we need some information."
      text="This is required to use Orvanta’s services. We are a healthcare company and store your information in a medical record. That means we keep everything confidential and secure."
      footer={
        <>
          <PrimaryButton
            text="Continue"
            testId="continue"
            disabled={!options.every(({ checked }) => checked)}
            onPress={() => setIsReading(true)}
          />
          <AgreementDrawer label="Consent" isOpen={isReading} onClosed={() => setIsReading(false)} onAgreed={goOn}>
            <ConsentContent />
          </AgreementDrawer>
        </>
      }
    >
      {options.map(({ title, checked }) => (
        <SingleCheckListItem key={title} itemTitle={title} itemSelected={checked} listPress={() => tick(title)} />
      ))}
    </SignupPage>
  );
}
