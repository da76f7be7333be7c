/*
 * Shows one section of the progress report as a full list, whatever kind of rows it holds. The
 * rows and the state of their loading come from the caller and go straight on to `ListPage`, while
 * `renderRow` picks the look of each row by its tag. Pressing a questionnaire or an attempt calls
 * back to the caller. The details of an activity open in a sheet here, which is the only state
 * kept.
 */
import { useState } from 'react';
import type { Id, RecentActivity } from '../../api/records';
import { GET_SUPPORT_EMAIL } from '../../constants/services';
import { formatTime } from '../../services/times';
import { IconButton } from '../buttons/IconButton';
import { Card } from '../cards/Card';
import { PageTitle } from '../headers/PageTitle';
import { Bubble } from '../marks/Bubble';
import { EmptyState } from '../marks/EmptyState';
import { ListPage, type ListPageProps } from '../page/ListPage';
import { Entry, EntryOfMany } from '../rows/Entry';
import { ContentLoader } from '../skeletons/ContentLoader';
import { ActivitySheet } from './ActivitySheet';
import { activityEntry } from './activityEntry';
import { RiskTag } from './RiskTag';
import { DAY, getFormattedActivity } from './reportTexts';
import { ScoreCard } from './ScoreCard';
import type { AttemptRow, SectionRow } from './sectionRows';

/**
 * What the caller must supply for the list to load, page and refresh; none of it is changed on the
 * way to `ListPage`.
 */
type ListState = Pick<
  ListPageProps<SectionRow>,
  'rows' | 'status' | 'nextPage' | 'onNextPage' | 'onRefresh' | 'isRefreshing'
>;

interface ProgressReportSeeAllComponentProps extends ListState {
  title: string;
  /**
   * Undefined falls back to recent activity. It has to agree with the rows, since it sets how the
   * list is joined and what an empty one says, while a row is drawn by its own tag.
   */
  section?: SectionRow['section'];
  backClicked: () => void;
  dctClicked: (dctId: Id, scorable: boolean) => void;
  dctAttemptClicked: (attempt: AttemptRow) => void;
}

/** One part of the progress report in full. */
export function ProgressReportSeeAllComponent({
  title,
  section = 'RECENT_ACTIVITY',
  backClicked,
  dctClicked,
  dctAttemptClicked,
  ...list
}: ProgressReportSeeAllComponentProps) {
  // Closing turns only `isOpen` off, so the sheet keeps its activity until another one is chosen.
  const [selected, setSelected] = useState<RecentActivity>();
  const [isOpen, setIsOpen] = useState(false);

  // `section` is the tag of the union, so each case narrows `row` to its own shape. A new kind of
  // row needs a case here.
  const renderRow = ({ section: kind, row }: SectionRow, index: number) => {
    switch (kind) {
      // The ends are found by place: of 5 rows, 0 is the first and 4 the last, and a single row is
      // both. The info button is left out when `reference` is null.
      case 'RECENT_ACTIVITY':
        return (
          <EntryOfMany
            {...activityEntry(row)}
            isFirst={index === 0}
            isLast={index === list.rows.length - 1}
            button={
              row.reference !== null && (
                <IconButton
                  name="info"
                  label={`Details: ${getFormattedActivity(row)}`}
                  onPress={() => {
                    setSelected(row);
                    setIsOpen(true);
                  }}
                />
              )
            }
          />
        );
      case 'OUTCOMES':
        return (
          <ScoreCard
            color={row.colorCode as `#${string}`}
            score={row.latestDCTScore}
            difference={row.differenceDCTScore}
            title={row.title}
            onPress={() => dctClicked(row.refId, row.scorable)}
          />
        );
      case 'ASSIGNED_CONTENT':
        return (
          <Card>
            <Entry
              start={<Bubble name="book-open" />}
              title={row.title ?? ''}
              small={`assigned by ${row.assigneeName}`}
              time={row.timeDifference}
              lines={[1, 2]}
            />
          </Card>
        );
      case 'DCT_ATTEMPTS':
        return (
          <ScoreCard
            color={row.colorCode}
            score={row.score}
            title={formatTime(row.dctCompletionDate, DAY)}
            onPress={() => dctAttemptClicked(row)}
          />
        );
      case 'RISK_TAGS':
        return <RiskTag title={row.title} />;
    }
  };

  // A row's key is its place in `rows`, found by object identity, so two risk tags with the same
  // title still get different keys.
  return (
    <>
      <ListPage
        {...list}
        onBack={backClicked}
        intro={<PageTitle title={title} />}
        list={section}
        keyExtractor={(row) => `${list.rows.indexOf(row)}`}
        renderItem={({ item, index }) => renderRow(item, index)}
        joined={section === 'RECENT_ACTIVITY'}
        skeleton={<ContentLoader numItems={5} />}
        empty={
          section === 'RECENT_ACTIVITY' && (
            <EmptyState
              title="No activity"
              text={`You have no recent activity. If you don’t think this is right,  you can let us know by emailing ${GET_SUPPORT_EMAIL} and we’ll check it out for you.`}
            />
          )
        }
      />
      <ActivitySheet activity={selected} isOpen={isOpen} onClosed={() => setIsOpen(false)} />
    </>
  );
}
