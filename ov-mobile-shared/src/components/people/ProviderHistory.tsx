import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ProviderProfile } from '../../api/records';
import { formatTime } from '../../services/times';
import { Card } from '../cards/Card';
import type { Glyph } from '../icon/glyphs';
import { Text } from '../text/Text';
import { HistoryItem } from './HistoryItem';
import { affiliationOf, educationOf, employmentOf, type HistoryEntry } from './history';

/** What a provider has learnt, and where they have worked: everything, with its pictures. */
export function ProviderHistory({ details }: { details: ProviderProfile['providerProfile'] }) {
  const { credentials, certifications } = details ?? {};
  return (
    <>
      {credentials && <Part title="Credentials">{credentials.map(line)}</Part>}
      {certifications && <Part title="Certifications">{certifications.map(line)}</Part>}
      <Stays title="Clinic Affiliation" entries={affiliationOf(details)} name="plus-square" />
      <Stays title="Past Employment" entries={employmentOf(details)} name="briefcase" />
      <Stays title="Education" entries={educationOf(details)} name="book" />
    </>
  );
}

const line = (text: string) => (
  <Text key={text} size="note">
    {text}
  </Text>
);

function Part({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Card>
      <Text role="heading" aria-level={2} face="manropeBold" size="entryTitle">
        {title}
      </Text>
      <View style={{ gap: 12 }}>{children}</View>
    </Card>
  );
}

function Stays({ title, entries, ...icon }: Glyph & { title: string; entries: HistoryEntry[] }) {
  return (
    <Part title={title}>
      {entries.map((entry, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two stays may read the same
        <HistoryItem key={place} {...icon} hasPicture entry={entry} dates={datesOf(entry)} />
      ))}
    </Part>
  );
}

const day = (date: string | undefined) => date && formatTime(date, 'MMMM D, Y');

function datesOf({ startDate, endDate }: HistoryEntry) {
  return (startDate ? `${day(startDate)} - ` : '') + (endDate ? ` ${day(endDate)}` : '');
}
