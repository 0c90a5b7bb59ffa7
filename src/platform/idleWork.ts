/** Only the browser build puts its work off: see the twin. */
export {};
