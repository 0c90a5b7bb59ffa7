/** Browsers tell what comes into a live region. Nobody sees this one, and its texts are gone again before anybody comes upon them. */
export function announce(text: string) {
  region ??= createRegion();
  const message = Object.assign(document.createElement('p'), { textContent: text });
  // What a new region is born with is not told.
  setTimeout(() => region?.append(message), 100);
  setTimeout(() => message.remove(), 3000);
}
let region: HTMLElement | undefined;

function createRegion() {
  const element = document.createElement('div');
  element.role = 'status';
  element.style.cssText = 'position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)';
  // Apart from the page, or a search in it would find the same text twice.
  document.body.appendChild(document.createElement('div')).attachShadow({ mode: 'closed' }).append(element);
  return element;
}
