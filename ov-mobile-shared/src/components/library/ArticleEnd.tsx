import { StyleSheet, View } from 'react-native';
import type { Article } from '../../api/records';
import { assetUrl } from '../../clients/ContentfulClient';
import { openLink } from '../../services/openLink';
import { colors } from '../../styles/colors';
import { Pair } from '../buttons/Pair';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { Icon } from '../icon/Icon';
import { column } from '../page/column';
import { PlatformImage } from '../pictures/PlatformImage';
import { sourceOf } from '../pictures/pictures';
import { Press } from '../press/Press';
import { Text } from '../text/Text';

/** A picture that leads on to a page elsewhere. */
export function ArticleBanner({ branchLink, branchLinkImage }: Article) {
  if (!branchLink) return null;
  const uri = assetUrl(branchLinkImage);
  return (
    <Press
      role="link"
      aria-label={branchLinkImage?.fields?.title || 'Find out more'}
      onPress={() => openLink(branchLink)}
      style={styles.banner}
    >
      <PlatformImage source={sourceOf(uri ? { uri } : 'group-CTA-default')} style={styles.picture} />
    </Press>
  );
}

type CompletionProps = { isCompleted: boolean; onComplete?: () => void };

export function Completion({ isCompleted, onComplete }: CompletionProps) {
  if (!isCompleted)
    return onComplete && <PrimaryButton testId="mark-as-complete" text="Mark As Complete" onPress={onComplete} />;
  return (
    <View testID="Mark-as-complete" style={styles.completed}>
      <Icon name="check" size={22} color="successText" />
      <Text face="manropeBold" color="successText">
        Marked As Complete
      </Text>
    </View>
  );
}

/** To the articles beside this one. */
export function Steps({ getArticle }: { getArticle: (next: boolean) => void }) {
  return (
    <Pair>
      <PrimaryButton
        look="light"
        inCard
        testId="previous-article"
        iconName="arrow-left"
        text="Previous"
        onPress={() => getArticle(false)}
      />
      <PrimaryButton look="light" inCard testId="next-article" arrowIcon text="Next" onPress={() => getArticle(true)} />
    </Pair>
  );
}

const styles = StyleSheet.create({
  banner: {
    height: 465,
    marginTop: 12,
    marginHorizontal: column.paddingHorizontal,
    borderRadius: 12,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  completed: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    borderRadius: 8,
    backgroundColor: colors.successBG,
  },
});
