import type { Server } from 'node:http';
import { join } from 'node:path';
import express, { Router } from 'express';
import { createProxyServer } from 'http-proxy-3';

/** Gives every address that is not the sandbox's own to the app: a built one, or a running development server. */
export function appRouter(server: Server): Router {
  const { APP_FOLDER: folder, APP_ADDRESS: address } = process.env;
  const router = Router();
  if (address) {
    // The development server answers only pages of its own address.
    const headers = { origin: address };
    const proxy = createProxyServer({ target: address, ws: true, changeOrigin: true, headers });
    proxy.on('error', (_, __, response) => {
      if ('writeHead' in response && !response.headersSent) response.writeHead(502);
      response.end('The app does not answer.');
    });
    server.on('upgrade', (request, socket, head) => {
      if (!request.url?.startsWith('/socket.io')) proxy.ws(request, socket, head);
    });
    router.use((request, response) => proxy.web(request, response));
  } else if (folder) {
    // Built files have their content's hash in their names.
    const immutable = (path: string) => /\.[0-9a-f]{16,}\.|-[0-9a-f]{16,}\./.test(path);
    router.use(
      express.static(folder, {
        setHeaders: (response, path) =>
          response.setHeader('cache-control', immutable(path) ? 'max-age=31536000, immutable' : 'no-cache'),
      }),
    );
    router.get('/{*path}', (request, response, next) => {
      if (/\.\w+$/.test(request.path)) return next();
      response.sendFile(join(folder, 'index.html'), { cacheControl: false });
    });
  }
  router.use((_, response) => {
    response.status(404).send('Nothing here. Was the app started with the sandbox?');
  });
  return router;
}
