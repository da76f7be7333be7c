import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { Pair } from 'ov-mobile-shared/src/components/buttons/Pair';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Band } from 'ov-mobile-shared/src/components/page/Band';
import { Cover } from 'ov-mobile-shared/src/components/page/Cover';
import { Page, type PageProps } from 'ov-mobile-shared/src/components/page/Page';
import { Subject } from 'ov-mobile-shared/src/components/page/Subject';
import { Telling } from 'ov-mobile-shared/src/components/page/Telling';
import { ContentLoader } from 'ov-mobile-shared/src/components/skeletons/ContentLoader';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { Framed, Sample } from './parts';

const back = () => {};
const more = <IconButton name="more-vertical" label="More" />;
const card = (
  <Card>
    <Text>The first card</Text>
  </Card>
);

const frames: Record<string, PageProps & { height?: number }> = {
  'with whom a talk is': {
    onBack: back,
    title: 'Maya Okafor',
    whom: <Avatar user={{ name: 'Maya' }} size={40} isOnline />,
    onTitle: back,
    right: more,
    background: 'white',
  },
  'step by step': { onBack: back, backText: 'Back', right: <IconButton name="x" label="Close" /> },
  'which step it is': { onBack: back, steps: [1, 4] },
  'opening: Band': {
    height: 260,
    opening: (
      <Band colors={['mainBlue', 'darkerPink']} onBack={back} heading="Sunday check-in" text="How was your week?" />
    ),
    children: card,
  },
  'opening: Band, centred': {
    height: 260,
    opening: (
      <Band
        centred
        colors={['mainBlue', 'mainPink']}
        onBack={back}
        above="Current reward"
        heading="Sleep well most nights"
      />
    ),
    children: card,
  },
  'opening: Cover': {
    height: 400,
    opening: (
      <Cover
        picture="onBoarding-1"
        height={260}
        onBack={back}
        right={<IconButton onPicture name="more-horizontal" label="More" />}
      />
    ),
    children: card,
  },
  'status loading': { height: 300, onBack: back, title: 'Care team', status: 'loading', children: card },
  'status loading, with a skeleton': {
    height: 300,
    onBack: back,
    title: 'Care team',
    status: 'loading',
    skeleton: <ContentLoader numItems={3} />,
  },
  'status failed': { height: 440, onBack: back, title: 'Care team', status: 'failed', onRetry: back },
  Telling: {
    height: 560,
    onBack: back,
    children: (
      <Telling
        picture="onBoarding-2"
        title="Keep up the great work!"
        text="That’s all for now. Check your home screen to see what is new."
      />
    ),
    footer: (
      <>
        <PrimaryButton text="Go to chat" />
        <TextLink text="Skip for now" onPress={back} />
      </>
    ),
  },
  'Subject, a footer over what scrolls': {
    height: 480,
    onBack: back,
    children: (
      <>
        <Subject face={<Avatar user={{ name: 'Jonah' }} size={120} />} title="Jonah" text="Member" />
        <Subject picture="therapy" title="Walking" text="Ten minutes count" />
      </>
    ),
    footer: (
      <Pair>
        <PrimaryButton look="second" text="Learn more" iconName="info" />
        <PrimaryButton look="main" text="Schedule" iconName="calendar" />
      </Pair>
    ),
  },
};

export function FramesPage() {
  return Object.entries(frames).map(([name, { height = 140, ...page }]) => (
    <Sample key={name} name={name}>
      <Framed height={height}>
        <Page {...page} />
      </Framed>
    </Sample>
  ));
}
