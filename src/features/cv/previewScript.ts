/** Draws the first page of a rendered CV as a card on a light ground, as wide as the screen and in the document's proportions. */
export const INJECTED_JAVASCRIPT = `(function () {
  var root = document.getElementById('cvo-document-root');
  var size = root && root.getBoundingClientRect();
  document.body.style.backgroundColor = '#F7F9FC';
  if (root) root.style.width = '100%';
  var page = document.querySelector('.cvo-page');
  if (!page) return;
  page.style.width = '98%';
  if (size && size.height) page.style.aspectRatio = String(size.width / size.height);
  page.style.boxShadow = '0px 10px 20px 0px rgba(1, 18, 34, 0.06)';
  page.style.borderRadius = '24px';
})()`;
