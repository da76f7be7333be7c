import { createServer } from 'node:http';
import express from 'express';
import { areas } from './areas.ts';
import { cardsRouter } from './billing/cards.ts';
import { openChat } from './chat/service.ts';
import { contentRouter } from './content/router.ts';
import { controlRouter } from './control/router.ts';
import { appRouter } from './core/app.ts';
import { refusals, restRouter } from './core/rest.ts';
import { openSockets } from './core/sockets.ts';
import { openWorlds } from './core/worlds.ts';
import { handlers } from './endpoints.ts';
import { mediaRouter } from './media/files.ts';
import { welcome } from './members/sockets.ts';
import { publicRouter } from './public/router.ts';
import { shareRouter } from './share/router.ts';

const port = Number(process.env.PORT || 8090);
openWorlds(areas);
const app = express().disable('x-powered-by').disable('etag');
const server = createServer(app);

app.use((request, response, next) => {
  response.set({
    'access-control-allow-origin': '*',
    'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE',
    'access-control-allow-headers': request.headers['access-control-request-headers'] ?? '*',
    'access-control-expose-headers': 'authorization',
  });
  if (request.method === 'OPTIONS') response.sendStatus(204);
  else next();
});
app.use(restRouter(handlers));
app.use('/content', contentRouter);
app.use('/media', mediaRouter);
app.use('/cards', cardsRouter);
app.use('/s', shareRouter);
app.use('/public', publicRouter);
app.use('/sandbox', controlRouter);
app.use(appRouter(server));
app.use(refusals);

openChat(openSockets(server, welcome));

// Nothing that a client sends may end the server.
process.on('uncaughtException', (error) => console.error(error));
server.on('error', (error: NodeJS.ErrnoException) => {
  console.error(error.code === 'EADDRINUSE' ? `Port ${port} is taken: set PORT to another one.` : error.message);
  process.exit(1);
});
server.listen(port, process.env.SANDBOX_HOST || '127.0.0.1', () => {
  // Whoever started it as a part of himself hears which port it took.
  const address = server.address();
  if (typeof address === 'object') process.send?.(address?.port);
});
