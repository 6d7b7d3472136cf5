import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { appendFile } from './formFile';

/** Puts a picture into a form as a JPEG of the same size. */
export async function appendJpeg(form: FormData, field: string, path: string, name: string): Promise<void> {
  const context = ImageManipulator.manipulate(path);
  const image = await context.renderAsync();
  const { uri } = await image.saveAsync({ format: SaveFormat.JPEG, compress: 1 });
  image.release();
  context.release();
  await appendFile(form, field, { uri, name, type: 'image/jpeg' });
}
