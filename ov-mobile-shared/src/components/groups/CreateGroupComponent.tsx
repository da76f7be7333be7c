/*
 * Asks for a name and, if wanted, a picture, and hands both to the next step; it sends nothing
 * itself. Pressing the picture opens the sheet, whose choice lands in `file` and takes the place
 * of the dashed circle. "Continue" passes on both values as they stand at that moment.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FileRef } from '../../api/records';
import { colors } from '../../styles/colors';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { FloatingInputField } from '../fields/FloatingInputField';
import { Icon } from '../icon/Icon';
import { Page } from '../page/Page';
import { PlatformImage } from '../pictures/PlatformImage';
import { Press } from '../press/Press';
import { PhotoSheet } from '../sheet/PhotoSheet';

/** A group that is about to be made: its name as typed, and its picture. */
export interface NewGroup {
  name: string;
  /**
   * Null when no picture was chosen, which does not hold up "Continue".
   */
  file: FileRef | null;
}

interface CreateGroupComponentProps {
  goBack: () => void;
  navigateToAddMembers: (group: NewGroup) => void;
}

/** The first step to a new group. */
export function CreateGroupComponent({ goBack, navigateToAddMembers }: CreateGroupComponentProps) {
  // While this is empty, "Continue" is disabled; clearing the field therefore locks it again.
  const [name, setName] = useState('');
  const [file, setFile] = useState<FileRef | null>(null);
  // The sheet stays mounted beside the page and follows this flag. Choosing a picture sets only
  // `file`; the flag falls when the sheet reports `onClosed`.
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  return (
    <>
      <Page
        title="Group Information"
        onBack={goBack}
        style={styles.page}
        footer={<PrimaryButton text="Continue" disabled={!name} onPress={() => navigateToAddMembers({ name, file })} />}
      >
        <Press aria-label="Update Group Picture" onPress={() => setIsSheetOpen(true)} style={styles.picture}>
          {file ? (
            <>
              <PlatformImage source={{ uri: file.uri }} style={styles.round} />
              <View style={styles.pencil}>
                <Icon name="edit-2" size={18} color="primaryIcon" />
              </View>
            </>
          ) : (
            <View style={[styles.round, styles.empty]}>
              <Icon name="image" size={40} color="primaryIcon" />
            </View>
          )}
        </Press>
        <FloatingInputField labelText="Group Name" value={name} changeText={setName} clearText={() => setName('')} />
      </Page>
      <PhotoSheet
        round
        title="Update Group Picture"
        isOpen={isSheetOpen}
        onClosed={() => setIsSheetOpen(false)}
        onChosen={setFile}
      />
    </>
  );
}

/**
 * Each radius is half the side, 60 of 120 and 20 of 40, which makes circles. `picture` has the
 * size of `round`, so that the pencil, placed at its lower right corner, lies on the edge of the
 * photo.
 */
const styles = StyleSheet.create({
  page: { gap: 24, paddingTop: 16 },
  picture: { width: 120, height: 120, alignSelf: 'center', borderRadius: 60 },
  round: { width: 120, height: 120, borderRadius: 60 },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors.mainBlue,
    backgroundColor: colors.primaryColorBG,
  },
  pencil: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.white,
  },
});
