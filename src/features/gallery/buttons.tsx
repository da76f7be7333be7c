import { AddCardButton } from 'ov-mobile-shared/src/components/buttons/AddCardButton';
import { BackButton } from 'ov-mobile-shared/src/components/buttons/BackButton';
import { GradientButton } from 'ov-mobile-shared/src/components/buttons/GradientButton';
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { Pair } from 'ov-mobile-shared/src/components/buttons/Pair';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { SearchFloatingButton } from 'ov-mobile-shared/src/components/buttons/SearchFloatingButton';
import { SecondaryButton } from 'ov-mobile-shared/src/components/buttons/SecondaryButton';
import { TextLink } from 'ov-mobile-shared/src/components/buttons/TextLink';
import { View } from 'react-native';
import { Sample } from './parts';

export function ButtonsPage() {
  return (
    <>
      <Sample name="PrimaryButton">
        <PrimaryButton text="Continue" />
        <PrimaryButton text="Continue" arrowIcon />
        <PrimaryButton text="Add to calendar" iconName="calendar" />
        <PrimaryButton text="Re-send link" bgColor="mainBlue10" textColor="primaryText" />
        <PrimaryButton text="Book an appointment with your provider" arrowIcon iconName="calendar" />
      </Sample>
      <Sample name="disabled, loading">
        <PrimaryButton text="Continue" disabled />
        <PrimaryButton text="Continue" isLoading />
      </Sample>
      <Sample name="SecondaryButton">
        <View>
          <SecondaryButton text="Add a card" />
          <SecondaryButton text="Send a message" iconLeft="message-circle" color="primaryIcon" size={20} />
          <SecondaryButton text="Choose a time" iconRight="clock" color="primaryIcon" size={20} />
          <SecondaryButton text="Yes" inactiveBtn={false} />
          <SecondaryButton text="No" inactiveBtn />
        </View>
      </Sample>
      <Sample name="PrimaryButton look, inCard, in a Pair">
        <PrimaryButton look="second" text="Maybe later" />
        <PrimaryButton look="bad" text="Leave waiting room" />
        <PrimaryButton inCard text="Book Appointment" iconName="calendar" />
        <PrimaryButton inCard look="light" text="Add photo" />
        <PrimaryButton inCard look="bad" text="Cancel" />
        <Pair>
          <PrimaryButton inCard look="light" text="Add to favorites" iconName="heart" />
          <PrimaryButton inCard look="light" text="Share article" iconName="upload" />
        </Pair>
        <TextLink text="Skip for now" onPress={() => {}} />
      </Sample>
      <Sample name="IconButton">
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <IconButton name="search" label="Search" />
          <IconButton name="sliders" label="Filter, set" isActive />
          <IconButton name="bell" label="News" hasNews />
          <IconButton name="more-horizontal" label="More" onPicture />
          <IconButton name="plus" label="Add" disabled />
        </View>
      </Sample>
      <Sample name="BackButton">
        <BackButton />
      </Sample>
      <Sample name="GradientButton">
        <GradientButton text="Continue" />
        <GradientButton text="Continue" isLoading />
        <GradientButton text="Continue" disabled />
      </Sample>
      <Sample name="AddCardButton">
        <AddCardButton />
      </Sample>
      <Sample name="SearchFloatingButton">
        <View style={{ height: 96 }}>
          <SearchFloatingButton icon="plus" label="Book an appointment" />
        </View>
      </Sample>
    </>
  );
}
