import '@/testing/brand';
import { useRoute } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react';
import { Bundle } from '@/platform/api/generated/schema';
import { rememberPressedItem } from '@/platform/components/cards/pressedItem';
import { backendWith } from '@/platform/gallery/backendWith';
import { testScreen } from '@/testing/screen';
import { ProductScreen } from './ProductScreen';

test('the header above a product speaks of the record that the page has asked for', async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  const answer = jest.fn(() => ({ data: { id: '7', uuid: 'p7', bundle: Bundle.Product, name: 'Night Balm' } }));
  rememberPressedItem({ id: '7', name: 'Night Balm' });
  const { navigation, TestScreen } = testScreen(backendWith({ ProductDetails: answer }).link);
  const Page = () => useRoute().params && <ProductScreen />;
  render(<Page />, { wrapper: TestScreen });
  act(() => navigation.navigate('Shown', { productId: '7' }));
  screen.getByText('Night Balm');
  await waitFor(() => screen.getByTestId('spp-top-bookmark-icon'));
  expect(answer).toHaveBeenCalledTimes(1);
});
