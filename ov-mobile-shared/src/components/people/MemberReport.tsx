import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id, RecentActivity } from '../../api/records';
import { SectionHeading } from '../headers/SectionHeading';
import { activityEntry } from '../report/activityEntry';
import { RiskTag } from '../report/RiskTag';
import { ScoreCard } from '../report/ScoreCard';
import type { CompletedOutcome } from '../report/sectionRows';
import { Entries, Entry } from '../rows/Entry';
import { Text } from '../text/Text';

export interface MemberReportProps {
  isProviderApp: boolean;
  activityData?: readonly RecentActivity[];
  totalActivitiesCount?: number;
  outcomeData?: { outcomeCompletedList: readonly CompletedOutcome[]; totalOutcomeCompleted: number };
  riskTagsData?: { riskTagList: readonly { title: string }[]; totalRiskTags: number };
  seeAll: (part: { section: string; title: string; data: readonly unknown[] }) => void;
  dctDetails: (refId: Id, scorable: boolean) => void;
}

/** What a member has done lately, and how it went. */
export function MemberReport(props: MemberReportProps) {
  const { isProviderApp, activityData = [], totalActivitiesCount = 0, seeAll, dctDetails } = props;
  const { outcomeCompletedList: outcomes = [], totalOutcomeCompleted = 0 } = props.outcomeData ?? {};
  const { riskTagList: tags = [], totalRiskTags = 0 } = props.riskTagsData ?? {};
  return (
    <View>
      <Section
        title="Recent Activity"
        seeAllText={`See All(${totalActivitiesCount})`}
        onSeeAll={
          totalActivitiesCount > 3
            ? () => seeAll({ section: 'RECENT_ACTIVITY', title: 'Recent Activities', data: [] })
            : undefined
        }
        rows={
          activityData.length > 0 && (
            <Entries>
              {activityData.map((activity, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the same thing can be done twice
                <Entry key={place} {...activityEntry(activity)} />
              ))}
            </Entries>
          )
        }
      />
      <Section
        title="Outcomes Completed"
        seeAllText={`See All (${totalOutcomeCompleted})`}
        onSeeAll={
          totalOutcomeCompleted > 3
            ? () => seeAll({ section: 'OUTCOMES', title: 'Completed Outcomes', data: outcomes })
            : undefined
        }
        empty={isProviderApp ? 'No outcomes completed by member.' : 'You have no outcomes completed.'}
        rows={
          outcomes.length > 0 &&
          outcomes.map((outcome) => (
            <ScoreCard
              key={outcome.refId}
              color={outcome.colorCode as `#${string}`}
              score={outcome.latestDCTScore}
              difference={outcome.differenceDCTScore}
              title={outcome.title}
              onPress={() => dctDetails(outcome.refId, outcome.scorable)}
            />
          ))
        }
      />
      <Section
        title="Risk Tags"
        seeAllText={`See All (${totalRiskTags})`}
        onSeeAll={
          totalRiskTags > 3 ? () => seeAll({ section: 'RISK_TAGS', title: 'Risk Tags', data: tags }) : undefined
        }
        empty={isProviderApp ? 'No risk tags associated to member.' : 'No risk tags associated to you.'}
        rows={tags.length > 0 && tags.map(({ title }) => <RiskTag key={title} title={title} />)}
      />
    </View>
  );
}

interface SectionProps {
  title: string;
  seeAllText: string;
  onSeeAll?: () => void;
  empty?: string;
  rows: ReactNode;
}

function Section({ rows, empty, ...heading }: SectionProps) {
  return (
    <>
      <SectionHeading {...heading} />
      <View style={styles.rows}>{rows || (empty && <Text color="mediumContrast">{empty}</Text>)}</View>
    </>
  );
}

const styles = StyleSheet.create({ rows: { gap: 12 } });
