export { AppContentLoader } from 'ov-mobile-shared/src/components/skeletons/AppContentLoader';
