import { useNavigation } from '@react-navigation/native';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { SectionHeading } from 'ov-mobile-shared/src/components/headers/SectionHeading';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CONNECTIONS_SEGMENTS_OPTIONS } from '../../../services/constants/kelvo';
import type { Navigation } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { useMember } from '../../../store/auth/connector';
import { connectKelvo } from '../../../store/kelvo/connector';
import { Activities, Articles, Chatbots, Groups, Providers, Services } from './carousels';
import { loadCategories } from './categories';
import { Goals } from './Goals';
import { NoPriorities } from './NoPriorities';
import { PlanItems } from './PlanItems';
import { useWeekly } from './useWeekly';

/** The home of a member who has a plan. */
export function PlanHomeComponent() {
  const { nickname } = useMember();
  const { isWaiting, checkInNow, seeProgress } = useWeekly();
  return (
    <Page isLoading={isWaiting}>
      <View style={styles.greeting}>
        <Text role="heading" face="serifProBold" size="TextH2" center>
          {nickname ? `Hi ${nickname}!` : 'Hi!'}
        </Text>
        <Text size="lead" color="mediumContrast" center>
          Another day, another step closer to your reward!
        </Text>
      </View>
      <Goals checkInNow={checkInNow} seeProgress={seeProgress} />
      <Tokens />
      <Priorities />
      <Activities />
      <Providers />
      <Services />
      <Chatbots />
      <Groups />
      <Articles />
    </Page>
  );
}

const useTokens = connectKelvo(({ kelvo }) => ({ tokens: kelvo.kelvoContext?.tokens ?? 0 }));
const SPIN = 5;

/** Leads to the prize wheel when there are enough. */
function Tokens() {
  const navigation = useNavigation<Navigation>();
  const { tokens } = useTokens();
  if (tokens < SPIN) return null;
  return (
    <View style={styles.tokens}>
      <Card onPress={() => navigation.replace(Screens.KELVO_TOKEN_SPINNER_SCREEN)}>
        <View style={styles.row}>
          <View aria-hidden style={styles.count}>
            <Picture name="tokens" size={80} />
            <Text face="manropeBold" size="TextH4" color="white" maxFontSizeMultiplier={1} style={styles.number}>
              {SPIN}
            </Text>
          </View>
          <Text face="manropeBold" size="entryTitle" style={styles.text}>
            You have <Text color="successText">{tokens} tokens</Text> available! You can spin the prize wheel.
          </Text>
        </View>
      </Card>
    </View>
  );
}

const usePlan = connectKelvo(({ kelvo }) => ({ items: kelvo.kelvoContext?.plan?.planItemsContexts }));

function Priorities() {
  const navigation = useNavigation<Navigation>();
  const { items = [] } = usePlan();
  const hasTopic = items.some(({ planItem }) => planItem.type === 'TOPIC' && planItem.referenceId);
  useEffect(() => {
    if (hasTopic) void loadCategories();
  }, [hasTopic]);
  if (!items.length) return null;
  const priorities = items.filter(({ priority }) => priority === true).slice(0, 3);
  return (
    <View>
      <SectionHeading
        title="Your priorities"
        onSeeAll={() => navigation.navigate(Screens.PLAN_HOME_DETAILS_SCREEN, { seeFullPlan: false })}
      />
      <PlanItems items={priorities} segment={CONNECTIONS_SEGMENTS_OPTIONS.PRIORITY} />
      {!priorities.length && <NoPriorities buttonText="Add to your priorities" />}
    </View>
  );
}

const styles = StyleSheet.create({
  greeting: { gap: 8, paddingTop: 20, paddingBottom: 24 },
  tokens: { marginTop: 32 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  count: { width: 80, height: 80 },
  number: { position: 'absolute', left: 26, top: 30, width: 20, textAlign: 'center' },
  text: { flex: 1 },
});
