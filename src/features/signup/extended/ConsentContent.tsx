import { LongText } from 'ov-mobile-shared/src/components/text/LongText';
import { consentText } from './consentText';

export const ConsentContent = () => <LongText text={consentText} look="consent" />;
