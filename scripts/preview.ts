// Builds the app for production, if it changed, and serves it together with the sandbox on one port.
import { join } from 'node:path';
import { answers, buildForBrowser, root, start } from './tools.ts';

const port = process.env.PORT ?? '8090';

buildForBrowser();
const sandbox = start('node', ['sandbox/src/server.ts'], { PORT: port, APP_FOLDER: join(root, 'dist', 'web') });
sandbox.on('exit', (code) => process.exit(code ?? 1));
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => sandbox.kill());
await answers(`http://127.0.0.1:${port}/`);
console.log(`Orvanta: http://localhost:${port} (sandbox: http://localhost:${port}/sandbox)`);
