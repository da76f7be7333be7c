import type { RouteTable } from '../../services/routing';
import type { AssignableParams } from './AssignableContentList';
import type { ArticleParams } from './EducationalContentPiece';
import type { SectionListParams } from './SectionListScreen';
import type { ArticleListParams } from './targets';

export interface LibraryScreens {
  SECTION_LIST_SCREEN: SectionListParams | undefined;
  TOPIC_CONTENT_LIST_SCREEN: ArticleListParams | undefined;
  EDUCATIONAL_CONTENT_PIECE: ArticleParams | undefined;
  ASSIGNABLE_CONTENT_LIST: AssignableParams | undefined;
}

export const libraryRoutes: RouteTable<LibraryScreens> = {
  SECTION_LIST_SCREEN: { load: async () => (await import('./SectionListScreen')).SectionListScreen },
  TOPIC_CONTENT_LIST_SCREEN: { load: async () => (await import('./TopicContentListScreen')).TopicContentListScreen },
  EDUCATIONAL_CONTENT_PIECE: { load: async () => (await import('./EducationalContentPiece')).EducationalContentPiece },
  ASSIGNABLE_CONTENT_LIST: { load: async () => (await import('./AssignableContentList')).AssignableContentList },
};
