import { fireEvent, render, screen } from '@testing-library/react';
import { Modal, ScrollView, Text } from 'react-native';
import { RefreshControl } from './refreshControl.web';

const finger = { identifier: 0, clientX: 200, clientY: 100 };

type Case = { clientX?: number; others?: object[]; scale?: number; place?: string };

test.each<[string, number, Case]>([
  ['a pull', 1, {}],
  ['the arc of a thumb that swipes a row', 0, { clientX: 20 }],
  ['a zoom with two fingers', 0, { others: [finger] }],
  ['a way through a zoomed page', 0, { scale: 2 }],
  ['a pull in a dialog', 0, { place: 'Dialog' }],
])('%s refreshes the page %i times', (_, times, { clientX = 200, others = [], scale = 1, place = 'Page' }) => {
  Object.assign(window, { visualViewport: { scale } });
  const onRefresh = jest.fn();
  render(
    <RefreshControl refreshing={false} onRefresh={onRefresh}>
      <ScrollView>
        <Text>Page</Text>
        <Modal>
          <Text>Dialog</Text>
        </Modal>
      </ScrollView>
    </RefreshControl>,
  );
  const touched = screen.getByText(place);
  fireEvent.touchStart(touched, { touches: [finger, ...others], changedTouches: [finger] });
  fireEvent.touchEnd(touched, { touches: [], changedTouches: [{ ...finger, clientX, clientY: 220 }] });
  expect(onRefresh).toHaveBeenCalledTimes(times);
});
