import { asText, type FormFields, type Value } from '#/services/http/form';
import { type ApiBody, type ApiResult, type Method, type Root, request } from '#/services/http/request';

export type Id = number | string;
export type Ids = readonly Id[];
type Keys = Record<string, Value>;

/** A reply with its payload in `data`, and what else its body holds at the top. */
export type Reply<Data = unknown, More = unknown> = ApiBody<Data> & More;

/** The chat server's replies. */
export type ChatReply<More = unknown> = { success: boolean; message?: string } & Partial<More>;

/** path`/p/${slug}`: no value can add parts of its own to the path. */
export const path = (parts: TemplateStringsArray, ...values: Id[]) => String.raw({ raw: parts }, ...values.map(encodeURIComponent));

/** The keys that are always sent, then those that are sent only when set: neither absent nor empty text, 0 or false. */
export function query(address: string, always: Keys = {}, whenSet: Keys = {}) {
  const pairs = [...Object.entries(always), ...Object.entries(whenSet).filter(([, value]) => value)];
  if (!pairs.length) return address;
  return `${address}?${pairs.map(([key, value]) => `${key}=${encodeURIComponent(asText(value))}`).join('&')}`;
}

const operations = (root: Root) => {
  const sending =
    (method: Method) =>
    <Body = Reply>(address: string, record: object | null = null) =>
      request.sendRequest<Body>(address, record, method, root);
  return {
    get: <Body = Reply>(address: string, always?: Keys, whenSet?: Keys) =>
      request.sendRequest<Body>(query(address, always, whenSet), null, 'GET', root),
    post: sending('POST'),
    put: sending('PUT'),
    remove: sending('DELETE'),
  };
};
export const { get, post, put, remove } = operations('main');
export const v2 = operations('v2');
export const blogHost = operations('blog');

export const postForm = <Body = Reply>(address: string, form: FormFields): Promise<ApiResult<Body>> =>
  request.fetchFormData<Body>(form, address);

/** Numbers in place of flags, as the server wants them in a JSON record. */
export const flag = (value?: boolean) => (value ? 1 : 0);
