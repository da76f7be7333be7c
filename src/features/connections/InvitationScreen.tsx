/*
 * Sends what a shared form collected as an invitation: to a member when the route says MEMBER, to
 * a provider for anything else, a missing parameter included.
 */
import { InvitationComponent } from 'ov-mobile-shared/src/components/connections/InvitationComponent';
import type { InvitationRequest } from 'ov-mobile-shared/src/components/connections/invitation';
import { AlertUtil } from 'ov-mobile-shared/src/services/AlertUtil';
import { useState } from 'react';
import { ask } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import type { ScreenProps } from '../../services/routing';

/** Invites somebody by mail, to the service and to the member's connections. */
export function InvitationScreen({ route, navigation }: ScreenProps<{ invitationType?: string } | undefined>) {
  const [isLoading, setIsLoading] = useState(false);
  const { invitationType } = route.params ?? {};
  // stayConnected is split off because it goes along with a member's invitation alone; left out by
  // the form, it counts as false.
  const send = async ({ stayConnected = false, ...invitation }: InvitationRequest) => {
    setIsLoading(true);
    const reply = await ask(() =>
      invitationType === 'MEMBER'
        ? ProfileService.inviteMember({ ...invitation, stayConnected })
        : ProfileService.inviteProvider(invitation),
    );
    setIsLoading(false);
    // Without a reply the form stays open, ready for another press.
    if (!reply) return;
    AlertUtil.showSuccessMessage(reply.message ?? 'Invitation sent');
    navigation.goBack();
  };
  return (
    <InvitationComponent
      invitationType={invitationType}
      isLoading={isLoading}
      goBack={navigation.goBack}
      sendInvite={send}
    />
  );
}
