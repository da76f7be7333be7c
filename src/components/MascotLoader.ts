export { QuiblyLoader as MascotLoader } from 'ov-mobile-shared/src/components/loading/QuiblyLoader';
