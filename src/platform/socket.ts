import { io, type Socket } from 'socket.io-client';

export type { Socket };

let held: Socket | undefined;

/** The one chat socket of the app; setting it neither connects nor disconnects anything. */
export const socketUtils = {
  getSocket: () => held,
  setSocket(socket: Socket | undefined) {
    held = socket;
  },
};

/** Connects at once and, after a drop, again by itself. */
export const createSocket = (address: string): Socket => io(address);

export function closeSocket() {
  held?.disconnect();
  held = undefined;
}
