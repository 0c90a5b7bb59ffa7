/** The tab that a route names, from 0 to 2. Push messages name it in a text; anything else is the introduction. */
export function firstTab(tab?: string | number) {
  const index = Number.parseInt(String(tab), 10);
  return index >= 0 && index <= 2 ? index : 0;
}
