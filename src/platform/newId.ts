const random = () => Math.random().toString(36).slice(2, 12);

/** A new name for this device or this run. The time stands in it because the phone's random numbers alone may repeat. */
export const newId = () => `${Date.now().toString(36)}-${random()}-${random()}`;
