import { Page } from 'ov-mobile-shared/src/components/page/Page';
import type { ScreenProps } from '../../services/routing';

/** An answer panel opened by itself: there is no message to answer. */
export const CustomChatViewScreen = ({ navigation }: ScreenProps) => <Page onBack={() => navigation.goBack()} />;
