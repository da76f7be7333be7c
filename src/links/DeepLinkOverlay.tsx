import { withScheme } from 'ov-mobile-shared/src/clients/ContentfulClient';
import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { PlatformImage } from 'ov-mobile-shared/src/components/pictures/PlatformImage';
import { BottomSheet } from 'ov-mobile-shared/src/components/sheet/BottomSheet';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { fullSize, getAvatar } from 'ov-mobile-shared/src/services/avatars';
import { accents } from 'ov-mobile-shared/src/styles/colors';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GradientPrimaryButton } from '../components/GradientPrimaryButton';
import {
  CONTENT_TYPE,
  GET_CONNECTED_TO,
  GROUP_CTA_POPUP_TITLE,
  HERE_YOUR_INFORMATION,
  YOU_ARE_ON_TAKING_A_GREAT_STEP,
} from '../services/constants/links';

interface Props {
  modalVisible: boolean;
  /** What kind of thing is offered. */
  branchLink: string;
  branchOverlySubTitle: string;
  branchOverlyDescription: string;
  /** A person's picture key, or the address of an article's picture as the content service gives it. */
  branchOverlyImage?: string | null;
  branchCloseOverlay: () => void;
  handleOnContinueButton: (branchLink: string) => void;
}

const titles: Record<string, string> = {
  [CONTENT_TYPE.PROFILE_ELEMENT]: YOU_ARE_ON_TAKING_A_GREAT_STEP,
  [CONTENT_TYPE.EDUCATION_CONTENT]: HERE_YOUR_INFORMATION,
  [CONTENT_TYPE.GROUP_RECOMMENDATION]: GROUP_CTA_POPUP_TITLE,
  [CONTENT_TYPE.RECOMMEND_PROVIDER_PROFILE]: GET_CONNECTED_TO,
};

/** Presents what came with an opened share link. */
export function DeepLinkOverlay(props: Props) {
  const { modalVisible, branchLink, branchOverlySubTitle, branchOverlyDescription } = props;
  return (
    <BottomSheet
      isOpen={modalVisible}
      onClosed={props.branchCloseOverlay}
      title={titles[branchLink]}
      label={branchOverlySubTitle}
      footer={
        <GradientPrimaryButton
          testId="continue"
          text={branchLink === CONTENT_TYPE.GROUP_RECOMMENDATION ? 'Join Group ' : 'Continue'}
          onPress={() => props.handleOnContinueButton(branchLink)}
        />
      }
    >
      <View style={styles.content}>
        <Text face="serifProBold" size="TextH4" center>
          {branchOverlySubTitle}
        </Text>
        <Text color="mediumContrast" numberOfLines={4} style={styles.description}>
          {branchOverlyDescription}
        </Text>
        <Offer branchLink={branchLink} image={props.branchOverlyImage} />
      </View>
    </BottomSheet>
  );
}

function Offer({ branchLink, image }: { branchLink: string; image: Props['branchOverlyImage'] }) {
  const width = Math.min(useWindowDimensions().width - 48, 360);
  if (branchLink === CONTENT_TYPE.RECOMMEND_PROVIDER_PROFILE)
    return (
      <View testID="Quibly-body-png" style={styles.person}>
        <Picture name="stars" size={[width, width / 2]} style={StyleSheet.absoluteFill} />
        <View style={styles.ring}>
          <Avatar user={{ profilePicture: getAvatar({ profilePicture: fullSize(image) }) }} size={120} ring="white" />
        </View>
      </View>
    );
  const isArticle = branchLink === CONTENT_TYPE.EDUCATION_CONTENT;
  const address = isArticle && withScheme(image ?? undefined);
  const [height, picture] = [width * 0.55, isArticle ? 'general-topic-bg' : 'branch-Map'] as const;
  return (
    <View testID={isArticle ? 'content-image' : 'branch-map-image'}>
      {address ? (
        <PlatformImage source={{ uri: address }} style={[styles.picture, { width, height }]} />
      ) : (
        <Picture name={picture} size={[width, height]} style={styles.picture} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  description: { textAlign: 'justify' },
  person: { width: '100%', maxWidth: 360, aspectRatio: 2, alignItems: 'center', justifyContent: 'center' },
  ring: {
    padding: 6,
    borderRadius: 80,
    backgroundImage: `linear-gradient(to top right, ${accents.offerRingStart}, ${accents.offerRingEnd})`,
  },
  picture: { borderRadius: 12 },
});
