import { MediaViewComponent } from 'ov-mobile-shared/src/components/library/MediaViewComponent';
import type { ScreenProps } from '../../services/routing';

export type MediaParams = { type?: 'image' | 'video'; uri?: string };

export const GenericMediaViewScreen = ({ route, navigation }: ScreenProps<MediaParams | undefined>) => (
  <MediaViewComponent {...route.params} goBack={navigation.goBack} />
);
