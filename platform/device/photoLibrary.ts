import { saveToLibraryAsync } from 'expo-media-library/legacy';

/** Puts a picture or a film that lies on the device into the person's photos. */
export const saveToPhotos = (path: string): Promise<void> => saveToLibraryAsync(`file://${path}`);
