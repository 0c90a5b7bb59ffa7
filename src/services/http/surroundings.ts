/** What the transport needs of the app, which in turn sends requests through it. */
type Surroundings = {
  showMessage: (text: string, kind?: string) => void;
  logout: () => unknown;
  reAuthLinkra: () => Promise<unknown>;
  checkStoragePermission: () => Promise<string>;
  openLink: (url: string) => unknown;
};
let known: Surroundings | undefined;

/** Called once at start by `utilities`. */
export const connectTransport = (surroundings: Surroundings) => {
  known = surroundings;
};

export const app = {
  showMessage: (text: string, kind = 'error') => known?.showMessage(text, kind),
  logout: () => known?.logout(),
  reAuthLinkra: async () => known?.reAuthLinkra(),
  checkStoragePermission: async () => known?.checkStoragePermission(),
  openLink: (url: string) => known?.openLink(url),
};
