import { Actions, navigate } from '#/services/navigation';

let preScreen: string | undefined;

/** The test screens remember here which of them led to the next one. */
export const setPreScreen = (name?: string) => {
  preScreen = name;
};
export const getPreScreen = () => preScreen;

/** The CV screen itself, or the tab that holds it. */
export const navigateCVAndProfile = (direct?: boolean) => (direct ? Actions.CreateCV() : navigate('bottomTabs', { screen: 'CreateCV' }));
