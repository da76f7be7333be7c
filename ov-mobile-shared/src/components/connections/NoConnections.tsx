import { openLink } from '../../services/openLink';
import { EmptyState } from '../marks/EmptyState';
import { LinkText } from '../text/LinkText';
import { emptyContacts, type Segment } from './contacts';

/** In place of a list of connections that is empty. */
export function NoConnections({ segment, title }: { segment: Segment; title?: string }) {
  if (segment === 'pending') return null;
  const { email, end } = emptyContacts;
  const { text, ...shown } = emptyContacts[segment];
  return (
    <EmptyState
      picture="no-chats"
      title={title ?? shown.title}
      text={
        <>
          {text}
          <LinkText onPress={() => openLink(`mailto:${email}`)}>{email}</LinkText>
          {end}
        </>
      }
    />
  );
}
