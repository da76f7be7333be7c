import { Telling } from 'ov-mobile-shared/src/components/page/Telling';
import { Text } from 'ov-mobile-shared/src/components/text/Text';

/** After a gift to a group. */
export const Thanks = ({ title }: { title: string }) => (
  <Telling
    picture="flower"
    title={title}
    text="Thank you for paying it forward! By contributing to the Orvanta community you're making it possible for people to access care that can't currently afford it."
  >
    <Text size="lead" color="mediumContrast" center style={{ maxWidth: 330, marginTop: 8 }}>
      Together, we are transforming access to high-quality care for mental health and substance use disorders.
    </Text>
  </Telling>
);
