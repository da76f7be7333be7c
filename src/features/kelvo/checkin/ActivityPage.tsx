import type { KelvoValueOption } from 'ov-mobile-shared/src/api/records';
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { SecondaryButton } from 'ov-mobile-shared/src/components/buttons/SecondaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Subject } from 'ov-mobile-shared/src/components/page/Subject';
import { useSystemBack } from 'ov-mobile-shared/src/components/page/useSystemBack';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { useState } from 'react';
import { View } from 'react-native';
import { mediaPicture } from '../parts/pictures';

type ActivityPageProps = {
  title: string;
  activity: KelvoValueOption;
  onBack: () => void;
  /** Leaves the way to the plan for now. */
  onPause?: () => void;
  /** Opens again what was closed over the page. */
  buttonText: string;
  onButton: () => void;
};

/** The activity that the member is about to plan, or has done. All that is asked stands in sheets over it. */
export function ActivityPage({ title, activity, onBack, onPause, buttonText, onButton }: ActivityPageProps) {
  const [hasOptions, setHasOptions] = useState(false);
  const close = () => setHasOptions(false);
  useSystemBack(onBack);
  return (
    <>
      <Page
        title={title}
        onBack={onBack}
        right={onPause && <IconButton name="more-horizontal" label="Options" onPress={() => setHasOptions(true)} />}
        footer={<PrimaryButton text={buttonText} onPress={onButton} />}
      >
        <View style={{ paddingTop: 24 }}>
          <Subject picture={mediaPicture(activity.icon)} title={activity.name} text={activity.subText} />
        </View>
      </Page>
      {onPause && (
        <BottomSheet isOpen={hasOptions} onClosed={close} label="Options">
          <SecondaryButton
            text="Pause Kelvo Onboarding"
            iconRight="pause"
            color="primaryIcon"
            iconBgColor="primaryColorBG"
            onPress={() => {
              close();
              onPause();
            }}
          />
        </BottomSheet>
      )}
    </>
  );
}
