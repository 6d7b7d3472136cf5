export type FormFile = { uri: string; name: string; type: string };

/** The phone reads the file when the form is sent. */
export async function appendFile(form: FormData, field: string, file: FormFile): Promise<void> {
  form.append(field, file as unknown as Blob);
}
