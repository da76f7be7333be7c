import type { Id } from 'ov-mobile-shared/src/api/records';
import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { CheckMark } from 'ov-mobile-shared/src/components/choices/CheckMark';
import { SectionHeading } from 'ov-mobile-shared/src/components/headers/SectionHeading';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { Bubble } from 'ov-mobile-shared/src/components/marks/Bubble';
import { FailedState } from 'ov-mobile-shared/src/components/marks/FailedState';
import { StarRow } from 'ov-mobile-shared/src/components/marks/StarRow';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import type { PageHeaderProps } from 'ov-mobile-shared/src/components/page/PageHeader';
import { Entry } from 'ov-mobile-shared/src/components/rows/Entry';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useMinute } from 'ov-mobile-shared/src/components/times/useMinute';
import { isSameDay } from 'ov-mobile-shared/src/services/times';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ask, type Outcome } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import { useScreenData } from '../../services/useScreenData';
import { connectProfile } from '../../store/profile/connector';
import { availability, type FreeProvider, freeCareTeam } from './careTeam';

/** What the booking page takes for somebody whom the member doesn't know yet. */
const NEW = 'new';
const LONGEST_NAME = 20;

const useProviders = connectProfile(({ profile }) => ({ allProviders: profile.allProviders }));

type CareTeamPickerProps = PageHeaderProps & { memberId?: Id | null; onPicked: (provider: string) => void };

/** With whom? Somebody new, or one of the member's care team who has time. */
export function CareTeamPicker({ memberId, onPicked, ...header }: CareTeamPickerProps) {
  const now = useMinute();
  const [picked, setPicked] = useState<string>();
  const { allProviders, fetchAllProviders } = useProviders();
  const [hasTimes, setHasTimes] = useState<Outcome['kind']>();
  const { data, isLoading, hasFailed, loadAgain } = useScreenData(async () => {
    // Until they are here, those of the last time serve.
    setHasTimes(undefined);
    fetchAllProviders(({ kind }) => setHasTimes(kind));
    return memberId ? ask(() => ProfileService.getCareTeam(memberId)) : [];
  }, memberId ?? '');
  const careTeam = freeCareTeam(data ?? [], allProviders, memberId, now);
  const isWaiting = isLoading || (!hasFailed && !hasTimes);

  return (
    <Page
      {...header}
      footer={<PrimaryButton text="Continue" disabled={!picked} onPress={() => picked && onPicked(picked)} />}
    >
      <View role="radiogroup" aria-label="With whom" style={styles.list}>
        <Card isChosen={picked === NEW} onPress={() => setPicked(NEW)}>
          <Entry
            start={<Bubble name="user-plus" />}
            title="Book with a new provider"
            end={picked === NEW && <CheckMark isOn round />}
          />
        </Card>
        <SectionHeading title="My care team" />
        {careTeam.map((person) => {
          const { connectionId } = person;
          const isChosen = picked === connectionId;
          return (
            <Card key={connectionId} isChosen={isChosen} onPress={() => setPicked(connectionId)}>
              <Person person={person} now={now} isChosen={isChosen} />
            </Card>
          );
        })}
      </View>
      {careTeam.length === 0 &&
        (isWaiting ? (
          <ContentLoader numItems={3} />
        ) : hasFailed || hasTimes !== 'done' ? (
          <FailedState onRetry={loadAgain} />
        ) : (
          <Text color="mediumContrast">No care team member available</Text>
        ))}
    </Page>
  );
}

function Person({ person, now, isChosen }: { person: FreeProvider; now: number; isChosen: boolean }) {
  const { name, designation, rating, firstSlot } = person;
  const isFreeToday = isSameDay(firstSlot, now);
  return (
    <View style={styles.person}>
      <Avatar user={person} size={48} />
      <View style={styles.words}>
        <Text face="manropeBold" size="entryTitle">
          {name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME - 3)}...` : name}
        </Text>
        {rating > 0 && <StarRow value={rating} size={16} />}
        {designation && (
          <Text size="note" color="mediumContrast" numberOfLines={3}>
            {designation}
          </Text>
        )}
        <View style={styles.time}>
          <Icon
            name={isFreeToday ? 'check-circle' : 'arrow-right-circle'}
            size={16}
            color={isFreeToday ? 'successIcon' : 'neutral100Icon'}
          />
          <Text size="small" color={isFreeToday ? 'successText' : 'mediumContrast'}>
            {availability(firstSlot, now)}
          </Text>
        </View>
      </View>
      {isChosen && <CheckMark isOn round />}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 4 },
});
