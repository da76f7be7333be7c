// Builds the app for production, if it changed, and serves it together with the sandbox on one port.
import { join } from 'node:path';
import { answers, appPort, buildForBrowser, endTogether, root, start } from './tools.ts';

const port = await appPort();
buildForBrowser();
endTogether(start('node', ['sandbox/src/server.ts'], { PORT: port, APP_FOLDER: join(root, 'dist', 'web') }));
await answers(`http://127.0.0.1:${port}/`);
console.log(`Orvanta: http://localhost:${port} (sandbox: http://localhost:${port}/sandbox)`);
