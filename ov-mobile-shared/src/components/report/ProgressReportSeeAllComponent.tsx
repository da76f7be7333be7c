import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id, RecentActivity } from '../../api/records';
import { GET_SUPPORT_EMAIL } from '../../constants/services';
import { formatTime } from '../../services/times';
import { accents } from '../../styles/colors';
import { IconButton } from '../buttons/IconButton';
import { Card } from '../cards/Card';
import { PageTitle } from '../headers/PageTitle';
import type { Glyph } from '../icon/glyphs';
import { Bubble } from '../marks/Bubble';
import { EmptyState } from '../marks/EmptyState';
import { ListPage, type ListPageProps } from '../page/ListPage';
import { Entry } from '../rows/Entry';
import { ContentLoader } from '../skeletons/ContentLoader';
import { Text } from '../text/Text';
import { ActivitySheet } from './ActivitySheet';
import { DAY, getFormattedActivity } from './reportTexts';
import { ScoreCard } from './ScoreCard';
import type { AttemptRow, SectionRow } from './sectionRows';

type ListState = Pick<
  ListPageProps<SectionRow>,
  'rows' | 'status' | 'nextPage' | 'onNextPage' | 'onRefresh' | 'isRefreshing'
>;

interface ProgressReportSeeAllComponentProps extends ListState {
  title: string;
  section?: SectionRow['section'];
  backClicked: () => void;
  dctClicked: (dctId: Id, scorable: boolean) => void;
  dctAttemptClicked: (attempt: AttemptRow) => void;
}

const icons: Partial<Record<RecentActivity['activityType'], Glyph>> = {
  LOGIN: { name: 'log-in' },
  CONTENT: { name: 'book-open' },
  CONVERSATION: { name: 'message-circle' },
  DCT: { name: 'pie-chart' },
};

/** One part of the progress report in full. */
export function ProgressReportSeeAllComponent({
  title,
  section = 'RECENT_ACTIVITY',
  backClicked,
  dctClicked,
  dctAttemptClicked,
  ...list
}: ProgressReportSeeAllComponentProps) {
  const [selected, setSelected] = useState<RecentActivity>();
  const [isOpen, setIsOpen] = useState(false);

  const renderRow = ({ section: kind, row }: SectionRow) => {
    switch (kind) {
      case 'RECENT_ACTIVITY':
        return (
          <Card>
            <Entry
              start={<Bubble {...(icons[row.activityType] ?? { name: 'activity' })} />}
              title={getFormattedActivity(row)}
              small={row.activityTimeDifference}
              lines={2}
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
          </Card>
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
        return (
          <Card flush>
            <View style={styles.tag}>
              <Text face="manropeBold" size="entryTitle" numberOfLines={2}>
                {row.title}
              </Text>
            </View>
          </Card>
        );
    }
  };

  return (
    <>
      <ListPage
        {...list}
        onBack={backClicked}
        intro={<PageTitle title={title} />}
        list={section}
        keyExtractor={(row) => `${list.rows.indexOf(row)}`}
        renderItem={({ item }) => renderRow(item)}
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

const styles = StyleSheet.create({ tag: { padding: 16, borderLeftWidth: 4, borderColor: accents.riskTag } });
