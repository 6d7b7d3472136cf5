jest.mock('expo-file-system', () => ({
  File: class {
    uri: string;
    constructor(uri: string) {
      this.uri = uri;
    }
    bytes = async () => new TextEncoder().encode(`content of ${this.uri}`);
  },
}));

test("the phone's requests take a file", async () => {
  const { appendFile } = require('./formFile.ts') as typeof import('./formFile');
  const { convertFormDataAsync } = require('expo/src/winter/fetch/convertFormData') as {
    convertFormDataAsync: (form: FormData) => Promise<{ body: Uint8Array }>;
  };
  // The phone's forms keep every value as it is given.
  const parts: unknown[] = [];
  const form = { append: (...part: unknown[]) => parts.push(part), entries: () => parts } as unknown as FormData;
  await appendFile(form, 'image', { uri: 'file:///photo.jpg', name: 'avatar.jpg', type: 'image/jpeg' });

  const { body } = await convertFormDataAsync(form);
  expect(new TextDecoder().decode(body)).toMatch(
    /name="image"; filename="avatar.jpg"\r\ncontent-type: image\/jpeg\r\n\r\ncontent of file:\/\/\/photo.jpg/,
  );
});
