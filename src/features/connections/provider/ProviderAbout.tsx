/*
 * Shows a provider's approach, reviews, training and QR code as cards, with one shared bottom
 * sheet for the longer versions. The profile and the review summary come from the parent, while
 * the QR code is loaded here. A link in a card calls show, which picks the sheet's content and
 * opens it; the sheet then renders either the approach text or one of the prepared lists. Cards
 * for reviews and training are left out when they have nothing to show.
 */
import type { Id, ProviderProfile } from 'ov-mobile-shared/src/api/records';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { NotLoaded } from 'ov-mobile-shared/src/components/marks/NotLoaded';
import { RenderTextChipComponent } from 'ov-mobile-shared/src/components/marks/RenderTextChipComponent';
import { HistoryItem } from 'ov-mobile-shared/src/components/people/HistoryItem';
import { educationOf, type HistoryEntry } from 'ov-mobile-shared/src/components/people/history';
import { QRCodeComponent } from 'ov-mobile-shared/src/components/people/QRCodeComponent';
import { ReviewQuote } from 'ov-mobile-shared/src/components/people/Review';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { Fragment, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shareLinks } from '../../../links/shareLinks';
import { useScreenData } from '../../../services/useScreenData';
import type { loadFeedbackSummary } from './providerData';

interface ProviderAboutProps {
  profile: ProviderProfile;
  providerId: Id;
  /**
   * The parent owns the loading. While data is undefined and hasFailed is false, the review card
   * is absent altogether.
   */
  summary: { data?: Awaited<ReturnType<typeof loadFeedbackSummary>>; hasFailed: boolean; loadAgain: () => void };
}

/**
 * These values are also the sheet's titles, so changing one changes what the member reads.
 */
type Shown = 'Approach' | 'Recent Reviews' | 'Education';

