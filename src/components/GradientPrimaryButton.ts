export { GradientButton as GradientPrimaryButton } from 'ov-mobile-shared/src/components/buttons/GradientButton';
