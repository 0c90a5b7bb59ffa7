import type { Routes } from '#/services/navigation';

export const routes: Routes = {
  main: [
    { name: 'CalculateTaxIntro' },
    { name: 'CalculateTax' },
    { name: 'MBTIIntro' },
    { name: 'MBTITestScreen' },
    { name: 'MBTIFirst' },
    { name: 'MBTIDetail' },
    { name: 'MITestIntro' },
    { name: 'MIInstruction' },
    { name: 'MIDoTest' },
    { name: 'MIResult' },
  ],
};
