/** In the browser a press takes the focus, unless it is told not to. */
export const keepFocus = { onMouseDown: (event: Event) => event.preventDefault() };
