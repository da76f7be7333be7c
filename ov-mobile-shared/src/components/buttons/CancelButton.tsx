import { PrimaryButton, type PrimaryButtonProps } from './PrimaryButton';

/** Calls something off. */
export const CancelButton = (props: PrimaryButtonProps) => <PrimaryButton {...props} look="bad" />;
