// One file for the browser to fetch: these screens lead to each other, and share most of what they draw.
export { AssignableContentList } from './AssignableContentList';
export { EducationalContentPiece } from './EducationalContentPiece';
export { EducationReadDetailsScreen } from './EducationReadDetailsScreen';
export { FeedbackScreen } from './FeedbackScreen';
export { GenericMediaViewScreen } from './GenericMediaViewScreen';
export { SectionListScreen } from './SectionListScreen';
export { TopicContentListScreen } from './TopicContentListScreen';
export { TopicListScreen } from './TopicListScreen';
