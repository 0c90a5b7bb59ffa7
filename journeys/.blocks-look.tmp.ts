import { it } from 'node:test';
import { becomeUser, dispatch, enterAsGuest, pause, returningGuest, screens } from './app';
import { stage, type Page } from './stage';
const { open, token, requests } = stage();
const S = process.env.SHOTS ?? '/tmp/blocks/shots';
it('look', async () => {
  const page = await open({ storage: returningGuest });
  page.on('console', m => ['error', 'warning'].includes(m.type()) && console.log('CONSOLE', m.text().slice(0, 400)));
  page.on('pageerror', e => console.log('PAGEERROR', e.message, e.stack?.slice(0, 600)));
  await enterAsGuest(page);
  await becomeUser(page, await token('ungvien@velka.example'));
  await dispatch(page, 'cvState/resetCVData');
  await dispatch(page, 'cvState/getEditCV', { cv_id: '2001', template_name: 'bien_xa', color: null });
  await page.waitForFunction(() => __APP__.Actions.currentScreen() === 'PreviewCV');
  await pause(800);
  const shot = async (n: string) => { await pause(600); await page.screenshot({ path: `${S}/${n}.png` }); };
  const go = (name: string, params?: object) => page.evaluate(([name, params]) => void (__APP__.Actions as any)[name as string](params), [name, params] as const);
  const back = async () => { await page.evaluate(() => __APP__.Actions.pop()); await pause(500); };
  for (const n of ['Experience', 'Education', 'SkillRate', 'SkillGroup', 'Activity', 'Award', 'Certificate', 'Interest', 'Project', 'ReferencePerson', 'ResearchExp', 'Target', 'ProfileInfo']) {
    await go(n); await shot(n); await back();
  }
  await go('Experience'); await pause(600);
  await page.getByRole('button', { name: 'Thêm kinh nghiệm' }).click();
  await shot('form-new');
  await page.getByRole('button', { name: 'Lưu' }).last().click();
  await shot('form-failed');
  await page.getByRole('button', { name: 'Mô tả công việc' }).click();
  await pause(1500);
  await shot('editor');
  await page.keyboard.type('Xin chào ');
  await page.getByRole('button', { name: 'Đậm' }).click();
  await page.keyboard.type('đậm');
  await shot('editor-typed');
  await page.getByRole('button', { name: 'Xong' }).click();
  await shot('editor-done');
  await page.getByRole('button', { name: 'Lưu' }).last().click();
  await shot('form-text');
  console.log(await screens(page));
}, { timeout: 90000 });
