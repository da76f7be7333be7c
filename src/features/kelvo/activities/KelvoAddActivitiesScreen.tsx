import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ask } from '../../../services/ask';
import { ConversationService } from '../../../services/ConversationService';
import type { ScreenProps } from '../../../services/routing';
import { useScreenData } from '../../../services/useScreenData';
import { connectKelvo } from '../../../store/kelvo/connector';
import { addActivities } from '../engine/records';
import { SoftGround } from '../parts/SoftGround';
import { Groups } from '../questions/Groups';

const useStore = connectKelvo(() => ({}));

/** Adds activities from all that the programme knows. */
export function KelvoAddActivitiesScreen({ navigation }: ScreenProps) {
  const { fetchKelvoContext, updateKelvoContext } = useStore();
  const { data: groups = [], status, loadAgain } = useScreenData(loadCatalogue);
  const [chosen, setChosen] = useState<readonly string[]>([]);

  const add = () => {
    const options = groups.flatMap(({ values }) => values).filter(({ name }) => chosen.includes(name));
    updateKelvoContext(
      (draft) => addActivities(draft, options),
      // What was refused must not look as if it were saved. Without a network it is saved later.
      ({ kind }) => kind === 'refused' && fetchKelvoContext(),
    );
    navigation.goBack();
  };
  return (
    <Page
      onBack={() => navigation.goBack()}
      backdrop={<SoftGround />}
      status={status}
      onRetry={loadAgain}
      footer={chosen.length > 0 && <PrimaryButton text="Continue" onPress={add} />}
    >
      <View style={styles.words}>
        <Text role="heading" face="serifProBold" size="TextH3">
          Add Activities
        </Text>
        <Text size="lead" color="mediumContrast">
          Add any activities that you plan to do.
        </Text>
      </View>
      <Groups
        groups={groups}
        chosen={chosen}
        onPress={(name) => setChosen(chosen.includes(name) ? chosen.filter((one) => one !== name) : [...chosen, name])}
        several
        isOfChips
        isFirstOpen={false}
      />
    </Page>
  );
}

/** The first question of the part about activities offers them all. */
async function loadCatalogue() {
  const types = await ask(
    () => ConversationService.getKelvoTypesList(),
    () => AlertUtil.showErrorMessage('Type not available'),
  );
  return types && (types.find(({ name }) => name === 'Activities')?.children[0]?.kelvoMetaData.valuesGroups ?? []);
}

const styles = StyleSheet.create({
  words: { gap: 8, paddingBottom: 24 },
});
