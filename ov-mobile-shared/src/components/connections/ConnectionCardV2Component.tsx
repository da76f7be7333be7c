/*
 * Fits one contact into a row of a grouped list, with an avatar, a name, a line below it and a
 * button for its options. It is memoised and is drawn again only when a prop is no longer the same
 * object or value. The callbacks get the contact as an argument, so a list can hand one function
 * to all its rows.
 */
import { memo } from 'react';
import { Avatar } from '../avatar/Avatar';
import { IconButton } from '../buttons/IconButton';
import { EntryOfMany } from '../rows/Entry';
import type { Contact } from './contacts';

interface ConnectionCardProps {
  connection: Contact;
  subText?: string;
  isFirst: boolean;
  isLast: boolean;
  /** Without it the row itself can't be pressed. */
  navigateToProfile?: (connection: Contact) => void;
  /**
   * Keep this function the same between renders, or `memo` saves nothing.
   */
  openOptions: (connection: Contact) => void;
}

/** One of the member's connections in their list. */
export const ConnectionCardV2Component = memo(function ConnectionCard(props: ConnectionCardProps) {
  const { connection, subText, isFirst, isLast, navigateToProfile, openOptions } = props;
  return (
    <EntryOfMany
      isFirst={isFirst}
      isLast={isLast}
      start={<Avatar user={connection} size={48} />}
      title={connection.name}
      small={subText}
      lines={2}
      testId="Navigate-to-connection"
      onPress={navigateToProfile && (() => navigateToProfile(connection))}
      button={
        <IconButton
          name="more-horizontal"
          label={`Options for ${connection.name}`}
          testId="navigate-to-connection-btn"
          onPress={() => openOptions(connection)}
        />
      }
    />
  );
});
