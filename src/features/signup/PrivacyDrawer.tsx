import { AgreementDrawer, type DrawerProps } from 'ov-mobile-shared/src/components/sheet/AgreementDrawer';
import { PrivacyContent } from '../policies/PrivacyContent';

export const PrivacyDrawer = (drawer: DrawerProps) => (
  <AgreementDrawer {...drawer} label="Privacy policy" maxShare={0.77}>
    <PrivacyContent />
  </AgreementDrawer>
);
