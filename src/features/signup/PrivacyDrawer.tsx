import { PrivacyContent } from '../policies/PrivacyContent';
import { AgreementDrawer, type DrawerProps } from './parts/AgreementDrawer';

export const PrivacyDrawer = (drawer: DrawerProps) => (
  <AgreementDrawer {...drawer} label="Privacy policy" maxShare={0.77}>
    <PrivacyContent />
  </AgreementDrawer>
);
