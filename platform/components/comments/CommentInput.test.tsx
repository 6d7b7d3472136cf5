import '@/testing/brand';
import { render, waitFor } from '@testing-library/react';
import { persistentStore } from '@/platform/device/persistentStore';
import { CommentInput } from './CommentInput';

test('what an earlier version has kept in the clear is encrypted before anybody writes a comment', async () => {
  await persistentStore.setItem('comment draft mia@example.com new-comment Node 7', JSON.stringify({ text: 'Hello' }));
  render(<CommentInput />);
  await waitFor(async () => expect(await persistentStore.getAllKeys()).toEqual([]));
});
