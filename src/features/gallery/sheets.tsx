import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { SecondaryButton } from 'ov-mobile-shared/src/components/buttons/SecondaryButton';
import { CommonTextArea } from 'ov-mobile-shared/src/components/fields/CommonTextArea';
import { ChoiceList } from 'ov-mobile-shared/src/components/rows/ChoiceList';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { ConfirmDialog } from 'ov-mobile-shared/src/components/sheet/ConfirmDialog';
import { OptionsSheet } from 'ov-mobile-shared/src/components/sheet/OptionsSheet';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { PrivacyDrawer } from '../signup/PrivacyDrawer';

type Shown = 'sheet' | 'long' | 'options' | 'question' | 'privacy';

const topics = ['Anxiety', 'Sleep', 'Alcohol', 'Grief', 'Family', 'Work', 'Money', 'Pain', 'Loneliness', 'Anger'];

export function SheetsPage() {
  const [shown, setShown] = useState<Shown>();
  const [chosen, setChosen] = useState(['Sleep']);
  const close = () => setShown(undefined);
  return (
    <>
      <SecondaryButton text="Open a sheet" onPress={() => setShown('sheet')} />
      <SecondaryButton text="Open a long sheet" onPress={() => setShown('long')} />
      <SecondaryButton text="Open the options" onPress={() => setShown('options')} />
      <SecondaryButton text="Ask a question" onPress={() => setShown('question')} />
      <SecondaryButton text="Agree to the privacy policy" onPress={() => setShown('privacy')} />
      <SecondaryButton text="Show a message" onPress={() => AlertUtil.showSuccessMessage('Your message was sent')} />
      <BottomSheet isOpen={shown === 'sheet'} onClosed={close} title="What would help you?">
        <Text color="mediumContrast">A swipe down from the upper edge closes it.</Text>
        <CommonTextArea multiline placeholderText="Write as much as you like" />
        <SecondaryButton text="Send" onPress={() => AlertUtil.showErrorMessage('That could not be sent')} />
      </BottomSheet>
      <BottomSheet
        isOpen={shown === 'long'}
        onClosed={close}
        title="Filter Providers"
        found="12 total"
        footer={<PrimaryButton text="Show 12 providers" onPress={close} />}
      >
        <ChoiceList choices={topics.map((title) => ({ title }))} selected={chosen} onChange={setChosen} />
      </BottomSheet>
      <OptionsSheet
        isOpen={shown === 'options'}
        onClosed={close}
        title="Appointment"
        options={[
          { title: 'Add to calendar', iconName: 'calendar', iconBackground: 'primaryIcon' },
          {
            title: 'Cancel the appointment',
            iconName: 'x',
            iconBackground: 'errorIcon',
            onPress: () => setShown('question'),
          },
        ]}
      />
      <PrivacyDrawer isOpen={shown === 'privacy'} onClosed={close} onAgreed={close} />
      <ConfirmDialog
        isBad
        isOpen={shown === 'question'}
        title="Cancel this appointment?"
        text="Your provider will be told at once."
        confirmText="Yes, cancel it"
        cancelText="Keep it"
        onConfirm={close}
        onCancel={close}
      />
    </>
  );
}
