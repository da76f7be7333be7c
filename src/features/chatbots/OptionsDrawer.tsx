import { OptionsSheet } from 'ov-mobile-shared/src/components/sheet/OptionsSheet';
import { START_NEW_CHATBOT } from '../../services/constants/chatbots';
import type { Navigation } from '../../services/routing';
import { Screens } from '../../services/Screens';
import { useMember } from '../../store/auth/connector';
import type { Connection } from '../../store/connections/types';

interface OptionsDrawerProps {
  isOpen: boolean;
  onClosed: () => void;
  contact: Connection;
  navigation: Navigation;
}

/** Where a conversation can lead besides its own course. */
export function OptionsDrawer({ isOpen, onClosed, contact, navigation }: OptionsDrawerProps) {
  const { userId, nickname } = useMember();
  const showProviderSearch = () =>
    navigation.navigate(Screens.PROVIDER_LIST_SCREEN, {
      userId,
      nickName: nickname,
      organizationId: contact.connectionId,
      organizationName: contact.name,
    });
  const showAssessment = () => navigation.navigate(Screens.TAKE_ASSESSMENT_SCREEN, { contact });
  return (
    <OptionsSheet
      isOpen={isOpen}
      onClosed={onClosed}
      options={[
        { title: 'Find Matchmakers', tone: 'pink', iconName: 'search', onPress: showProviderSearch },
        { title: START_NEW_CHATBOT, tone: 'blue', iconName: 'play', onPress: showAssessment },
      ]}
    />
  );
}
