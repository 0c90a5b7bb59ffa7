/*
 * Registers the screens of the feature and declares the parameters each one takes. The two halves
 * are joined by the screen name alone: a new screen needs an entry in `RouteParams` and one in
 * `routes`, spelled the same.
 */
import type { Routes } from '#/services/navigation';
import { CalculateTax } from './screens/CalculateTax';
import { CalculateTaxIntro } from './screens/CalculateTaxIntro';
import { MBTIDetail } from './screens/MBTIDetail';
import { MBTIFirst } from './screens/MBTIFirst';
import { MBTIIntro } from './screens/MBTIIntro';
import { MBTITestScreen } from './screens/MBTITestScreen';
import { MIDoTest } from './screens/MIDoTest';
import { MIInstruction } from './screens/MIInstruction';
import { MIResult } from './screens/MIResult';
import { MITestIntro } from './screens/MITestIntro';

/**
 * Merges these names into the `RouteParams` interface of the navigation module, so the entries add
 * to those declared elsewhere. `undefined` marks a screen that is opened without parameters.
 */
declare module '#/services/navigation' {
  interface RouteParams {
    CalculateTaxIntro: undefined;
    CalculateTax: undefined;
    MBTIIntro: undefined;
    MBTITestScreen: undefined;
    MBTIFirst: undefined;
    /** `isShowIntro` for a type read out of interest, `isNavigateFromDoTest` for the result of a test. */
    MBTIDetail: { mbti: string; title?: string; isShowIntro?: boolean; isNavigateFromDoTest?: boolean; mbtiName?: string };
    MITestIntro: undefined;
    MIInstruction: undefined;
    MIDoTest: undefined;
    MIResult: { url?: string; isNavigateFromDoTest?: boolean };
  }
}

/**
 * `getScreen` is a function, so the imported component is read when it is called, not while this
 * list is being built.
 */
export const routes: Routes = {
  main: [
    { name: 'CalculateTaxIntro', getScreen: () => CalculateTaxIntro },
    { name: 'CalculateTax', getScreen: () => CalculateTax },
    { name: 'MBTIIntro', getScreen: () => MBTIIntro },
    { name: 'MBTITestScreen', getScreen: () => MBTITestScreen },
    { name: 'MBTIFirst', getScreen: () => MBTIFirst },
    { name: 'MBTIDetail', getScreen: () => MBTIDetail },
    { name: 'MITestIntro', getScreen: () => MITestIntro },
    { name: 'MIInstruction', getScreen: () => MIInstruction },
    { name: 'MIDoTest', getScreen: () => MIDoTest },
    { name: 'MIResult', getScreen: () => MIResult },
  ],
};
