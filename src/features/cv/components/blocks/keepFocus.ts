/** For a bar whose buttons leave the cursor in the text. Phones do so by themselves. */
export const keepFocus = {};
