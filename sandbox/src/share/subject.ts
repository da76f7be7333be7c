import { findPerson, providers } from 'ov-mobile-shared/src/api/examples/people.ts';
import type { Key, ShareRequest } from 'ov-mobile-shared/src/api/records.ts';
import { scripts } from '../chatbots/scripts.ts';
import { type Link, readLibrary } from '../content/library.ts';
import type { World } from '../core/world.ts';

/** What the page behind a share link says. */
export interface Subject {
  kind: string;
  title: string;
  text?: string | null;
  picture?: Key | null;
  /** A person's face. */
  isPortrait?: boolean;
}

type Finder = (world: World, id: string, title?: string) => Subject | undefined | Promise<Subject | undefined>;

const provider: Finder = (_, id) => {
  const found = providers.find((one) => one.id === id);
  return (
    found && { kind: found.designation, title: found.name, text: found.bio, picture: found.picture, isPortrait: true }
  );
};

const finders: Record<string, Finder> = {
  'share-provider-profile': provider,
  'recommend-provider-profile': provider,

  async 'education-content'(_, id) {
    const { entries, assets } = await readLibrary();
    const { title, description, contentLengthduration: time, titleImage } = entries.get(id)?.fields ?? {};
    const picture = assets.get((titleImage as Link | undefined)?.sys.id ?? '')?.fields.file.key;
    const kind = time ? `Article · ${time}` : 'Article';
    return title ? { kind, title: String(title), text: String(description ?? ''), picture } : undefined;
  },

  'group-recommendation'({ members }, id) {
    const group = members.groups.get(id);
    if (!group?.groupTypePublic) return undefined;
    const organizer = findPerson(group.groupOrganizer)?.name;
    const kind = organizer && !group.groupAnonymous ? `Support group by ${organizer}` : 'Support group';
    return { kind, title: group.name, text: group.groupDescription, picture: group.profilePicture ?? 'groups/any.png' };
  },

  'share-chatbot'(_, id) {
    const found = Object.values(scripts).find((one) => one.id === id || one.connectionId === id);
    return found && { kind: 'Chatbot', title: found.name, text: found.description, picture: found.avatar };
  },

  'appointment-link': (_world, _id, title = 'Your appointment') => ({
    kind: 'Appointment',
    title,
    text: 'You’ll find the details and the way into the session in the app.',
    picture: 'covers/calendar.png',
  }),
};

const app: Subject = {
  kind: 'Orvanta',
  title: 'Care that listens',
  text: 'Talk to people who understand, follow a plan that is yours, and read something kind on the way.',
  picture: 'bots/quibly.png',
};

export async function subjectOf(world: World, { identifier, options, controlParams }: ShareRequest): Promise<Subject> {
  const { title, contentDescription: text } = options ?? {};
  const found = await finders[controlParams.$content_type]?.(world, identifier, title);
  if (found) return found;
  return title || text ? { ...app, kind: title || app.kind, title: text || app.title, text: '' } : app;
}

export const lost: Subject = {
  ...app,
  kind: 'Nothing here',
  title: 'This link leads nowhere any more',
  text: 'Ask whoever sent it to share it again.',
};
