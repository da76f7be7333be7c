import { SearchFloatingButton } from 'ov-mobile-shared/src/components/buttons/SearchFloatingButton';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { CommonSegmentHeader } from 'ov-mobile-shared/src/components/headers/CommonSegmentHeader';
import { EmptyState } from 'ov-mobile-shared/src/components/marks/EmptyState';
import { ListPage } from 'ov-mobile-shared/src/components/page/ListPage';
import type { PageHeaderProps } from 'ov-mobile-shared/src/components/page/PageHeader';
import { Entry } from 'ov-mobile-shared/src/components/rows/Entry';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { memo, useRef, useState } from 'react';

const segments = [
  { title: 'Entries', segmentId: 'entries' },
  { title: 'Nothing', segmentId: 'nothing' },
  { title: 'Failure', segmentId: 'failure' },
] as const;

const PAGE = 4;
const entries = (first: number, count: number) => Array.from({ length: count }, (_, place) => first + place);

const Row = memo(({ number }: { number: number }) => (
  <Card>
    <Entry title={`Entry ${number}`} text={'Something about it. '.repeat(1 + (Math.abs(number * 7) % 5))} />
  </Card>
));

/** A list of 40 whose answers take a second. The third page fails once, and each refresh finds a new entry. */
export function ListsPage(header: PageHeaderProps) {
  const [list, setList] = useState<(typeof segments)[number]['segmentId']>('entries');
  const [rows, setRows] = useState<number[]>([]);
  const [status, setStatus] = useState<'loading' | 'failed'>();
  const [nextPage, setNextPage] = useState<'there' | 'loading' | 'failed'>();
  const [isRefreshing, setIsRefreshing] = useState(false);

  // What comes for a list that is no longer shown is nothing for the next one.
  const opened = useRef(0);
  const later = (answer: () => void) => {
    const mine = opened.current;
    setTimeout(() => mine === opened.current && answer(), 1000);
  };

  const open = (segment: typeof list) => {
    opened.current++;
    setIsRefreshing(false);
    setList(segment);
    setRows([]);
    setNextPage(undefined);
    setStatus('loading');
    later(() => {
      setStatus(segment === 'failure' ? 'failed' : undefined);
      if (segment !== 'entries') return;
      setRows(entries(1, PAGE));
      setNextPage('there');
    });
  };
  const refresh = () => {
    if (rows.length === 0) return open(list);
    setIsRefreshing(true);
    later(() => {
      setRows((known) => [(known[0] ?? 1) - 1, ...known]);
      setIsRefreshing(false);
    });
  };
  const goOn = () => {
    const last = rows.at(-1) ?? 0;
    setNextPage('loading');
    later(() => {
      if (last === 2 * PAGE && nextPage !== 'failed') return setNextPage('failed');
      setRows((known) => [...known, ...entries(last + 1, PAGE)]);
      setNextPage(last + PAGE < 40 ? 'there' : undefined);
    });
  };

  return (
    <ListPage
      {...header}
      top={<CommonSegmentHeader segments={segments} segmentChanged={open} />}
      list={list}
      rows={rows}
      keyExtractor={String}
      renderItem={({ item }) => <Row number={item} />}
      status={status}
      skeleton={<ContentLoader type="appt-v2" numItems={4} />}
      empty={
        <EmptyState picture="no-appointments" title="Nothing here yet" text="What you begin will wait for you here." />
      }
      onRefresh={refresh}
      isRefreshing={isRefreshing}
      nextPage={nextPage}
      onNextPage={goOn}
      floating={<SearchFloatingButton icon="plus" label="Begin something" />}
    />
  );
}
