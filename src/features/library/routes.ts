import type { RouteTable } from '../../services/routing';
import type { AssignableParams } from './AssignableContentList';
import type { ArticleParams } from './EducationalContentPiece';
import type { FeedbackParams } from './FeedbackScreen';
import type { MediaParams } from './GenericMediaViewScreen';
import type { SectionListParams } from './SectionListScreen';
import type { TopicListParams } from './TopicListScreen';
import type { ArticleListParams } from './targets';

export interface LibraryScreens {
  SECTION_LIST_SCREEN: SectionListParams | undefined;
  TOPIC_LIST_SCREEN: TopicListParams | undefined;
  TOPIC_CONTENT_LIST_SCREEN: ArticleListParams | undefined;
  ASSIGNABLE_CONTENT_LIST: AssignableParams | undefined;
  EDUCATIONAL_CONTENT_PIECE: ArticleParams | undefined;
  EDUCATION_READ_DETAILS_SCREEN: undefined;
  GENERIC_MEDIA_VIEW: MediaParams | undefined;
  FEEDBACK_SCREEN: FeedbackParams | undefined;
}

export const libraryRoutes: RouteTable<LibraryScreens> = {
  SECTION_LIST_SCREEN: { load: async () => (await import('./screens')).SectionListScreen },
  TOPIC_LIST_SCREEN: { load: async () => (await import('./screens')).TopicListScreen },
  TOPIC_CONTENT_LIST_SCREEN: { load: async () => (await import('./screens')).TopicContentListScreen },
  ASSIGNABLE_CONTENT_LIST: { load: async () => (await import('./screens')).AssignableContentList },
  EDUCATIONAL_CONTENT_PIECE: { load: async () => (await import('./screens')).EducationalContentPiece },
  EDUCATION_READ_DETAILS_SCREEN: {
    load: async () => (await import('./screens')).EducationReadDetailsScreen,
  },
  GENERIC_MEDIA_VIEW: { load: async () => (await import('./screens')).GenericMediaViewScreen },
  FEEDBACK_SCREEN: { load: async () => (await import('./screens')).FeedbackScreen },
};
