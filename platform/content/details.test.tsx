import '@/testing/brand';
import { act, renderHook, waitFor } from '@testing-library/react';
import { createTestClient } from '@/testing/client';
import { useProductDetails } from './details';

const fields =
  'uuid brand category bundle summary howToDemo ingredients faq resources relatedProducts relatedLearning footnotes sourceName drawers collection platform commentCount points';
const product = { ...Object.fromEntries(fields.split(' ').map((name) => [name, null])), id: '7', name: 'Glow' };

test('a refresh that fails leaves the product on its page', async () => {
  let answer: object | null = { data: { __typename: 'ProductDetailsBFF', ...product } };
  const { sent, wrapper } = await createTestClient({ ProductDetails: () => answer });
  const { result } = renderHook(() => useProductDetails('7'), { wrapper });
  await waitFor(() => expect(result.current.product?.name).toBe('Glow'));

  answer = null;
  await act(() => expect(result.current.refetch()).rejects.toThrow('refused'));
  expect(sent).toHaveLength(2);
  expect(result.current.product?.name).toBe('Glow');
});
