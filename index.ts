import { registerRootComponent } from 'expo';
import { App } from './src/app/App';
import { initializeUtils } from './src/app/startup/startUp';

initializeUtils();
registerRootComponent(App);
