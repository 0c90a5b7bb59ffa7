import { cleanJobHtml } from './jobHtml';

it.each([
  [undefined, '<p></p>'],
  ['<p>A<br />\n</p><p>B<br />C</p>', '<p>A</p><p>B<br />C</p>'],
  ['<ul>\n  <li>A</li>\n  <li>B</li>\n</ul>', '<p><p>A</p><p>B</p></p>'],
  // What keeps its opening tag keeps its end.
  ['<ul class="a"><li>A</li></ul>', '<ul class="a"><p>A</p></ul>'],
  ['<p> </p>\n<p>\n</p><p>A</p>', '<p>A</p>'],
  // Words stay apart whatever stands between them.
  ['<p><b>Lương:</b> 10 triệu</p>', '<p><b>Lương:</b> 10 triệu</p>'],
  ['<p><i>một</i>\n  hai\n ba</p>', '<p><i>một</i> hai ba</p>'],
])('%j becomes %j', (content, cleaned) => {
  expect(cleanJobHtml(content)).toBe(cleaned);
});

test('very many blanks do not hold up the app', () => {
  const start = performance.now();
  expect(cleanJobHtml(`<p>A${' '.repeat(40_000)}B</p>`)).toBe('<p>A B</p>');
  expect(performance.now() - start).toBeLessThan(500);
});
