type UploadedFile = { name: string; type: string; size: number; arrayBuffer: () => Promise<ArrayBuffer> };

/** The fields of a multipart form; none where the body is not one. */
export async function readForm(request: Request): Promise<Map<string, string | UploadedFile>> {
  const form = await request.formData().catch(() => []);
  // The types of React Native know no form that can be read.
  return new Map(form as unknown as Iterable<[string, string | UploadedFile]>);
}
