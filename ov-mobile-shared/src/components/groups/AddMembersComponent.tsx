/*
 * Lets the member tick people in a searchable list and hands the chosen ids to the caller. The
 * search header narrows `connections` and puts the result into `shown`, from which the sectioned
 * rows are built anew on each render. `selected` is kept apart from `shown`, so a tick survives
 * when a search hides its row. The footer button passes the ids to `createGroup` in both modes;
 * `editMode` changes only its text.
 */
import { useState } from 'react';
import type { Connection, Id } from '../../api/records';
import { formatTime } from '../../services/times';
import { Avatar } from '../avatar/Avatar';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Card } from '../cards/Card';
import { CheckMark } from '../choices/CheckMark';
import { GroupTitle } from '../headers/GroupTitle';
import { SliderSearch } from '../headers/SliderSearch';
import { EmptyState } from '../marks/EmptyState';
import { ListPage } from '../page/ListPage';
import { Entry } from '../rows/Entry';
import { ContentLoader } from '../skeletons/ContentLoader';

type Person = Connection & { colorCode?: string };

interface AddMembersComponentProps {
  /** Who can be chosen. */
  connections: Person[];
  status?: 'loading' | 'failed';
  isLoading: boolean;
  /** The group is there already. */
  editMode: boolean;
  goBack: () => void;
  /** Gets them in the order in which they were chosen. */
  createGroup: (selectedConnections: Id[]) => void;
  refresh: () => void;
}

/**
 * The order here is the order on the page. Somebody whose `type` is none of these three gets no
 * row.
 */
const SECTIONS = [
  { title: 'PROVIDERS', type: 'PRACTITIONER' },
  { title: 'MATCH MAKERS', type: 'MATCH_MAKER' },
  { title: 'MEMBERS', type: 'PATIENT' },
] as const;

/**
 * Case and outer spaces don't count: " ANN " finds "Joanna". A blank query finds everybody, as
 * each string includes ''.
 */
const named = (people: Person[], query: string) =>
  people.filter(({ name }) => name.toLowerCase().includes(query.toLowerCase().trim()));

/** Chooses people for a group from the member's own contacts. */
export function AddMembersComponent(props: AddMembersComponentProps) {
  const { connections, status, isLoading, editMode, goBack, createGroup, refresh } = props;
  const [selected, setSelected] = useState<Id[]>([]);
  // `connections` is only the first value; later changes of it reach the list only through
  // `propagate`.
  const [shown, setShown] = useState(connections);
  // Works on the latest state, so two quick taps both count. Somebody chosen again goes to the
  // end: with [a, b], tapping a twice gives [b], then [b, a].
  const toggle = (id: Id) =>
    setSelected((before) => (before.includes(id) ? before.filter((one) => one !== id) : [...before, id]));

  // One flat list, each heading followed by its people: two practitioners and one patient make
  // five rows. Only headings have a `count`, which is how the key and the rendering tell them from
  // people.
  const rows = SECTIONS.flatMap(({ title, type }) => {
    const people = shown.filter((person) => person.type === type);
    return people.length > 0 ? [{ title, count: people.length }, ...people] : [];
  });
  return (
    <ListPage
      isLoading={isLoading}
      header={
        <SliderSearch
          options={{
            screenTitle: 'Group Members',
            searchFieldPlaceholder: 'Search Connections',
            showBack: true,
            backClicked: goBack,
            listItems: connections,
            filter: named,
          }}
          propagate={setShown}
        />
      }
      footer={
        <PrimaryButton
          text={editMode ? 'Add Members' : 'Create Group'}
          disabled={selected.length === 0}
          onPress={() => createGroup(selected)}
        />
      }
      rows={rows}
      keyExtractor={(row) => ('count' in row ? row.title : row.connectionId)}
      renderItem={({ item }) =>
        'count' in item ? (
          <GroupTitle text={item.title} count={item.count} />
        ) : (
          <Candidate person={item} isChosen={selected.includes(item.connectionId)} onPress={toggle} />
        )
      }
      status={status}
      skeleton={<ContentLoader type="chat" numItems={4} />}
      empty={<EmptyState picture="nothing-found" title="No Connections Found" />}
      onRefresh={refresh}
    />
  );
}

type CandidateProps = { person: Person; isChosen: boolean; onPress: (id: Id) => void };

/**
 * Keeps no state: the tick comes from `selected`, and a press only reports the id. Without
 * `lastModified` there is no second text.
 */
const Candidate = ({ person, isChosen, onPress }: CandidateProps) => (
  <Card role="checkbox" isChosen={isChosen} onPress={() => onPress(person.connectionId)}>
    <Entry
      start={<Avatar user={person} size={48} />}
      title={person.name}
      text={person.lastModified && `Connected Since ${formatTime(person.lastModified, 'MMM YYYY')}`}
      lines={2}
      end={<CheckMark isOn={isChosen} />}
    />
  </Card>
);
