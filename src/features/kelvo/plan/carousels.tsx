import { useNavigation } from '@react-navigation/native';
import { assetUrl } from 'ov-mobile-shared/src/clients/ContentfulClient';
import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { CardRow } from 'ov-mobile-shared/src/components/cards/CardRow';
import { PictureCard } from 'ov-mobile-shared/src/components/cards/PictureCard';
import { SeeAllCard } from 'ov-mobile-shared/src/components/cards/SeeAllCard';
import { SquareCard } from 'ov-mobile-shared/src/components/cards/SquareCard';
import { StarRow } from 'ov-mobile-shared/src/components/marks/StarRow';
import type { ReactNode } from 'react';
import { useBeginBooking, useOpenBooking } from '../../../flows/booking';
import { useOpenLiveChat } from '../../../flows/liveChat';
import { useOpenProvider } from '../../../flows/person';
import type { Navigation } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { joinedChatbots } from '../../../store/connections/chatbots';
import { connectConnections } from '../../../store/connections/connector';
import { groupConnection } from '../../../store/connections/groupConnection';
import { ActivityTile } from '../parts/ActivityTile';
import { mediaPicture } from '../parts/pictures';
import { OfferedService } from './OfferedService';
import { bookableProviders, markedArticles } from './sections';
import { useArticles } from './useArticles';

// Each reads what it shows, and is drawn anew for nothing else.

type CarouselProps = { title: string; width: number; onSeeAll: () => void; children: ReactNode };

const Carousel = ({ title, width, onSeeAll, children }: CarouselProps) => (
  <CardRow title={title} width={width} onSeeAll={onSeeAll}>
    {children}
    <SeeAllCard text={`All ${title.toLowerCase()}`} onPress={onSeeAll} />
  </CardRow>
);

const useActivities = connectConnections(({ kelvo }) => ({ activities: kelvo.kelvoContext?.activities }));

export function Activities() {
  const navigation = useNavigation<Navigation>();
  const { activities = [] } = useActivities();
  const open = (selectedActivity: string) => {
    const back = { updateCurrentIndex: () => {}, removeActivityFromAnswers: () => {} };
    navigation.navigate(Screens.KELVO_CHECK_IN_ACTIVITY, { selectedActivity, ...back, refScreen: 'UserActivities' });
  };
  return (
    <Carousel title="Activities" width={155} onSeeAll={() => navigation.navigate(Screens.KELVO_ALL_ACTIVITIES_SCREEN)}>
      {activities.map(({ activity, checkIns, schedule }) => (
        <ActivityTile
          key={activity.name}
          activity={activity}
          text={checkIns?.length ? `${checkIns.length} check-in` : 'No check-ins yet'}
          isScheduled={!!schedule}
          onPress={() => open(activity.name)}
        />
      ))}
    </Carousel>
  );
}

const useProviders = connectConnections((state) => ({ providers: bookableProviders(state) }));

export function Providers() {
  const openBooking = useOpenBooking();
  const openProvider = useOpenProvider();
  const { providers } = useProviders();
  return (
    <Carousel title="Providers" width={155} onSeeAll={() => openBooking()}>
      {providers.map(({ provider, hasAppointment }) => {
        const { userId, name, designation, combinedRating, profilePicture } = provider;
        return (
          <SquareCard
            key={userId}
            face={<Avatar user={provider} size={64} />}
            title={name}
            text={designation}
            planned={hasAppointment ? 'Appointment booked' : undefined}
            onPress={() => openProvider({ userId, name, profilePicture })}
          >
            <StarRow value={combinedRating ?? 0} size={18} />
          </SquareCard>
        );
      })}
    </Carousel>
  );
}

const useServices = connectConnections(({ appointments }) => ({ services: appointments.allServices }));

export function Services() {
  const navigation = useNavigation<Navigation>();
  const openBooking = useOpenBooking();
  const beginBooking = useBeginBooking();
  const { services } = useServices();
  return (
    <Carousel title="Services" width={318} onSeeAll={() => openBooking()}>
      {services.map((service) => {
        const providers = service.providers?.filter(Boolean) ?? [];
        const open = () =>
          navigation.navigate(Screens.APPT_SELECT_SERVICE_DETAIL_SCREEN, { selectedItem: { service, providers } });
        return (
          <OfferedService key={service.id} service={service} providers={providers} onPress={() => beginBooking(open)} />
        );
      })}
    </Carousel>
  );
}

const useChatbots = connectConnections((state) => ({ chatbots: joinedChatbots(state) }));

export function Chatbots() {
  const navigation = useNavigation<Navigation>();
  const { chatbots } = useChatbots();
  return (
    <Carousel title="Chatbots" width={241} onSeeAll={() => navigation.navigate(Screens.CHATBOT_LIST_SCREEN)}>
      {chatbots.map((contact) => (
        <PictureCard
          key={contact.connectionId}
          picture={mediaPicture(contact.avatar) ?? 'quibly'}
          title={contact.name}
          text={contact.description}
          percent={contact.progress?.percentage ?? 0}
          onPress={() => navigation.navigate(Screens.CHAT_INSTANCE, { contact })}
        />
      ))}
    </Carousel>
  );
}

const useGroups = connectConnections(({ connections }) => ({ groups: connections.allGroups }));

export function Groups() {
  const navigation = useNavigation<Navigation>();
  const openLiveChat = useOpenLiveChat();
  const { groups } = useGroups();
  return (
    <Carousel title="Groups" width={241} onSeeAll={() => navigation.navigate(Screens.ALL_GROUPS_SCREEN)}>
      {groups.map((group) => {
        const { channelUrl, name, groupImage, isGroupAnonymous, joinedGroup } = group;
        return (
          <PictureCard
            key={channelUrl}
            picture={mediaPicture(groupImage) ?? 'no-groups'}
            title={name}
            text={isGroupAnonymous ? 'Anonymous' : 'Public'}
            checked={joinedGroup ? 'Joined' : undefined}
            onPress={() =>
              joinedGroup
                ? openLiveChat(groupConnection(group))
                : navigation.navigate(Screens.GROUP_DETAIL_SCREEN, { channelUrl })
            }
          />
        );
      })}
    </Carousel>
  );
}

const useMarked = connectConnections((state) => ({
  ids: markedArticles(state),
  isOnline: state.auth.networkConnected,
}));

export function Articles() {
  const navigation = useNavigation<Navigation>();
  const { ids, isOnline } = useMarked();
  const order = { educationOrder: ids.map((slug) => ({ slug })), fromFavouriteContent: true };
  return (
    <Carousel title="Articles" width={241} onSeeAll={() => navigation.navigate(Screens.SECTION_LIST_SCREEN)}>
      {useArticles(ids, isOnline).map(({ sys, fields }) => {
        const picture = assetUrl(fields.titleImage);
        return (
          <PictureCard
            key={sys.id}
            picture={picture ? { uri: picture } : 'no-articles'}
            title={fields.title}
            text={fields.contentLengthduration && `${fields.contentLengthduration} read time`}
            onPress={() => navigation.navigate(Screens.EDUCATIONAL_CONTENT_PIECE, { contentSlug: sys.id, ...order })}
          />
        );
      })}
    </Carousel>
  );
}
