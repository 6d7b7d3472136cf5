import '@/testing/brand';
import { act, renderHook, waitFor } from '@testing-library/react';
import { createOfflineStub } from '@/platform/offline/createOfflineStub';
import { OfflineContext } from '@/platform/offline/OfflineContext';
import { offlineContent } from '@/platform/offline/records/offlineContent';
import { createTestClient } from '@/testing/client';
import { setOnline } from '@/testing/connectivity';
import type { ReactNode } from 'react';
import { Bundle } from '@/platform/api/generated/schema';
import { useProductDetails } from './details';

jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
afterEach(() => act(() => setOnline(true)));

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

test.each([
  ['changed', 'Shine', 1],
  ['as it was', 'Glow', 0],
])('opening a kept product that is %s asks once more for its copy only where it needs that', async (_, name, times) => {
  await offlineContent.saveItem({ __typename: 'ProductDetailsBFF', ...product, bundle: Bundle.Product, preview: { url: 'a.jpg' } });
  const offlineManager = { ...createOfflineStub(), renewItem: jest.fn(async () => undefined) };
  const { wrapper: Services } = await createTestClient({
    ProductDetails: () => ({ data: { __typename: 'ProductDetailsBFF', ...product, name } }),
  });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Services>
      <OfflineContext value={{ offlineManager }}>{children}</OfflineContext>
    </Services>
  );
  const { result } = renderHook(() => useProductDetails('7'), { wrapper });
  await waitFor(() => expect(result.current.product?.name).toBe(name));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(offlineManager.renewItem).toHaveBeenCalledTimes(times);
});

test('without internet, a kept product shows as it is on the device, for files that it names since may not have come', async () => {
  await offlineContent.saveItem({ __typename: 'ProductDetailsBFF', ...product, bundle: Bundle.Product });
  const { wrapper } = await createTestClient({
    ProductDetails: () => ({ data: { __typename: 'ProductDetailsBFF', ...product, name: 'Shine' } }),
  });
  setOnline(false);
  const { result } = renderHook(() => useProductDetails('7'), { wrapper });
  await waitFor(() => expect(result.current.loading).toBe(false));
  expect(result.current.product?.name).toBe('Glow');
  // By now they can be had.
  act(() => setOnline(true));
  expect(result.current.product?.name).toBe('Shine');
});