/** How a provider works, what others say, what they have learnt. Whatever is long can be seen whole in a sheet. */
export function ProviderAbout({ profile, providerId, summary }: ProviderAboutProps) {
  // Kept apart from isOpen so that closing the sheet doesn't change its title or content. The
  // first value is never seen before show has set one, as the sheet starts closed.
  const [shown, setShown] = useState<Shown>('Approach');
  const [isOpen, setIsOpen] = useState(false);
  const qrCode = useScreenData(() => shareLinks.profileQRCodeLink(providerId), providerId);
  const { approach, providerProfile } = profile;
  const { credentials, certifications } = providerProfile ?? {};
  const education = educationOf(providerProfile);
  // A failure counts only if no data is held. When a reload fails but earlier reviews are still
  // there, they stay visible instead of the retry notice.
  const hasNoSummary = summary.hasFailed && summary.data === undefined;
  // Falls back to an empty array, so taking the first review below gives undefined and the card
  // shows neither quote nor link.
  const reviews = summary.data?.recentReviews ?? [];
  const [firstReview] = reviews;
  const [firstSchool] = education;

  // Both updates land in the same render, so the sheet opens with the new content already in
  // place.
  const show = (title: Shown) => {
    setShown(title);
    setIsOpen(true);
  };
  // filter(Boolean) takes out the parts that don't exist, so that parts.length decides whether the
  // card appears and Parted draws no line beside a gap. Without credentials, but with
  // certifications and one school, two parts remain with one line between them. The link to all
  // schools needs at least two, since the first is already shown.
  const parts = [
    credentials && <Chips key="credentials" title="Credentials" texts={credentials} />,
    certifications && <Chips key="certifications" title="Certifications" texts={certifications} />,
    firstSchool && (
      <View key="education">
        <Title text="Education" />
        <School entry={firstSchool} />
        {education.length > 1 && <Further text="See all Education" onPress={() => show('Education')} />}
      </View>
    ),
  ].filter(Boolean);
  // Both lists are built at every render, open sheet or not, so an open sheet follows new data.
  // The Exclude type makes the compiler ask for a list here whenever Shown gains a value. Reviews
  // are keyed by createdAt, which therefore has to differ between them.
  const lists: Record<Exclude<Shown, 'Approach'>, ReactNode[]> = {
    'Recent Reviews': reviews.map((review) => <ReviewQuote key={review.createdAt} review={review} />),
    // biome-ignore lint/suspicious/noArrayIndexKey: two schools may read the same
    Education: education.map((entry, index) => <School key={index} entry={entry} />),
  };
  // The approach is one text and not a list. Undefined here makes the sheet leave out the count
  // and print the text; an empty list would still count as a list and read '0 total'.
  const list = shown === 'Approach' ? undefined : lists[shown];

  return (
    <View style={styles.cards}>
      <Card>
        <View>
          <Title text="Approach" />
          <Text size="note" color="mediumContrast">
            {approach || 'No Approach'}
          </Text>
          {!!approach && <Further text="Read more" onPress={() => show('Approach')} />}
        </View>
      </Card>
      {(summary.data || hasNoSummary) && (
        <Card>
          <View>
            <Title text="Recent Reviews" />
            {hasNoSummary && <NotLoaded onRetry={summary.loadAgain} />}
            {firstReview && (
              <>
                <ReviewQuote review={firstReview} />
                <Further
                  text="See all reviews"
                  onPress={() => {
                    // Asks for fresh reviews while the sheet opens without waiting for them.
                    void summary.loadAgain();
                    show('Recent Reviews');
                  }}
                />
              </>
            )}
          </View>
        </Card>
      )}
      {parts.length > 0 && (
        <Card>
          <Parted>{parts}</Parted>
        </Card>
      )}
      <Card>
        <View style={styles.qr}>
          <Title text="Provider’s QR Code" />
          {qrCode.hasFailed && !qrCode.data ? (
            <NotLoaded onRetry={qrCode.loadAgain} />
          ) : (
            <QRCodeComponent value={qrCode.data} />
          )}
        </View>
      </Card>
      <BottomSheet
        isOpen={isOpen}
        onClosed={() => setIsOpen(false)}
        title={shown}
        found={list && `${list.length} total`}
        maxShare={0.8}
      >
        {list ? <Parted>{list}</Parted> : <Text>{approach}</Text>}
      </BottomSheet>
    </View>
  );
}

const Title = ({ text }: { text: string }) => (
  <Text role="heading" aria-level={2} face="manropeBold" size="entryTitle">
    {text}
  </Text>
);

function Chips({ title, texts }: { title: string; texts: string[] }) {
  return (
    <View>
      <Title text={title} />
      <RenderTextChipComponent renderList={texts} edge={16} />
    </View>
  );
}

function School({ entry }: { entry: HistoryEntry }) {
  // Leaving out empty dates first avoids a stray dash: '2010' and '2014' give '2010 - 2014',
  // '2010' alone stays '2010', and no dates give an empty string.
  const dates = [entry.startDate, entry.endDate].filter(Boolean).join(' - ');
  return <HistoryItem entry={entry} dates={dates} name="book" />;
}

/** Leads from the first lines of something to all of it. */
function Further({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Press onPress={onPress} style={styles.further}>
      <Text face="manropeBold" size="note" color="primaryText">
        {text}
      </Text>
      <Icon name="arrow-right" size={20} color="primaryIcon" />
    </Press>
  );
}

/** Parts of one card or sheet, with lines between them. */
function Parted({ children }: { children: ReactNode[] }) {
  // The line goes before each part except the first, so three parts get two lines and a single
  // part gets none.
  return children.map((part, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the part inside has a key of its own
    <Fragment key={place}>
      {place > 0 && <View style={styles.line} />}
      {part}
    </Fragment>
  ));
}

const styles = StyleSheet.create({
  cards: { gap: 12, marginTop: 12 },
  qr: { alignItems: 'center', paddingVertical: 8 },
  further: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    minHeight: 44,
    marginBottom: -12,
  },
  line: { height: 1, marginVertical: 8, backgroundColor: colors.borderColor },
});
