/*
 * Draws two tabs above a list of contacts in sections, and holds no state of its own. A tap on a
 * tab only calls `sectionChanged`; until the owner passes a new `activeConnectionsVisible` and new
 * sections, the screen stays as it was. A tap on a card hands its contact to
 * `navigateToConnection`.
 */
import { SectionList, StyleSheet, View } from 'react-native';
import { colors } from '../../styles/colors';
import { Avatar } from '../avatar/Avatar';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Card } from '../cards/Card';
import { column } from '../page/column';
import { Entry } from '../rows/Entry';
import { Text } from '../text/Text';
import type { Contact } from './contacts';
import { NoConnections } from './NoConnections';

/**
 * A section's `count` is printed as given and not taken from the length of `data`, so the owner
 * has to keep the two in step.
 */
interface ConnectionsProps {
  /**
   * Puts "Active" on when true and "Past" when false, and picks the message for an empty list. It
   * isn't compared with the sections, so both have to change together.
   */
  activeConnectionsVisible: boolean;
  /** As they are to be shown. */
  activeSections: readonly { title: string; count: number; data: readonly Contact[] }[];
  navigateToConnection: (connection: Contact) => void;
  /**
   * Called while a card is being drawn, so it should be quick and change nothing.
   */
  getConnectionSubText: (connection: Contact) => string | undefined;
  /** Told of a tap on a tab: true for the active ones. The owner then changes what is shown. */
  sectionChanged: (isActive: boolean) => void;
}

/** The earlier list of connections: its owner makes the sections. */
export function Connections(props: ConnectionsProps) {
  const { activeConnectionsVisible, activeSections, sectionChanged } = props;
  const { navigateToConnection, getConnectionSubText } = props;
  // Each tab compares its own `isActive` with the current value, so exactly one is on: with false,
  // "Past" looks 'main' and "Active" 'second'. The test id is made from the text, "Active" giving
  // 'active-btn', so new wording changes the id too.
  const tab = (text: string, isActive: boolean) => (
    <View style={styles.tab}>
      <PrimaryButton
        inCard
        look={activeConnectionsVisible === isActive ? 'main' : 'second'}
        isOn={activeConnectionsVisible === isActive}
        text={text}
        testId={`${text.toLowerCase()}-btn`}
        onPress={() => sectionChanged(isActive)}
      />
    </View>
  );
  // The place in the key keeps two entries with the same `connectionId` apart, as '7 0' and '7 3'.
  // The message for an empty list needs `activeSections` itself to be empty; a section without
  // contacts still shows its header.
  return (
    <View style={styles.list}>
      <View style={[column, styles.tabs]}>
        {tab('Active', true)}
        {tab('Past', false)}
      </View>
      <SectionList
        testID="active-list-items"
        sections={activeSections}
        stickySectionHeadersEnabled={false}
        keyExtractor={({ connectionId }, place) => `${connectionId} ${place}`}
        renderSectionHeader={({ section }) => (
          <View style={styles.head}>
            <Text role="heading" face="manropeBold" size="overlineTextS" color="mediumContrast">
              {section.title.toUpperCase()}
            </Text>
            <View style={styles.count}>
              <Text size="small" color="primaryText">
                {section.count}
              </Text>
            </View>
          </View>
        )}
        renderItem={({ item }) => (
          <Card onPress={() => navigateToConnection(item)} testId="Navigate-to-connection" style={styles.card}>
            <Entry
              start={<Avatar user={item} size={50} ring="mainBlue" />}
              title={item.name}
              small={getConnectionSubText(item)}
              lines={2}
              chevron
            />
          </Card>
        )}
        ListEmptyComponent={
          activeConnectionsVisible ? (
            <NoConnections segment="active" title="You Have No Active Connections" />
          ) : (
            <NoConnections segment="past" title="You Have No Past Connections" />
          )
        }
        contentContainerStyle={[column, styles.rows]}
      />
    </View>
  );
}

/**
 * `count` is a circle for a short number and widens into a pill for a longer one, as its radius is
 * half its height.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  tabs: { flexDirection: 'row', gap: 8 },
  tab: { flex: 1 },
  rows: { paddingBottom: 70 },
  card: { marginBottom: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 20, marginBottom: 8 },
  count: {
    minWidth: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 14,
    backgroundColor: colors.primaryColorBG,
  },
});
