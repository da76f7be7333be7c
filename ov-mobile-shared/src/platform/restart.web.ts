import type { restartApp as Native } from './restart';

export const restartApp: typeof Native = async () => window.location.reload();
