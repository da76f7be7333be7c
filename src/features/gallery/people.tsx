import {
  makeProviderProfile,
  makeProviderReview,
  makeProviderSummary,
} from 'ov-mobile-shared/src/api/examples/connections';
import type { RecentActivity } from 'ov-mobile-shared/src/api/records';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { AddConnectionsOverlay } from 'ov-mobile-shared/src/components/connections/AddConnectionsOverlay';
import { Connections } from 'ov-mobile-shared/src/components/connections/Connections';
import { getEarlierSubText } from 'ov-mobile-shared/src/components/connections/contacts';
import { InvitationComponent } from 'ov-mobile-shared/src/components/connections/InvitationComponent';
import { CommonMemberCard } from 'ov-mobile-shared/src/components/people/CommonMemberCard';
import { MemberProfileComponent } from 'ov-mobile-shared/src/components/people/MemberProfileComponent';
import { ProviderProfileComponent } from 'ov-mobile-shared/src/components/people/ProviderProfileComponent';
import { ProviderSearchComponent } from 'ov-mobile-shared/src/components/people/ProviderSearchComponent';
import { ReviewSeeAllComponent } from 'ov-mobile-shared/src/components/people/ReviewSeeAllComponent';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { useState } from 'react';
import { madeContacts } from './connections';
import { Framed, Sample } from './parts';

const say = (what: string) => () => AlertUtil.showSuccessMessage(what);

const provider = makeProviderProfile();
const reviews = Array.from({ length: 4 }, (_, place) =>
  makeProviderReview({ rating: 5 - place / 2, createdAt: `2026-12-${10 + place}T10:00:00.000Z` }),
);
const feedback = { totalReviews: 23, combinedRating: 4.7, recentReviews: reviews.slice(0, 2) };
const ofProvider = {
  provider,
  feedbackSummary: feedback,
  type: 'PRACTITIONER',
  isRequested: false,
  isLoading: false,
  branchLinksService: {
    profileQRCodeLink: async () => 'https://link.orvanta.test/maya',
    recommendProviderProfileLink: async () => say('Recommended')(),
  },
  goBack: say('Back'),
  startConversation: say('Chat'),
  connectWithProvider: say('Connect'),
  disconnectProvider: say('Disconnect'),
  navigateToAccessSelection: say('Access'),
  reviewDetailClicked: say('All reviews'),
};

const activity: RecentActivity = {
  activityType: 'CONTENT',
  activityActionType: 'CONTENT_MARKED_AS_COMPLETE',
  activityDescription: 'Read an article on %s',
  referenceText: '2026-12-20T10:00:00.000Z',
  reference: null,
  activityTime: '2026-12-20T10:00:00.000Z',
  activityTimeDifference: '2 hours ago',
};
const member = {
  isLoading: false,
  profileData: {
    fullName: 'Jonah Reed',
    name: 'Jonah',
    profilePicture: 'people/jonah.png',
    lastModified: '2026-12-01T10:00:00.000Z',
    phone: '800.555.0123',
    email: 'jonah@example.com',
    matchMakerName: 'Leila Haddad',
  },
  activityData: [activity, { ...activity, activityType: 'LOGIN', activityDescription: 'Signed in' }],
  totalActivitiesCount: 12,
  outcomeData: {
    outcomeCompletedList: [
      {
        refId: 'mood',
        title: 'Mood',
        scorable: true,
        colorCode: colors.successBG,
        latestDCTScore: 7,
        differenceDCTScore: 2,
      },
    ],
    totalOutcomeCompleted: 1,
  },
  riskTagsData: { riskTagList: [{ title: 'Sleeps badly' }], totalRiskTags: 1 },
  seeAll: say('All'),
  dctDetails: say('Outcome'),
  backClicked: say('Back'),
  connect: say('Connect'),
  disconnectProfile: say('Disconnect'),
};

const search = {
  isLoading: false,
  notFound: false,
  isConnected: false,
  isRequested: false,
  searchProvider: say('Search'),
  resetSearch: say('Cleared'),
  connect: say('Connect'),
  openProfile: say('Profile'),
  goBack: say('Back'),
};

/** Whole views of people that no screen shows, and parts that only a few do. */
export function PeoplePage() {
  const [isActive, setIsActive] = useState(true);
  const [isInviting, setIsInviting] = useState(false);
  const contacts = madeContacts(2);
  return (
    <>
      <Sample name="CommonMemberCard">
        <CommonMemberCard
          member={{ name: 'Maya Okafor', profilePicture: 'people/maya-okafor.png', userType: 'PRACTITIONER' }}
          onPress={say('Maya')}
        />
        <CommonMemberCard member={{ name: 'Jonah' }} onPress={say('Jonah')} />
      </Sample>
      <Sample name="AddConnectionsOverlay">
        <PrimaryButton look="second" text="Add somebody" onPress={() => setIsInviting(true)} />
        <AddConnectionsOverlay
          modalVisible={isInviting}
          closeOverlay={() => setIsInviting(false)}
          navigateToInvitation={say('Invite')}
        />
      </Sample>
      <Sample name="InvitationComponent">
        <Framed height={560}>
          <InvitationComponent
            invitationType="MEMBER"
            isLoading={false}
            goBack={say('Back')}
            sendInvite={say('Sent')}
          />
        </Framed>
      </Sample>
      <Sample name="Connections">
        <Framed height={400}>
          <Connections
            activeConnectionsVisible={isActive}
            activeSections={isActive ? [{ title: 'A', count: 2, data: contacts }] : []}
            navigateToConnection={say('Open')}
            getConnectionSubText={(contact) => getEarlierSubText(contact, isActive)}
            sectionChanged={setIsActive}
          />
        </Framed>
      </Sample>
      <Sample name="ProviderSearchComponent, found and not">
        <Framed height={440}>
          <ProviderSearchComponent {...search} provider={makeProviderSummary()} />
        </Framed>
        <Framed height={340}>
          <ProviderSearchComponent {...search} notFound />
        </Framed>
      </Sample>
      <Sample name="ReviewSeeAllComponent">
        <Framed height={600}>
          <ReviewSeeAllComponent
            isLoading={false}
            goBack={say('Back')}
            providerInfo={provider}
            feedbackSummary={feedback}
            reviewDetails={reviews}
            hasMore={false}
            getReviewDetails={say('More')}
            refresh={say('Refreshed')}
          />
        </Framed>
      </Sample>
      <Sample name="ProviderProfileComponent, to a member">
        <Framed height={800}>
          <ProviderProfileComponent {...ofProvider} isConnected providerAccess />
        </Framed>
      </Sample>
      <Sample name="to a matchmaker">
        <Framed height={800}>
          <ProviderProfileComponent {...ofProvider} isConnected providerAccess={false} providerApp isMatchmakerView />
        </Framed>
      </Sample>
      <Sample name="MemberProfileComponent, to the member">
        <Framed height={800}>
          <MemberProfileComponent {...member} isProviderApp={false} hasAccess />
        </Framed>
      </Sample>
      <Sample name="to a provider, with and without access">
        <Framed height={800}>
          <MemberProfileComponent {...member} isProviderApp isConnected hasAccess isMatchmakerView />
        </Framed>
        <Framed height={800}>
          <MemberProfileComponent {...member} isProviderApp isRequested />
        </Framed>
      </Sample>
    </>
  );
}
