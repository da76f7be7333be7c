/*
 * Shows the connections of one segment in groups by letter, with a search and a sheet of options.
 * The search narrows the active and the past list into `found`; the segment picks one of these or
 * the pending requests, and `alphabeticSections` makes the rows from it. The options button of a
 * row sets `chosen` and opens `ConnectionOptions`, which calls the actions that the owner passed
 * in.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonSegmentHeader } from '../headers/CommonSegmentHeader';
import { GroupTitle } from '../headers/GroupTitle';
import { SliderSearch } from '../headers/SliderSearch';
import { ListPage } from '../page/ListPage';
import { Page } from '../page/Page';
import { ContentLoader } from '../skeletons/ContentLoader';
import { ConnectionCardV2Component } from './ConnectionCardV2Component';
import { type ConnectionActions, ConnectionOptions } from './ConnectionOptions';
import {
  alphabeticSections,
  type Contact,
  type ContactLists,
  getConnectionSubText,
  roleOf,
  type Segment,
} from './contacts';
import { NoConnections } from './NoConnections';

type ConnectionsProps = ConnectionActions & {
  connections: ContactLists;
  isLoading: boolean;
  /** An empty list is not known to be empty. */
  hasFailed?: boolean;
  backClicked: () => void;
  refresh: () => void;
};

/**
 * Apart from `SEGMENTS`, because it is put in front of them only while there are requests.
 */
const PENDING = { title: 'Pending', segmentId: 'pending' } as const;
const SEGMENTS = [
  { title: 'Active', segmentId: 'active' },
  { title: 'Past', segmentId: 'past' },
] as const;

/** Everybody whom the member is connected with, was, or may be, by letter. */
export function ConnectionsV2Component(props: ConnectionsProps) {
  const { connections, isLoading, hasFailed = false, backClicked, refresh, ...actions } = props;
  const { activeConnections: active, pastConnections: past, pendingConnections } = connections;
  const hasPending = pendingConnections.length > 0;
  const [segment, setSegment] = useState<Segment>(hasPending ? 'pending' : 'active');
  // Holds the results for both lists, so a change of segment keeps the search. Requests don't pass
  // through it and are not searched.
  const [found, setFound] = useState({ active, past });
  const [isSearching, setIsSearching] = useState(false);
  // Stays set when the sheet closes: without a contact `ConnectionOptions` draws nothing, and its
  // second question may still be open.
  const [chosen, setChosen] = useState<Contact>();
  const [isOpen, setIsOpen] = useState(false);
  // Made once and kept as state, so that the memoised cards get the same function on each render.
  // It can't go stale, as the setters never change and the contact is an argument.
  const [openOptions] = useState(() => (contact: Contact) => {
    setChosen(contact);
    setIsOpen(true);
  });

  // A request without a name gets one from its role before the rows are made, on a copy that
  // leaves the entry in `connections` as it was. The memo keeps these copies the same objects
  // between renders, which the memoised cards rely on.
  const shown = useMemo(
    (): readonly Contact[] =>
      segment === 'pending'
        ? pendingConnections.map((entry) => ({ ...entry, name: entry.name || roleOf(entry.type) }))
        : found[segment],
    [segment, found, pendingConnections],
  );
  // One flat list: a row with a `letter` is a title, and the others carry a contact and whether it
  // is the first or last of its group.
  const rows = useMemo(() => alphabeticSections(shown), [shown]);

  // Stands after the hooks, which have to run on each render, loading or not.
  if (isLoading) return <Page isLoading />;
  return (
    <>
      <ListPage
        joined
        windowSize={2.5}
        list={`${segment} ${isSearching}`}
        header={
          <SliderSearch
            options={{
              screenTitle: 'Connections',
              searchFieldPlaceholder: 'Search Connections',
              listItems: { active, past },
              filter: (lists, query) => ({ active: named(lists.active, query), past: named(lists.past, query) }),
              showBack: true,
              backClicked,
            }}
            propagate={setFound}
            onSearch={setIsSearching}
          />
        }
        top={
          <View style={styles.segments}>
            <CommonSegmentHeader
              segments={hasPending ? [PENDING, ...SEGMENTS] : SEGMENTS}
              segmentChanged={setSegment}
            />
          </View>
        }
        rows={rows}
        keyExtractor={(row, place) => ('letter' in row ? row.letter : `${row.contact.connectionId} ${place}`)}
        renderItem={({ item }) =>
          'letter' in item ? (
            <GroupTitle isLetter text={item.letter} />
          ) : (
            <ConnectionCardV2Component
              connection={item.contact}
              subText={getConnectionSubText(item.contact, segment === 'active')}
              isFirst={item.isFirst}
              isLast={item.isLast}
              navigateToProfile={segment === 'pending' ? undefined : actions.navigateToProfile}
              openOptions={openOptions}
            />
          )
        }
        status={hasFailed ? 'failed' : undefined}
        skeleton={<ContentLoader type="chat" numItems={9} />}
        empty={<NoConnections segment={segment} />}
        onRefresh={refresh}
      />
      <ConnectionOptions
        {...actions}
        contact={chosen}
        isOpen={isOpen}
        onClosed={() => setIsOpen(false)}
        segment={segment}
        connections={connections}
      />
    </>
  );
}

/**
 * Matches anywhere in the name, without regard to case or to spaces around the query: ' an' finds
 * both "Anna" and "Joan". An empty query finds everybody.
 */
function named(contacts: readonly Contact[], query: string) {
  const wanted = query.trim().toLowerCase();
  return contacts.filter(({ name }) => name.toLowerCase().includes(wanted));
}

// Each letter brings room above it.
const styles = StyleSheet.create({ segments: { marginBottom: -16 } });
