import { AlertUtil } from '../../services/AlertUtil';
import { openLink } from '../../services/openLink';
import { LinkText } from './LinkText';
import { Text, type TextProps } from './Text';

/** What ends a sentence, a quotation or a bracket is no part of an address. */
const ADDRESS = /(https?:\/\/\S*[^\s.,:;!?'"’”)\]])/i;

/** What somebody wrote; web addresses in it are links. */
export function TextWithLinks({ children, ...rest }: TextProps & { children: string }) {
  return (
    <Text {...rest}>
      {children.split(ADDRESS).map((piece, index) =>
        index % 2 ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a text can hold the same address twice, and never changes its order
          <LinkText key={index} onPress={() => open(piece)}>
            {piece}
          </LinkText>
        ) : (
          piece
        ),
      )}
    </Text>
  );
}

async function open(address: string) {
  if (!(await openLink(address))) AlertUtil.showErrorMessage('Unable to open this link');
}
