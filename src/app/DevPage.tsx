/** The test edition puts its development page here. */
export const DevPage = () => null;
