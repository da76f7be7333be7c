/*
 * Turns a plan item into a title and a function that navigates to what the item refers to. The
 * hook builds a table with one opener for each kind of item, and targetOf picks from it and binds
 * the item's reference. Services and chatbots are looked up in the store and open at once, while
 * providers and topics are loaded first, through a helper that they share. Without a reference an
 * opener goes to a screen with a list or a choice instead.
 */
import { useNavigation } from '@react-navigation/native';
import type { Id } from 'ov-mobile-shared/src/api/records';
import { loadEntry, toTopicItem } from 'ov-mobile-shared/src/library/content';
import { useRef } from 'react';
import { useOpenProvider } from '../../../flows/person';
import { ask } from '../../../services/ask';
import { ProfileService } from '../../../services/ProfileService';
import type { Navigation } from '../../../services/routing';
import { Screens } from '../../../services/Screens';
import { connectConnections } from '../../../store/connections/connector';
import type { PlanItemContext } from '../parts/PlanItemCard';
import { categoryOf, metaOf } from './categories';
import { type PlanItemTarget, type TargetTable, targetOf } from './targets';

const useThings = connectConnections(({ appointments, connections }) => ({
  services: appointments.allServices,
  chatbots: connections.chatbotList,
}));

/** Tells what a plan item leads to: `targetOf(item)?.method()` opens it. */
export function usePlanTargets(): (item: PlanItemContext) => PlanItemTarget | undefined {
  // Needed for the focus test after a load as well as for the navigation itself.
  const navigation = useNavigation<Navigation>();
  const { services, chatbots } = useThings();
  const openProvider = useOpenProvider();
  // A ref and not state: it has to change at once, before the next press, and nothing is drawn
  // from it.
  const isAsking = useRef(false);

  /** What has to be asked for first opens once, and only while the member is still here. */
  const after = async <Answer>(load: () => Promise<Answer>, open: (answer: Answer) => void) => {
    // Providers and topics share this flag, so a press on a topic while a provider still loads is
    // dropped, not queued.
    if (isAsking.current) return;
    isAsking.current = true;
    // The load has to resolve even when it fails: a rejection would skip the line that frees the
    // flag, and later presses would do nothing.
    const answer = await load();
    isAsking.current = false;
    if (navigation.isFocused()) open(answer);
  };

  const openService = (id?: Id) => {
    // An id that is not among the services in the store ends at the choice of a service type.
    const service = services.find((one) => one.id === id);
    if (service) {
      // Empty entries are dropped and a missing list becomes an empty one, so the next screen gets
      // an array in either case.
      const selectedItem = { service, providers: service.providers?.filter(Boolean) ?? [] };
      navigation.navigate(Screens.APPT_SELECT_SERVICE_DETAIL_SCREEN, { selectedItem });
    } else navigation.navigate(Screens.APPT_SELECT_SERVICE_TYPE_SCREEN, { isProviderFlow: false });
  };

  const openProviderOf = (id?: Id) => {
    const chooseProvider = () =>
      navigation.navigate(Screens.REQUEST_APPT_SELECT_PROVIDER_SCREEN, { isProviderFlow: true });
    if (!id) return chooseProvider();
    void after(
      () =>
        ask(
          () => ProfileService.getProviderProfile(id),
          ({ message }) => console.warn('A provider could not be loaded', message),
        ),
      (profile) => {
        // With no profile to show, the member can still pick a provider by hand.
        if (!profile) return chooseProvider();
        const { providerId: userId, fullName: name, profileImage: profilePicture, colorCode, matchmaker } = profile;
        openProvider({ userId, name, profilePicture, colorCode, type: matchmaker ? 'MATCH_MAKER' : 'PRACTITIONER' });
      },
    );
  };

  const openTopic = (id?: Id) => {
    const openLibrary = () => navigation.navigate(Screens.SECTION_LIST_SCREEN);
    if (!id) return openLibrary();
    void after(
      () => loadEntry('topics', id),
      ({ entry, failed }) => {
        // A failed load leaves the member on the page, where another press tries again. Only an
        // answer without an entry, for a topic that is not there, leads to the library.
        if (failed) return;
        if (!entry) return openLibrary();
        // The screen takes the title as topicName, and the count of articles is kept out of its
        // parameters.
        const { topic: topicName, totalArticles: _, ...topic } = toTopicItem(entry);
        const place = { category: categoryOf(id), getMetaForSingleArticle: metaOf };
        navigation.navigate(Screens.TOPIC_CONTENT_LIST_SCREEN, { topicName, ...topic, ...place });
      },
    );
  };

  const openGroup = (channelUrl?: Id) => {
    if (!channelUrl) return navigation.navigate(Screens.ALL_GROUPS_SCREEN);
    navigation.navigate(Screens.GROUP_DETAIL_SCREEN, { channelUrl });
  };

  const openChatbot = (id?: Id) => {
    const contact = chatbots.find((one) => one.id === id);
    if (contact) navigation.navigate(Screens.CHATBOT_PROFILE, { contact });
    else navigation.navigate(Screens.CHATBOT_LIST_SCREEN);
  };

  // The type demands an opener for each kind, so a kind added to PlanItemType doesn't compile
  // until it has one here.
  const table: TargetTable = {
    SERVICE: openService,
    PROVIDER: openProviderOf,
    // The reference is a filter here, not the id of one provider. Without it the same screen opens
    // with no filter set.
    PROVIDER_TYPE: (selectedFilter) =>
      navigation.navigate(Screens.REQUEST_APPT_SELECT_PROVIDER_SCREEN, { isProviderFlow: false, selectedFilter }),
    GROUP: openGroup,
    TOPIC: openTopic,
    EDUCATION: (contentSlug) =>
      contentSlug
        ? navigation.navigate(Screens.EDUCATIONAL_CONTENT_PIECE, { contentSlug, category: '', topic: '' })
        : navigation.navigate(Screens.SECTION_LIST_SCREEN),
    ACTIVITY: () => navigation.navigate(Screens.KELVO_ALL_ACTIVITIES_SCREEN),
    CONVERSATION: openChatbot,
  };
  // The table is made anew with each render, so an opener searches the services and chatbots of
  // the render that its item was drawn in.
  return (item) => targetOf(item, table);
}
