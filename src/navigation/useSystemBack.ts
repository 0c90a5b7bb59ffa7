/** The navigation container listens to the phone's back key by itself. */
export const useSystemBack = () => {};
