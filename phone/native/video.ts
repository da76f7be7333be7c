// The video SDK's native half, as the library's Kotlin and Swift have it.
import type { Platform } from '../contracts.ts';
import { type Behaviour, complain } from './modules.ts';
import { standing, tell } from './screen.ts';
import type { ViewNode } from './tree.ts';

/** By their ids: the view of each, and whether the others get what it takes up. */
const publishers = new Map<unknown, { view: ViewNode; isPublished: boolean }>();
const subscribed = new Set<number>();
const nothing = () => {};

export const videoModule: Behaviour = {
  initSession: nothing,
  connect: async () => {},
  disconnect: async () => {},
  // Without a word where there is no such publisher.
  publish(_sessionId: string, publisherId: string) {
    const publisher = publishers.get(publisherId);
    if (!publisher || publisher.isPublished) return;
    publisher.isPublished = true;
    tell(publisher.view, 'topStreamCreated', { streamId: `own-${publisherId}` });
  },
  unpublish: (_sessionId: string, publisherId: string) => void publishers.delete(publisherId),
  removeSubscriber: nothing,
  sendSignal: nothing,
};

export function videoViewEnters(node: ViewNode, platform: Platform) {
  const stand = () => publishers.set(node.props.publisherId, { view: node, isPublished: false });
  // Android's view comes into the window after a first call to publish it.
  if (node.view === 'OTRNPublisher') setTimeout(stand, platform === 'android' ? 12 : 0);
  if (node.view !== 'OTRNSubscriber') return;
  if (subscribed.has(node.tag) && platform === 'android') complain('A subscriber can enter the window only once');
  subscribed.add(node.tag);
}

/** What the others get of the member. */
export function sentVideo() {
  const sent = [...publishers.values()].flatMap(({ view, isPublished }) => {
    const { publishVideo, publishAudio } = (standing.get(view.tag) ?? view).props;
    return isPublished ? [publishVideo && 'picture', publishAudio && 'sound'] : [];
  });
  return sent.filter(Boolean).join(' and ') || 'nothing';
}

/** Whether the member's own camera stands, or with a stream, its picture. */
export const isStanding = (streamId?: string) =>
  [...standing.values()].some(({ view, props }) =>
    streamId ? view === 'OTRNSubscriber' && props.streamId === streamId : view === 'OTRNPublisher',
  );
