import { File } from 'expo-file-system';

/** Some libraries name a file by its path, others by its address. */
export const fileAt = (place: string) => new File(place.startsWith('/') ? `file://${place}` : place);
