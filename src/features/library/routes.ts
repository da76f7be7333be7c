import type { RouteTable } from '../../services/routing';
import type { ArticleParams } from './EducationalContentPiece';

export interface LibraryScreens {
  EDUCATIONAL_CONTENT_PIECE: ArticleParams | undefined;
}

export const libraryRoutes: RouteTable<LibraryScreens> = {
  EDUCATIONAL_CONTENT_PIECE: {
    load: async () => (await import('./EducationalContentPiece')).EducationalContentPiece,
  },
};
