import { StyleSheet, View } from 'react-native';
import type { Article } from '../../api/records';
import { assetUrl } from '../../clients/ContentfulClient';
import { getAvatar } from '../../services/avatars';
import { colors } from '../../styles/colors';
import { Pair } from '../buttons/Pair';
import { PrimaryButton } from '../buttons/PrimaryButton';
import { column } from '../page/column';
import { PlatformImage } from '../pictures/PlatformImage';
import { Text } from '../text/Text';

type ArticleHeadProps = {
  article: Article;
  isFavourite: boolean;
  onFavourite: () => void;
  onShare: () => void;
};

/** What an article is about, who wrote it, and what can be done with it. */
export function ArticleHead({ article, isFavourite, onFavourite, onShare }: ArticleHeadProps) {
  const cover = assetUrl(article.titleImage);
  return (
    <>
      {cover && <PlatformImage source={{ uri: cover }} style={styles.cover} />}
      <View style={styles.about}>
        {article.title && (
          <Text role="heading" face="serifProExtraBold" style={styles.title}>
            {article.title}
          </Text>
        )}
        <Text size="small" color="lowContrast" style={styles.time}>
          {article.contentLengthduration} read time
        </Text>
        <Author {...article} />
        <Pair>
          <PrimaryButton
            look="light"
            inCard
            {...heart(isFavourite)}
            text="Add to favorites"
            isOn={isFavourite}
            onPress={onFavourite}
          />
          <PrimaryButton look="light" inCard iconName="upload" text="Share article" onPress={onShare} />
        </Pair>
      </View>
    </>
  );
}

/** Filled for a favorite. */
export const heart = (isFavourite: boolean) =>
  isFavourite ? ({ iconName: 'heart', type: 'AntDesign' } as const) : ({ iconName: 'heart' } as const);

function Author({ authorImage, authorName, authorOrganization }: Article) {
  if (!authorImage && !authorName && !authorOrganization) return null;
  return (
    <View style={styles.author}>
      <PlatformImage source={{ uri: assetUrl(authorImage) ?? getAvatar({}) }} style={styles.face} />
      <View style={styles.names}>
        {authorName && (
          <Text face="manropeBold" size="cardName">
            {authorName}
          </Text>
        )}
        {authorOrganization && (
          <Text size="small" color="lowContrast" numberOfLines={1}>
            {authorOrganization}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { width: '100%', height: 320, backgroundColor: colors.highContrastBG },
  about: { paddingTop: 24, paddingHorizontal: column.paddingHorizontal },
  title: { fontSize: 28, lineHeight: 36, letterSpacing: 0.3 },
  time: { marginTop: 8, marginBottom: 16 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 },
  face: { width: 40, height: 40, borderRadius: 20, backgroundColor: colors.highContrastBG },
  names: { flex: 1 },
});
