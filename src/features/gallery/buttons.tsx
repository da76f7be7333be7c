import { AddCardButton } from 'ov-mobile-shared/src/components/buttons/AddCardButton';
import { BackButton } from 'ov-mobile-shared/src/components/buttons/BackButton';
import { GradientButton } from 'ov-mobile-shared/src/components/buttons/GradientButton';
import { PrimaryButton } from 'ov-mobile-shared/src/components/buttons/PrimaryButton';
import { SearchFloatingButton } from 'ov-mobile-shared/src/components/buttons/SearchFloatingButton';
import { SecondaryButton } from 'ov-mobile-shared/src/components/buttons/SecondaryButton';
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
