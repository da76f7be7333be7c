import { EmptyState } from '../marks/EmptyState';
import { emptyContacts, type Segment } from './contacts';

/** In place of a list of connections that is empty. */
export function NoConnections({ segment, title }: { segment: Segment; title?: string }) {
  if (segment === 'pending') return null;
  const shown = emptyContacts[segment];
  return <EmptyState picture="no-chats" title={title ?? shown.title} text={shown.text} />;
}
