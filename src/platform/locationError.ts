/** `code` is 1 when the user refused, 2 when the phone cannot tell, 3 when it took too long. */
export class LocationError extends Error {
  constructor(
    readonly code: 1 | 2 | 3,
    message: string,
  ) {
    super(message);
  }
}
