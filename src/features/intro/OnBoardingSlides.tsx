import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Page } from 'ov-mobile-shared/src/components/page/Page';
import { Picture } from 'ov-mobile-shared/src/components/pictures/Picture';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { styles as common } from 'ov-mobile-shared/src/styles/common';
import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { type Slide, slides } from './slides';

interface Props {
  onSkip: () => void;
  onLogin: () => void;
}

const PICTURE_WIDTH = 350;

/** The member turns the slides by swiping or with the buttons. */
export function OnBoardingSlides({ onSkip, onLogin }: Props) {
  const pager = useRef<ComponentRef<typeof ScrollView>>(null);
  const { width } = useWindowDimensions();
  const turnTo = (index: number) => pager.current?.scrollTo({ x: index * width });
  return (
    <ScrollView
      ref={pager}
      horizontal
      pagingEnabled
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.pages}
    >
      {slides.map((slide, index) => (
        <View key={slide.picture} style={{ width, height: '100%' }}>
          <Page
            onBack={index > 0 ? () => turnTo(index - 1) : undefined}
            style={styles.content}
            footer={
              <>
                <PrimaryButton
                  testId="continue"
                  text="Continue"
                  arrowIcon
                  onPress={index < slides.length - 1 ? () => turnTo(index + 1) : onSkip}
                />
                <Press role="link" onPress={onLogin} style={styles.link}>
                  <Text style={[common.blueLinkText, styles.linkText]}>I already have an account</Text>
                </Press>
              </>
            }
          >
            <Content slide={slide} />
          </Page>
        </View>
      ))}
    </ScrollView>
  );
}

function Content({ slide }: { slide: Slide }) {
  const window = useWindowDimensions();
  const width = Math.min(window.width - 48, window.height * 0.45, PICTURE_WIDTH);
  const [before, highlighted, after] = slide.headline.split(/[[\]]/);
  return (
    <>
      <Picture name={slide.picture} size={[width, (slide.height * width) / PICTURE_WIDTH]} />
      <Text role="heading" face="serifProBold" size="TextH3" center>
        {before}
        {highlighted && <Text color="mainPink">{highlighted}</Text>}
        {after}
      </Text>
      {slide.text && (
        <Text size="bodyTextM" color="mediumContrast" center>
          {slide.text}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pages: { height: '100%' },
  content: { alignItems: 'center', justifyContent: 'center', gap: 24 },
  link: { minHeight: 44, justifyContent: 'center', marginTop: 8 },
  linkText: { marginTop: 0 },
});
