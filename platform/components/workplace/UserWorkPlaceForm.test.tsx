/*
 * Drives the form against a fake backend and a fake connection: the Cities handlers return null
 * while isDown is true, then comeBack signals the connection and the lists must arrive without
 * another choice. Selector is replaced by plain buttons, so a click on an option's name calls
 * onChange with its id. Both tests run onInit first, since the countries to click on come from it.
 */
import '@/testing/brand';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { createRef, type ReactNode } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { emptyWorkPlace } from '@/platform/workplace/workplaceValues';
import { createTestClient } from '@/testing/client';
import { comeBack } from '@/testing/connectivity';
import type { Selector } from './Selector';
import { UserWorkPlaceForm, type WorkPlaceFormHandle } from './UserWorkPlaceForm';

// Jest moves this call above the imports, so the factory fetches its module with require instead
// of naming an import.
jest.mock('@/platform/device/connectivity', () => require('@/testing/connectivity'));
jest.mock('./Selector', () => ({
  Selector: ({ items, onChange }: Parameters<typeof Selector>[0]) =>
    items.map(({ id, name }) => <button key={id} type="button" onClick={() => onChange(id)} children={name} />),
}));

const Form = ({ children }: { children: ReactNode }) => (
  <FormProvider {...useForm({ defaultValues: emptyWorkPlace })}>{children}</FormProvider>
);

/**
 * Id and name are the same, so a click on France hands on the id France, and the city names can
 * show which country was asked for.
 */
const country = (id: string) => ({ id, name: id, parent: '1', code: null, phoneCode: null, states: [] });

test('cities that did not load come once somebody is back, and the form is busy for as long as the last choice loads', async () => {
  for (const level of ['debug', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  // The handler reads this at each request, so flipping it changes the answers without a new
  // client.
  let isDown = true;
  const { wrapper: Wrapper } = await createTestClient({
    Countries: ({ page }) => ({ countries: { items: ['France', 'Italy'].map(country), meta: { ...page, total: 2 } } }),
    Cities: ({ filters, page }) =>
      isDown ? null : { cities: { items: [{ id: '1', name: `A city of ${filters.country[0]}` }], meta: { ...page, total: 1 } } },
  });
  const busy: boolean[] = [];
  const form = createRef<WorkPlaceFormHandle>();
  render(
    <Wrapper>
      <Form>
        <UserWorkPlaceForm ref={form} initialValues={emptyWorkPlace} retailersBrands={[]} onLoading={(is) => busy.push(is)} testID="form" />
      </Form>
    </Wrapper>,
  );
  await act(() => form.current!.onInit());
  const choose = (name: string) => fireEvent.click(screen.getByText(name));
  choose('France');
  // Italy is picked without waiting for the answer to France, so the calls recorded at the end
  // must belong to the last choice.
  await act(async () => choose('Italy'));
  // Gives the failing requests time to settle, as they put no new text on the screen to wait for.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(busy.slice(-2)).toEqual([true, false]);

  isDown = false;
  act(comeBack);
  // Checked right after the signal, before an answer is awaited: the reload must report busy at
  // once.
  expect(busy.at(-1)).toBe(true);
  await screen.findByText('A city of Italy');
  expect(busy.at(-1)).toBe(false);
  // The page around asks for its first load again where that has failed. By then, somebody may have chosen.
  await act(() => form.current!.onInit());
  // getByText throws when nothing matches, so the second onInit must have kept the cities of
  // Italy.
  screen.getByText('A city of Italy');
});

test('the cities of a later page that did not load come once somebody is back', async () => {
  for (const level of ['debug', 'warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  let isDown = true;
  const { wrapper: Wrapper } = await createTestClient({
    Countries: ({ page }) => ({ countries: { items: [country('France')], meta: { ...page, total: 1 } } }),
    Cities: ({ page }) => {
      // Names count from the offset: with a limit of 20 the first page ends at City 19 and the
      // second starts at City 20.
      const items = Array.from({ length: page.limit }, (_, place) => ({
        id: String(page.offset + place),
        name: `City ${page.offset + place}`,
      }));
      return isDown && page.offset > 0 ? null : { cities: { items, meta: { ...page, total: 2 * page.limit } } };
    },
  });
  const form = createRef<WorkPlaceFormHandle>();
  render(
    <Wrapper>
      <Form>
        <UserWorkPlaceForm ref={form} initialValues={emptyWorkPlace} retailersBrands={[]} testID="form" />
      </Form>
    </Wrapper>,
  );
  await act(() => form.current!.onInit());
  fireEvent.click(screen.getByText('France'));
  await screen.findByText('City 0');
  // The warning serves as the sign that the later page has failed; coming back before that would
  // leave no broken list to reload.
  await waitFor(() => expect(console.warn).toHaveBeenCalled());
  isDown = false;
  act(comeBack);
  await screen.findByText('City 20');
});
