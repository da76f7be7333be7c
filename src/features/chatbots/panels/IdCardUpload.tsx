import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { OptionsSheet } from 'ov-mobile-shared/src/components/sheet/OptionsSheet';
import { unframed } from 'ov-mobile-shared/src/components/sheet/Overlay';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullPage, type PanelProps } from './panel';
import { useFirstRead } from './useFirstRead';

/** Tells of the photos that the service will need. It collects none. */
export function IdCardUpload({ minimizePopup }: PanelProps) {
  const [isOpen, setOpen] = useState(false);
  const titleRef = useFirstRead();
  return (
    <FullPage
      onBack={minimizePopup}
      background="screenBG"
      footer={
        <View>
          <Side title="Front side photo" text="Add front side photo" onPress={() => setOpen(true)} />
          <Side title="Back side photo" text="Add back side photo" />
        </View>
      }
    >
      <Text ref={titleRef} tabIndex={-1} role="heading" face="serifProBold" size="TextH3" style={unframed}>
        Add your ID card
      </Text>
      <Text size="bodyTextS" color="mediumContrast" style={styles.time}>
        5 minutes
      </Text>
      <Text size="bodyTextM">
        We need to confirm your identity. Please upload a picture of your ID such as your license or passport. You’ll
        need to take a photo of the front and back side.
      </Text>
      <OptionsSheet
        isOpen={isOpen}
        onClosed={() => setOpen(false)}
        title="ID card - front side"
        options={[
          { title: 'Take a photo', tone: 'blue', iconName: 'camera' },
          { title: 'Select from gallery', tone: 'pink', iconName: 'image' },
        ]}
      />
    </FullPage>
  );
}

function Side({ title, text, onPress }: { title: string; text: string; onPress?: () => void }) {
  return (
    <View style={styles.side}>
      <Text face="manropeBold" size="bodyTextM">
        {title}
      </Text>
      <Press onPress={onPress} style={styles.add}>
        <Text face="manropeMedium" size="linkTextM" color="primaryText">
          {text}
        </Text>
        <Icon name="plus-circle" color="primaryIcon" />
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  time: { marginTop: 4, marginBottom: 16 },
  side: { marginTop: 24 },
  add: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, marginTop: 8 },
});
