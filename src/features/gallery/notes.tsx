import { GroupAvatarsComponent } from 'ov-mobile-shared/src/components/avatar/GroupAvatarsComponent';
import { IconButton } from 'ov-mobile-shared/src/components/buttons/IconButton';
import { Card } from 'ov-mobile-shared/src/components/cards/Card';
import { Quote } from 'ov-mobile-shared/src/components/cards/Quote';
import { GroupTitle } from 'ov-mobile-shared/src/components/headers/GroupTitle';
import { FailedState } from 'ov-mobile-shared/src/components/marks/FailedState';
import { Go } from 'ov-mobile-shared/src/components/marks/Go';
import { Notice } from 'ov-mobile-shared/src/components/marks/Notice';
import { RatingComponent } from 'ov-mobile-shared/src/components/marks/RatingComponent';
import { Details } from 'ov-mobile-shared/src/components/rows/Details';
import { Entry } from 'ov-mobile-shared/src/components/rows/Entry';
import { Facts, SignedText } from 'ov-mobile-shared/src/components/rows/Facts';
import { PlanItem, Sign } from 'ov-mobile-shared/src/components/rows/PlanItem';
import { Points } from 'ov-mobile-shared/src/components/rows/Points';
import { Sample } from './parts';

const act = () => {};

export function NotesPage() {
  return (
    <>
      <Sample name="Notice">
        <Notice>Your session starts in ten minutes.</Notice>
        <Notice tone="good">The payment went through.</Notice>
        <Notice tone="waiting">Maya has not answered yet.</Notice>
        <Notice tone="bad">The payment did not go through.</Notice>
      </Sample>
      <Sample name="PlanItem, Sign">
        <PlanItem
          title="Keep a journal"
          status="In Progress"
          reward="+1 Token"
          color="mainBlue"
          textColor="primaryText"
          onPress={act}
          button={<IconButton name="more-horizontal" label="Options" onPress={act} />}
        />
        <PlanItem
          title="Have a full evaluation"
          status="Scheduled"
          reward="+1 Token"
          color="warningIcon"
          textColor="warningText"
          button={<Sign kind="remove" label="Remove" onPress={act} />}
        />
        <PlanItem
          title="Talk to a coach about everything that keeps you up at night"
          status="Not Started"
          reward="+1 Token"
          color="highContrast"
          textColor="highContrast"
          button={<Sign kind="add" label="Choose" onPress={act} />}
        />
        <PlanItem title="Meet a therapist" status="Completed" button={<Sign kind="chosen" label="Chosen" />} />
      </Sample>
      <Sample name="Entry with SignedText and Go">
        <Card onPress={act}>
          <Entry title="One wake-up time" small="2 min" end={<Go />} />
        </Card>
        <Card onPress={act}>
          <Entry title="A craving is a wave" small="2 min" end={<Go isDone />} />
        </Card>
      </Sample>
      <Sample name="Details">
        <Details
          rows={[
            ['Items Needed', 'A window'],
            ['Time Needed', '2 minutes'],
            ['Where', 'Wherever you can see a tree, a cloud or a piece of the sky'],
          ]}
        />
      </Sample>
      <Sample name="Points">
        <Points sign="check-square" points={['What is said here stays here.', 'Everybody may leave at any time.']} />
        <Points
          points={['I say so when I am not well.', 'I call 911 in an emergency, and do not wait for a message.']}
        />
      </Sample>
      <Sample name="Facts, SignedText">
        <Facts facts={['1 hour session', 'Users typically pay $110', 'Online']} />
        <SignedText name="users" text="6 group members" />
        <SignedText name="headphones" text="2 min" />
      </Sample>
      <Sample name="RatingComponent">
        <RatingComponent startingValue={3.6} defaultRating={3.6} />
      </Sample>
      <Sample name="GroupAvatarsComponent">
        <GroupAvatarsComponent avatars={[{ name: 'Amara' }, { name: 'Hannah' }, { name: 'Theo' }]} />
      </Sample>
      <Sample name="GroupTitle">
        <GroupTitle text="Main settings" />
        <GroupTitle isLetter text="A" />
      </Sample>
      <Sample name="Quote">
        <Quote text="When you know what matters, small decisions make themselves." by="Quibly" />
      </Sample>
      <Sample name="FailedState">
        <FailedState onRetry={act} />
      </Sample>
    </>
  );
}
