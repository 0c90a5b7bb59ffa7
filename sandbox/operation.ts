import { type Check, type Checked, nothing, record, type Shape } from './check';
import type { Account, State } from './state';

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** Which server an operation belongs to, with the path its addresses start with. */
export const roots = {
  main: '/api/v1',
  second: '/api/v2',
  chat: '/chat/api/user',
  tracking: '/ta',
  blog: '/blog/wp-json/velka_api/v1',
} as const;
type Root = keyof typeof roots;

export type Answer = { status: number; body: unknown };

export const reply = (status: number, body: unknown): Answer => ({ status, body });
export const ok = (fields: Record<string, unknown> = {}) => reply(200, { status: 'success', ...fields });
export const refuse = (message: string, status = 200) => reply(status, { status: 'failed', message });

type Context<Query, Body, User> = {
  state: State;
  user: User;
  query: Query;
  body: Body;
  /** Values of the {names} in the path. */
  params: Record<string, string>;
  /** The full address of a file or page of this server. */
  url: (path: string) => string;
  /** Sends an event to the chat sockets of one user. */
  emit: (event: string, data: unknown, to: Account) => void;
  /** What the other side does after a while, such as answering a message; only in lively sandboxes. */
  later: (milliseconds: number, action: () => void) => void;
  token: string;
};

type Declaration<Q extends Shape, Body, SignedIn extends boolean> = {
  name: string;
  method: Method;
  path: string;
  root?: Root;
  /** True: answers 401 to guests. */
  user?: SignedIn;
  query?: Q;
  body?: Check<Body>;
  answer: (context: Context<Checked<Q>, Body, SignedIn extends true ? Account : Account | undefined>) => Answer | Promise<Answer>;
};

/** A request as the servers look at it, before any operation has checked it. */
export type Call = Context<Record<string, string>, unknown, Account | undefined>;

export type Operation = { name: string; method: Method; path: string; signedIn: boolean; answer: (call: Call) => Answer | Promise<Answer> };

/** Declares an operation. Its query and body are checked before `answer` sees them. */
export function operation<Q extends Shape = Record<never, never>, Body = null, SignedIn extends boolean = false>(
  declaration: Declaration<Q, Body, SignedIn>,
): Operation {
  const { name, method, path, root = 'main', answer } = declaration;
  const checkQuery = record(declaration.query ?? ({} as Q));
  const checkBody = declaration.body ?? (nothing as Check<Body>);
  return {
    name,
    method,
    path: roots[root] + path,
    signedIn: declaration.user === true,
    answer: call =>
      answer({
        ...call,
        query: checkQuery.read(call.query, 'query'),
        body: checkBody.read(call.body, 'body'),
        // The server turned guests away before, when the operation asks for a user.
        user: call.user as SignedIn extends true ? Account : Account | undefined,
      }),
  };
}
