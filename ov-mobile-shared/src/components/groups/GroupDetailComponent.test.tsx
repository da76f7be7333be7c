/*
 * Checks when the organizer's card can be pressed, and that the facts around it show in each case.
 * The organizer is always the patient "lark"; what varies is whether the group is anonymous and
 * who is looking.
 */
import { render, screen } from '@testing-library/react-native';
import { makeGroupDetails, makeMeeting } from '../../api/examples/groups';
import { GroupDetailComponent } from './GroupDetailComponent';

test.each([
  ['leads to who runs a group', false, 'otter', 1],
  ['does not lead from the other name of a member to who that is', true, 'otter', 0],
  ['does not lead members to themselves', false, 'lark', 0],
])('%s', async (_, groupAnonymous, memberId, links) => {
  // The organizer is not counted, so two members give "1 group members". The stamps 930 and 1330
  // become 09:30 AM and 01:30 PM.
  const group = makeGroupDetails({
    groupAnonymous,
    joinedGroup: false,
    meetings: [makeMeeting({ day: 'Tuesday', meetingStartTime: 930, meetingEndTime: 1330 })],
    groupOrganizer: 'lark',
    members: [
      { userId: 'lark', name: 'Morning Lark', userType: 'PATIENT' },
      { userId: 'otter', name: 'Quiet Otter', userType: 'PATIENT' },
    ],
  });
  // Without a `navigateToConnectionProfile` no card could be pressed, and the first case would
  // fail.
  await render(
    <GroupDetailComponent
      groupDetails={group}
      memberId={memberId}
      buttonOptions={[]}
      navigateBack={() => {}}
      navigateToConnectionProfile={() => {}}
    />,
  );
  for (const text of ['Morning Lark', 'Tuesday 09:30\u00a0AM-01:30\u00a0PM', '1 group members'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryAllByText('Anonymous group')).toHaveLength(groupAnonymous ? 1 : 0);
  expect(screen.queryAllByRole('button', { name: /Morning Lark/ })).toHaveLength(links);
});
