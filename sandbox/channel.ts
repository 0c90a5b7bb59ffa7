import type { Server as HttpServer } from 'node:http';
import { type Socket, Server as SocketServer } from 'socket.io';
import { notifyOfMessage } from './conversations';
import type { Account, State } from './state';

/** The chat host's socket channel. A connection belongs to a user once it has sent "authenticate". */
export function openChannel(server: HttpServer, getState: () => State) {
  const io = new SocketServer(server, { cors: { origin: '*' } });
  const connections = new Map<Socket, Account | undefined>();

  const welcome = (socket: Socket) => {
    connections.set(socket, undefined);
    socket.on('authenticate', ({ sso_token }: { sso_token?: string } = {}) => {
      connections.set(socket, getState().sessions.get(sso_token ?? ''));
    });
    socket.on('NOTIFY_WHEN_AWAY', (news: unknown) => {
      const account = connections.get(socket);
      if (account) notifyOfMessage(getState(), account, news);
    });
    socket.on('disconnect', () => connections.delete(socket));
  };
  io.on('connection', welcome);
  // The base address of the chat host has a path, which the socket client takes for a namespace.
  io.of(/^\/.+$/).on('connection', welcome);

  return {
    /** Sends to the connections of one user, or to all; returns how many there were. "disconnect" cuts them, as a lost network does. */
    emit: (event: string, data: unknown, to?: Account) => {
      const sockets = [...connections].filter(([, account]) => !to || account === to).map(([socket]) => socket);
      for (const socket of sockets) {
        if (event === 'disconnect') socket.conn.close();
        else socket.emit(event, data);
      }
      return sockets.length;
    },
    close: () => io.close(),
  };
}
