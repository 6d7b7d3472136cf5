import '@/testing/brand';
import { useRoute } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react';
import { Bundle } from '@/platform/api/generated/schema';
import { backendWith } from '@/platform/gallery/backendWith';
import { createTestClient } from '@/testing/client';
import { testScreen } from '@/testing/screen';
import { BrandScreen } from './BrandScreen';

test('a part of a brand that comes later leaves the reader at their tab', async () => {
  const brand = { __typename: 'BrandDetails', id: '7', uuid: 'b7', name: 'Solvane', contentTypeCounters: { lessons: 1 } };
  const lessons = { items: [{ __typename: 'ExtendedEntityTeaser', id: '1', uuid: 'l1', bundle: Bundle.Course, name: 'First Steps' }] };
  const answer = jest
    .fn(() => ({ brand: { ...brand, contentTypeCounters: { products: 1, lessons: 1 } }, lessons }))
    .mockReturnValueOnce({ brand, lessons: null } as never);
  const { client, navigation, TestScreen } = testScreen(backendWith({ BrandLanding: answer }).link);
  const Page = () => useRoute().params && <BrandScreen />;
  render(<Page />, { wrapper: TestScreen });
  act(() => navigation.navigate('Shown', { brandId: '7' }));
  await screen.findByTestId('brand-lessons');
  await act(() => client.refetchQueries({ include: 'active' }));
  await screen.findByText('First Steps');
  expect(screen.getByTestId('brand-subnavigation-select-text').textContent).toBe('Lessons');
});

test('a brand whose content could not be counted opens all the same', async () => {
  const brand = { __typename: 'BrandDetails', id: '7', uuid: 'b7', name: 'Solvane' };
  const { wrapper: Wrapper } = await createTestClient({ BrandLanding: () => ({ brand, products: null }) });
  const { navigation, TestScreen } = testScreen();
  const Page = () => useRoute().params && <BrandScreen />;
  render(
    <TestScreen>
      <Wrapper>
        <Page />
      </Wrapper>
    </TestScreen>,
  );
  act(() => navigation.navigate('Shown', { brandId: '7' }));
  await screen.findByTestId('brand-products');
});
