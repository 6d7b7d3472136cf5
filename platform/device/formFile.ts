import { File } from 'expo-file-system';

export type FormFile = { uri: string; name: string; type: string };

/** The phone reads the file when the form is sent. Of objects, its requests take only those that give their own bytes. */
export async function appendFile(form: FormData, field: string, { uri, name, type }: FormFile): Promise<void> {
  form.append(field, { name, type, bytes: () => new File(uri).bytes() } as unknown as Blob);
}
