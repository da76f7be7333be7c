import type { Id, ProviderProfile, ServiceOffering } from 'ov-mobile-shared/src/api/records';
import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { RatingComponent } from 'ov-mobile-shared/src/components/marks/RatingComponent';
import { RenderTextChipComponent } from 'ov-mobile-shared/src/components/marks/RenderTextChipComponent';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Subject } from 'ov-mobile-shared/src/components/page/Subject';
import { reviewCount } from 'ov-mobile-shared/src/components/people/Review';
import { OptionsSheet } from 'ov-mobile-shared/src/components/sheet/OptionsSheet';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { fullSize } from 'ov-mobile-shared/src/services/avatars';
import { durationText } from 'ov-mobile-shared/src/services/times';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOpenBooking } from '../../../flows/booking';
import { type ProviderRef, usePerson } from '../../../flows/person';
import type { Navigation } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { useScreenData } from '../../../services/useScreenData';
import { ProviderAbout } from './ProviderAbout';
import { ProviderServices } from './ProviderServices';
import { loadFeedbackSummary } from './providerData';

interface ProviderViewProps {
  provider: ProviderRef & { userId: Id };
  profile: ProviderProfile;
  hasServices: boolean;
  /** The one that the member has come by. */
  chosenService: Partial<ServiceOffering> | null;
  navigation: Navigation;
}

export function ProviderView({ provider, profile, hasServices, chosenService, navigation }: ProviderViewProps) {
  const { userId, type } = provider;
  const [hasOptions, setHasOptions] = useState(false);
  const person = usePerson(userId);
  const openBooking = useOpenBooking();
  const summary = useScreenData(() => loadFeedbackSummary(userId), userId);

  const book = (serviceId?: Id) => openBooking({ provider, serviceId: serviceId ?? chosenService?.id });
  const connect = () =>
    person.connect(() => {
      person.allowAccess(true);
      if (type && type !== 'PRACTITIONER') navigation.navigate(Screens.MATCH_MAKER_DETAIL_SCREEN, { provider });
    });
  const picture = fullSize(profile.profileImage || provider.profilePicture || provider.avatar);
  const name = profile.fullName || provider.name || '';
  const rating = summary.data?.combinedRating ?? 0;

  return (
    <>
      <Page
        isLoading={person.isLoading}
        onBack={navigation.goBack}
        right={<IconButton name="more-horizontal" label="More" onPress={() => setHasOptions(true)} />}
        footer={
          (person.isConnected || chosenService) && (
            <View style={styles.footer}>
              {chosenService && <ChosenService {...chosenService} />}
              {person.isConnected && (
                <PrimaryButton look="main" text="Book Appointment" iconName="calendar" onPress={() => book()} />
              )}
            </View>
          )
        }
      >
        <Subject
          face={
            <Avatar
              user={{ name, profilePicture: picture, colorCode: provider.colorCode ?? person.colorCode }}
              size={120}
            />
          }
          title={name}
          text={profile.designation}
        >
          <View style={styles.rating}>
            {summary.data !== undefined && (
              <>
                <RatingComponent startingValue={rating} defaultRating={rating} />
                <Text size="note" color="mediumContrast">
                  {reviewCount(summary.data?.totalReviews ?? 0)}
                </Text>
              </>
            )}
          </View>
          <RenderTextChipComponent renderList={profile.speciality} />
        </Subject>
        {hasServices && <ProviderServices providerId={userId} onBook={book} />}
        <ProviderAbout profile={profile} providerId={userId} summary={summary} />
        <View style={styles.buttons}>
          {!person.isConnected && !person.isRequested && (
            <PrimaryButton look="second" text="Connect" iconName="link" onPress={connect} />
          )}
          <PrimaryButton look="second" text="Recommend" iconName="thumbs-up" onPress={person.recommend} />
        </View>
      </Page>
      <OptionsSheet
        isOpen={hasOptions}
        onClosed={() => setHasOptions(false)}
        options={[
          { title: 'Recommend', iconName: 'upload', tone: 'pink', onPress: person.recommend },
          person.isConnected && {
            title: 'Go to chat',
            iconName: 'message-circle',
            tone: 'blue',
            onPress: person.openChat,
          },
          person.isConnected && {
            title: 'Schedule Appointment',
            iconName: 'calendar',
            tone: 'blue',
            onPress: () => book(),
          },
          person.isConnected && {
            title: 'Disconnect',
            iconName: 'disconnect',
            type: 'AntDesign',
            tone: 'bad',
            onPress: person.disconnect,
          },
          !person.isConnected &&
            !person.isRequested && { title: 'Connect', iconName: 'link', tone: 'blue', onPress: connect },
        ]}
      />
    </>
  );
}

function ChosenService({ name, duration = 0 }: Partial<ServiceOffering>) {
  return (
    <View>
      <Text face="manropeBold">{name}</Text>
      <Text size="small" color="mediumContrast">
        {durationText(duration)} session
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  rating: { alignItems: 'center', minHeight: 44, marginTop: 8 },
  footer: { gap: 12 },
  buttons: { gap: 12, marginTop: 12 },
});
