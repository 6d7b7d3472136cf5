import { getFileExtension } from './mediaFile';

test.each([
  ['https://media.example/a.v2.jpg', 'Image', 'jpg'],
  ['https://media.example/story.png?itok=a.b/c', 'Image', 'png'],
  ['https://media.example/v1.2/master', 'Video', 'mp4'],
])('%s, which is a %s, is saved as %s', (url, type, extension) => {
  expect(getFileExtension(url, type)).toBe(extension);
});
