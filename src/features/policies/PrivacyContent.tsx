import { LongText } from 'ov-mobile-shared/src/components/text/LongText';
import { privacyText } from './privacyText';

export const PrivacyContent = () => <LongText text={privacyText} />;
