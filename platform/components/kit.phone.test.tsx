/*
 * Checks how the shared components behave on a phone: list paging, the back key in dialogs,
 * touches around a scrolling text, and typing in a form. Each test draws through `renderOnPhone`
 * and then calls the handlers found on the drawn elements, inside `act`, so that state updates
 * settle before the next expectation.
 */
import '@/testing/brand';
import { act } from 'react';
import { useForm, FormProvider } from 'react-hook-form';
import { Text } from 'react-native';
import { ContentFrame } from '@/platform/gallery/ContentFrame';
import { renderOnPhone } from '@/testing/phoneScreen';
import { BottomModalDialog } from './dialogs/BottomModalDialog';
import { ConfirmDialog } from './dialogs/ConfirmDialog';
import { FormikInputField } from './form-fields/FormikInputField';
import { ListPage } from './page/ListPage';

test('a list shows what it loads, takes a pull, and goes on at its end', async () => {
  // One letter makes one item: `page('ab', true)` gives the ids a and b, with more to come.
  const page = (ids: string, hasNextPage: boolean) => ({ items: [...ids].map((id) => ({ id })), hasNextPage });
  const { root, find } = await renderOnPhone(
    <ContentFrame>
      <ListPage
        onInit={async () => page('ab', true)}
        onRefresh={async () => page('xy', true)}
        onLoadMore={async () => page('z', false)}
        enableRefresh
        renderItem={({ item }) => <Text testID="item">{item.id}</Text>}
        testID="list"
      />
    </ContentFrame>,
  );
  // A function, since the tree has to be searched anew after each update.
  const shown = () => root.queryAll(({ props }) => props.testID === 'item').map(({ children }) => children[0]);
  expect(shown()).toEqual(['a', 'b']);

  // The next page is added to the end, so a, b becomes a, b, z.
  await act(async () => find('list-more-results-button')!.props.onClick());
  expect(shown()).toEqual(['a', 'b', 'z']);

  // A pull is played by calling the refresh control's own handler. Its answer replaces the list,
  // including the page added before.
  const [list] = root.queryAll(({ props }) => props.refreshControl);
  await act(async () => list!.props.refreshControl.props.onRefresh());
  expect(shown()).toEqual(['x', 'y']);
});

test("the phone's back key answers a dialog with no", async () => {
  const answers: string[] = [];
  const { root } = await renderOnPhone(
    <ConfirmDialog
      visible
      title="Sign out?"
      confirmLabel="Yes"
      onConfirm={() => answers.push('yes')}
      onCancel={() => answers.push('no')}
    />,
  );
  // React Native calls `onRequestClose` of a modal when Android's back key is pressed, so calling
  // it stands for the key.
  const [dialog] = root.queryAll(({ props }) => props.onRequestClose);
  await act(async () => dialog!.props.onRequestClose());
  expect(answers).toEqual(['no']);
});

test("the phone's back key closes a sheet without cancelling", async () => {
  const calls: string[] = [];
  const { root } = await renderOnPhone(
    <BottomModalDialog visible onClose={() => calls.push('close')} onCancel={() => calls.push('cancel')} />,
  );
  const [sheet] = root.queryAll(({ props }) => props.onRequestClose);
  await act(async () => sheet!.props.onRequestClose());
  expect(calls).toEqual(['close']);
});

test('nothing around the text of a dialog takes the touches that would scroll it', async () => {
  const { root } = await renderOnPhone(<ConfirmDialog visible title="Sign out?" confirmLabel="Yes" />);
  const [scroller] = root.queryAll(({ type }) => type === 'RCTScrollView');
  const around = [];
  // Climbs from the scroll view to the element that holds `onRequestClose`, collecting what lies
  // between the two.
  for (let view = scroller!.parent; view && !view.props.onRequestClose; view = view.parent) around.push(view);
  // Without this the next check would pass on an empty list, where `some` is false.
  expect(around.length).toBeGreaterThan(0);
  expect(around.some(({ props }) => props.onStartShouldSetResponder?.())).toBe(false);
});

test('a form keeps what is typed on a phone', async () => {
  let values = {};
  function Form() {
    const form = useForm({ defaultValues: { email: '' } });
    // `watch` redraws the form on each change, and the outer variable then holds the latest values
    // for the expectations.
    values = form.watch();
    return (
      <FormProvider {...form}>
        <FormikInputField name="email" label="E-mail" testID="form" />
      </FormProvider>
    );
  }
  const { find } = await renderOnPhone(<Form />);
  await act(async () => find('form-email-input')!.props.onChangeText('ana@example.com'));
  expect(values).toEqual({ email: 'ana@example.com' });
  expect(find('form-email-input')!.props.value).toBe('ana@example.com');
});
