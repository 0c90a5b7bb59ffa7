import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

const ignore = () => {};

/** Keeps the screen on until `letSleep`; browsers that cannot do it go on without. */
export const keepAwake = () => void activateKeepAwakeAsync().catch(ignore);
export const letSleep = () => void deactivateKeepAwake().catch(ignore);
