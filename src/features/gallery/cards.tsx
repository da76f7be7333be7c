import { Avatar } from 'ov-mobile-shared/src/components/avatar/Avatar';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { CardRow } from 'ov-mobile-shared/src/components/cards/CardRow';
import { PictureCard } from 'ov-mobile-shared/src/components/cards/PictureCard';
import { SeeAllCard } from 'ov-mobile-shared/src/components/cards/SeeAllCard';
import { Icon } from 'ov-mobile-shared/src/components/icon/Icon';
import { Bubble } from 'ov-mobile-shared/src/components/marks/Bubble';
import { Chip } from 'ov-mobile-shared/src/components/marks/Chip';
import { PressChip } from 'ov-mobile-shared/src/components/marks/PressChip';
import { ProgressBar } from 'ov-mobile-shared/src/components/marks/ProgressBar';
import { Press } from 'ov-mobile-shared/src/components/press/Press';
import { Entries, Entry } from 'ov-mobile-shared/src/components/rows/Entry';
import { TransactionSingleActionItem } from 'ov-mobile-shared/src/components/rows/TransactionSingleActionItem';
import { Text } from 'ov-mobile-shared/src/components/text/Text';
import { useState } from 'react';
import { View } from 'react-native';
import { Sample } from './parts';

const chips = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } as const;
const open = () => {};

export function CardsPage() {
  const [topics, setTopics] = useState(['Sleep']);
  const [places, setPlaces] = useState(['New York', 'Ohio']);
  const [role, setRole] = useState('Therapist');
  return (
    <>
      <Sample name="Card with an Entry">
        <Card onPress={open}>
          <Entry
            start={<Avatar user={{ name: 'Maya' }} size={48} isOnline />}
            title="Maya Okafor"
            small="Therapist"
            lines={1}
            time="8:29 AM"
            unread={2}
          />
          <Text>And be kind to yourself until then. Eleven is a lot to carry around.</Text>
        </Card>
        <Card onPress={open} buttons={<PrimaryButton inCard text="Book Appointment" iconName="calendar" />}>
          <Entry
            start={<Avatar user={{ name: 'Daniel' }} size={48} isOnline={false} />}
            title="Daniel Reyes-Montgomery of Lakeview"
            small="Prescriber"
            lines={1}
            time="Yesterday"
          />
          <Text>That dog is better than any magazine.</Text>
        </Card>
        <Card onPress={open}>
          <Entry title="Full evaluation" text="Tomorrow, 3:00 pm" end={<Chip text="Booked" tone="good" />} />
          <ProgressBar percent={40} label="Form" hasNumber />
        </Card>
        <Card look="quiet">
          <Text>An aside</Text>
        </Card>
        <Card look="tinted">
          <Text>What the app says itself</Text>
        </Card>
      </Sample>
      <Sample name="Entries">
        <Entries>
          <Entry
            start={<Bubble name="settings" tone="plain" />}
            title="Settings"
            small="Edit settings"
            chevron
            onPress={open}
          />
          <Entry
            start={<Bubble name="heart" tone="pink" />}
            title="Care team"
            small="5 members"
            chevron
            onPress={open}
          />
          <Entry
            start={<Avatar user={{ name: 'Jonah' }} size={48} />}
            title="Jonah"
            text="Member"
            onPress={open}
            button={
              <Press aria-label="More about Jonah" onPress={open} style={{ padding: 12 }}>
                <Icon name="more-horizontal" size={22} color="primaryIcon" />
              </Press>
            }
          />
        </Entries>
      </Sample>
      <Sample name="CardRow of PictureCard">
        <CardRow title="Chatbots" onSeeAll={open}>
          <PictureCard
            picture="onBoarding-1"
            title="Sleep check"
            text="Ten questions about your nights"
            percent={40}
            onPress={open}
          />
          <PictureCard
            picture="onBoarding-2"
            title="Awake at three in the morning"
            text="3 min read time"
            onPress={open}
          />
          <PictureCard
            picture={{ uri: 'data:,' }}
            title="Without its picture"
            text="Public"
            checked="Joined"
            onPress={open}
          />
          <SeeAllCard text="All chatbots" onPress={open} />
        </CardRow>
      </Sample>
      <Sample name="PictureCard: beside, hero">
        <PictureCard
          layout="beside"
          picture="onBoarding-3"
          title="Meet our providers"
          text="Connect with therapists, prescribers, and coaches."
          count="8 providers"
          onPress={open}
        />
        <PictureCard
          layout="hero"
          picture="onBoarding-4"
          above="2 min read time"
          title="Ten minutes outside"
          text="Daylight, air and a few steps."
          onPress={open}
        />
      </Sample>
      <Sample name="Chip">
        <View style={chips}>
          <Chip text="Sleep" />
          <Chip text="New" tone="blue" />
          <Chip text="Booked" tone="good" />
          <Chip text="Requested" tone="waiting" />
          <Chip text="Canceled" tone="bad" />
          <Chip text="Missed" tone="pink" />
        </View>
      </Sample>
      <Sample name="PressChip: several, one, to take away">
        <View style={chips}>
          {['Anxiety', 'Sleep', 'Grief and everything that comes with it'].map((text) => (
            <PressChip
              key={text}
              text={text}
              isChosen={topics.includes(text)}
              onPress={() =>
                setTopics(topics.includes(text) ? topics.filter((topic) => topic !== text) : [...topics, text])
              }
            />
          ))}
        </View>
        <View role="radiogroup" aria-label="Profession" style={chips}>
          {['Therapist', 'Coach'].map((text) => (
            <PressChip key={text} single text={text} isChosen={role === text} onPress={() => setRole(text)} />
          ))}
        </View>
        <View style={chips}>
          {places.map((text) => (
            <PressChip
              key={text}
              removes
              text={text}
              onPress={() => setPlaces(places.filter((place) => place !== text))}
            />
          ))}
        </View>
      </Sample>
      <Sample name="ProgressBar">
        <ProgressBar percent={40} label="Reading" hasNumber />
        <ProgressBar percent={50} text="1 of 2 Completed" color="mainPink" hasNumber />
      </Sample>
      <Sample name="TransactionSingleActionItem">
        <TransactionSingleActionItem title="Schedule Appointment" iconName="calendar" tone="blue" />
        <TransactionSingleActionItem title="Select from gallery" iconName="image" tone="pink" />
        <TransactionSingleActionItem title="Add to Calendar" iconName="plus" tone="good" />
        <TransactionSingleActionItem title="Cancel appointment" iconName="x-circle" tone="bad" />
        <TransactionSingleActionItem title="Without an icon" />
      </Sample>
    </>
  );
}
