import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { Page, type PageProps } from 'ov-mobile-shared/src/components/page/Page';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { colors } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, View } from 'react-native';
import type { ChatbotMessageRecord } from '../../../store/chat/types';
import type { Answer } from '../useConversation';

/** Where a panel can lead. */
export type Exit = 'PAYMENT' | 'PROVIDERS_LIST' | 'SERVICES_LIST' | 'FILTERED_PROVIDER_LIST';

/** What every answer panel gets: the message that it belongs to, and the ways on from there. */
export interface PanelProps {
  message: ChatbotMessageRecord;
  onSend: (answer: Answer) => void;
  /** Asks the chatbot to go on without an answer. */
  fetchNext: () => void;
  /** Back to the messages; the conversation rests. */
  minimizePopup: () => void;
  navigateToNextScreen: (exit: Exit, filter?: string | null) => void;
  /** The chatbot has been asked to go on. */
  isAwaited: boolean;
  archive: () => void;
  /** Begins the conversation anew, unless that is refused. */
  restart: (onRefused: () => void) => void;
}

type FrameProps = Pick<PageProps, 'footer' | 'background' | 'status' | 'style' | 'children'> & {
  onBack: () => void;
};

export function FullPage({ onBack, background = 'white', ...page }: FrameProps) {
  return (
    <Page
      onBack={onBack}
      backText="Back"
      right={<IconButton name="x" label="Close" onPress={onBack} />}
      background={background}
      footerStyle={styles.ways}
      {...page}
    />
  );
}

/** Looks as if it could be pulled down. */
export function SheetPage({ onBack, ...page }: FrameProps) {
  return (
    <Page
      header={
        <View style={styles.pull}>
          <View style={styles.bar} />
          <Press aria-label="Back" onPress={onBack} style={styles.arrow}>
            <Icon name="chevron-down" size={32} color="primaryIcon" />
          </Press>
        </View>
      }
      background="white"
      footerStyle={styles.ways}
      {...page}
    />
  );
}

const styles = StyleSheet.create({
  ways: { gap: 12 },
  pull: { alignItems: 'center', paddingTop: 8 },
  bar: { width: 80, height: 4, borderRadius: 2, backgroundColor: colors.swipeBg },
  arrow: { width: 80, height: 44, alignItems: 'center', justifyContent: 'center' },
});
