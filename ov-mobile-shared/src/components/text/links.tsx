import { openLink } from '../../services/openLink';
import { LinkText } from './LinkText';

/** A full stop or a comma behind an address is no part of it. */
const ADDRESS = /(https?:\/\/\S*[^\s.,]|[^\s@]+@[^\s@]*[^\s@.,])/;

/** What stands in a `Text`, with its web and email addresses as links. */
export const withLinks = (text: string) =>
  text.split(ADDRESS).map((piece, index) => (index % 2 ? <Address key={piece} address={piece} /> : piece));

function Address({ address }: { address: string }) {
  return <LinkText onPress={() => openLink(address.includes('@') ? `mailto:${address}` : address)}>{address}</LinkText>;
}
