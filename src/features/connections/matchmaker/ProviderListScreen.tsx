/*
 * Lists the matchmakers as cards, each leading to its detail screen, with a way to contact Orvanta
 * below. Rows come from loadMatchmakers through usePages: it first asks the profile service for
 * the people, then Contentful for the backstory of each, and joins the two. The contact part
 * stands outside the status check, so it can be reached while loading and after a failure as well.
 */
import type { ProviderSummary } from 'ov-mobile-shared/src/api/records';
import { ContentfulClient } from 'ov-mobile-shared/src/clients/ContentfulClient';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { FailedState } from 'ov-mobile-shared/src/components/marks/FailedState';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { PlatformImage } from 'ov-mobile-shared/src/components/pictures/PlatformImage';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { fullSize, getAvatar } from 'ov-mobile-shared/src/services/avatars';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ask } from '../../../services/ask';
import { ProfileService } from '../../../services/ProfileService';
import type { ScreenProps } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { usePages } from '../../../services/usePages';
import { ContactDrawer } from '../ContactDrawer';

interface Matchmaker extends ProviderSummary {
  /**
   * The backstory from Contentful, trimmed. An empty string means there is none, and the card then
   * leaves the line out.
   */
  description: string;
}

/** All matchmakers, to choose one. */
export function ProviderListScreen({ navigation }: ScreenProps<object | undefined>) {
  // loadMatchmakers is defined at module level, so usePages gets the same function at every
  // render.
  const { rows: matchmakers, status, onRefresh } = usePages(loadMatchmakers);
  const [isContacting, setIsContacting] = useState(false);
  // Passes on what is already known, so the detail screen has a name and picture to go with the
  // profile it loads. An empty profileImage becomes null. No type is passed, so connecting from
  // there doesn't lead on to the provider page.
  const open = ({ userId, fullName, profileImage }: Matchmaker) =>
    navigation.navigate(Screens.MATCH_MAKER_DETAIL_SCREEN, {
      provider: { userId, name: fullName, avatar: profileImage || null },
    });
  return (
    <>
      <Page onBack={navigation.goBack} title="Matchmakers">
        {status === 'loading' ? (
          <ContentLoader type="provider-search-card" numItems={14} />
        ) : status === 'failed' ? (
          <FailedState onRetry={onRefresh} />
        ) : (
          <View style={styles.list}>
            <Text role="heading" face="serifProBold" size="TextH3">
              We’ve selected these {matchmakers.length} matchmakers for you:
            </Text>
            {matchmakers.map((matchmaker) => (
              <MatchmakerCard key={matchmaker.userId} {...matchmaker} onPress={() => open(matchmaker)} />
            ))}
          </View>
        )}
        <View style={styles.end}>
          <Text color="mediumContrast" size="lead" center>
            Don’t see someone you immediately connect with? We have plenty more.
          </Text>
          <PrimaryButton text="CONTACT ORVANTA" testId="contact-orvanta" onPress={() => setIsContacting(true)} />
        </View>
      </Page>
      <ContactDrawer isOpen={isContacting} onClosed={() => setIsContacting(false)} />
    </>
  );
}

/**
 * The card and its button share one onPress, so a press on either opens the same profile.
 */
function MatchmakerCard({ fullName, description, profileImage, onPress }: Matchmaker & { onPress: () => void }) {
  return (
    <Card
      flush
      aria-label={fullName}
      onPress={onPress}
      buttons={<PrimaryButton look="second" inCard text="View Profile" onPress={onPress} />}
    >
      <PlatformImage source={{ uri: getAvatar({ profilePicture: fullSize(profileImage) }) }} style={styles.picture} />
      <View style={styles.words}>
        <Text face="manropeBold" size="entryTitle">
          {fullName}
        </Text>
        {!!description && (
          <Text size="note" color="mediumContrast">
            {description}
          </Text>
        )}
      </View>
    </Card>
  );
}

async function loadMatchmakers() {
  const matchmakers = await ask(() => ProfileService.getAllMatchMakers());
  // Without an answer there are no rows to build. Returning undefined keeps this case apart from
  // an empty list, which would come back as rows: [].
  if (!matchmakers) return;
  // The async callback starts a request for every matchmaker at once and gives an array of
  // promises, not of rows. Fourteen matchmakers mean fourteen Contentful requests on top of the
  // first call.
  const rows = matchmakers.map(async (one): Promise<Matchmaker> => {
    const query = { content_type: 'providerDetails', 'fields.providerId': one.userId } as const;
    const { items } = await ContentfulClient.getEntries(query);
    // Only the first entry found counts. No entry, or one without a backstory, gives an empty
    // description instead of an error, so the matchmaker still appears.
    return { ...one, description: items[0]?.fields.backstory?.trim() ?? '' };
  });
  // Promise.all keeps the order of the profile service, whichever request ends first. If one
  // request rejects, the whole load rejects and no partial list is returned. Everything comes in a
  // single page, hence hasMore is false.
  return { rows: await Promise.all(rows), hasMore: false };
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  picture: { width: '100%', height: 240 },
  words: { gap: 4, paddingTop: 12, paddingHorizontal: 16, paddingBottom: 16 },
  end: { gap: 16, marginTop: 32 },
});
