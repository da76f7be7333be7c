import { Pair } from 'ov-mobile-shared/src/components/buttons/Pair';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { NOT_JOINED } from 'ov-mobile-shared/src/components/groups/GroupCallComponent';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Sky } from 'ov-mobile-shared/src/components/page/Sky';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useLines } from 'ov-mobile-shared/src/components/text/useLines';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, View } from 'react-native';
import { doorTo } from '../../flows/session';
import { ask } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import type { ScreenProps } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { useScreenData } from '../../services/useScreenData';
import { type CallParams, type CallPartner, useCallPartner } from './callPartner';

const rulesFor = ({
  isAdmin,
  rulesEnabled,
  groupRuleSettings,
}: Pick<CallPartner, 'isAdmin' | 'rulesEnabled' | 'groupRuleSettings'>) =>
  !isAdmin && rulesEnabled ? groupRuleSettings : undefined;

/** Stands before a group's call, for those who have rules to accept. */
export function GroupRulesAcceptScreen({ route, navigation }: ScreenProps<CallParams>) {
  const connection = useCallPartner(route.params);
  const lines = useLines();

  const goOn = async (partner: CallPartner) => {
    const screen = await doorTo(Screens.GROUP_CALL_SCREEN);
    if (navigation.isFocused()) navigation.replace(screen, { connection: partner, groupCall: true });
  };
  const loadGroup = () =>
    ask(
      () => ProfileService.getGroupDetails(connection.channelUrl),
      () => {
        if (partner || !navigation.isFocused()) return;
        AlertUtil.showErrorMessage(NOT_JOINED);
        navigation.goBack();
      },
    );
  /** Gives a group with rules, or nothing when it has gone on or back without them. */
  const load = async (): Promise<CallPartner | undefined> => {
    if (connection.type === 'CARE_TEAM') return void goOn(connection);
    // From its chat the group comes along. It may be as old as that: it can show its rules, but let nobody past them.
    if (rulesFor(connection)) return connection;
    const group = await loadGroup();
    if (!group) return;
    const { groupAnonymous, isAdmin, rulesEnabled, groupRuleSettings, groupDonationSettings } = group;
    const details = { groupAnonymous, isAdmin, rulesEnabled, groupRuleSettings, groupDonationSettings };
    const loaded = { ...connection, ...details };
    return rulesFor(loaded) ? loaded : void goOn(loaded);
  };
  const { data: partner } = useScreenData(load, connection.channelUrl);
  const settings = partner && rulesFor(partner);
  if (!settings) return <Page status="loading" backdrop={<Sky />} onBack={navigation.goBack} />;

  return (
    <Page
      backdrop={<Sky />}
      onBack={navigation.goBack}
      footer={
        <Pair>
          <View style={styles.no}>
            <TextLink text="I don't agree" onPress={navigation.goBack} />
          </View>
          <PrimaryButton text="I Agree" onPress={() => void goOn(partner)} />
        </Pair>
      }
    >
      <Text role="heading" face="serifProBold" size="TextH2" center>
        {'Group\nSession Rules'}
      </Text>
      <Text size="lead" color="mediumContrast" center style={styles.description}>
        {settings.description}
      </Text>
      <View role="list" style={styles.rules}>
        {settings.rules.map(({ ruleId, description }, place) => (
          <View key={ruleId} role="listitem">
            <Card style={styles.rule}>
              <View style={styles.words}>
                <View style={styles.tile}>
                  <Text face="manropeBold" size="TextH4" color="primaryText" maxFontSizeMultiplier={1.3}>
                    {place + 1}
                  </Text>
                </View>
                <Text numberOfLines={lines(2)} style={styles.text}>
                  {description}
                </Text>
              </View>
            </Card>
          </View>
        ))}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  description: { maxWidth: 300, alignSelf: 'center', marginTop: 8, marginBottom: 24 },
  rules: { gap: 12 },
  rule: { minHeight: 80 },
  words: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 16 },
  tile: {
    minWidth: 40,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.primaryColorBG,
  },
  text: { flex: 1 },
  no: { minHeight: 64, justifyContent: 'center' },
});
