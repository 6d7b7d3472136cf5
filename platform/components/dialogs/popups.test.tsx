/*
 * Tests where placeBeside puts a card, and how ActionPopup, MorePopup and ConfirmDialog behave:
 * what they offer, when their callbacks run, which presses count and where the focus goes. The
 * state of the connection is mocked, so a test that renders ActionPopup sets it first. Some tests
 * move fake timers forward, because effects of a press come with a delay, and they bring back the
 * real ones at their end, which later waiting queries need.
 */
import '@/testing/brand';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Bundle } from '@/platform/api/generated/schema';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { ActionPopup } from './ActionPopup';
import { ConfirmDialog } from './ConfirmDialog';
import { MorePopup } from './MorePopup';
import { placeBeside } from './placeBeside';

// The bookmark becomes plain text, by which a test can tell whether it is drawn.
jest.mock('@/platform/components/flags/Bookmark', () => ({ BookmarkAE: () => 'Bookmark' }));
jest.mock('@/platform/utils/InternetContext', () => ({ useInternetContext: jest.fn() }));

/**
 * The room reaches from y 24 to 796. With the margin of 10, a card has to stay between 34 and 786,
 * and between 10 and 380 across.
 */
const room = { x: 0, y: 24, width: 390, height: 772 };
const card = { width: 126, height: 90 };
// In the first row x is 180 + (24 - 126) / 2 = 129 and y is 100 + 24 + 8 = 132. In the second, the
// centred 309 would leave the screen, so x becomes 390 - 126 - 10 = 254. To the right of an anchor
// at y 30 the centred y would be -3, which is raised to 34.
test.each([
  ['below the middle of its anchor', { x: 180, y: 100 }, 'bottom', { x: 129, y: 132 }],
  ['within the screen', { x: 360, y: 100 }, 'bottom', { x: 254, y: 132 }],
  ['above its anchor where asked to', { x: 180, y: 400 }, 'top', { x: 129, y: 302 }],
  ['above an anchor that has only a navigation bar below it', { x: 180, y: 700 }, 'bottom', { x: 129, y: 602 }],
  ['below the status bar', { x: 20, y: 30 }, 'right', { x: 52, y: 34 }],
  ['to the right', { x: 20, y: 100 }, 'right', { x: 52, y: 67 }],
  ['below where the right has no room', { x: 360, y: 100 }, 'right', { x: 254, y: 132 }],
] as const)('a popup opens %s', (_, corner, side, place) => {
  expect(placeBeside({ ...corner, width: 24, height: 24 }, card, room, side)).toEqual(place);
});

test('offline a comment can be edited but not deleted', () => {
  jest.useFakeTimers();
  const [onEdit, onDelete] = [jest.fn(), jest.fn()];
  const connect = (isInternetReachable: boolean) =>
    jest.mocked(useInternetContext).mockReturnValue({ isConnected: true, isInternetReachable });
  // The timers run between the two presses so that the card is up before its row is looked for.
  const choose = (name: string) => {
    fireEvent.click(screen.getByTestId('comment-more'));
    act(() => jest.runOnlyPendingTimers());
    fireEvent.click(screen.getByText(name));
  };
  connect(false);
  const { rerender } = render(<ActionPopup onEdit={onEdit} onDelete={onDelete} testID="comment" />);
  choose('Delete');
  expect(onDelete).not.toHaveBeenCalled();
  // Edit is pressed without opening the card again, so the refused Delete must have left it there.
  fireEvent.click(screen.getByText('Edit'));
  expect(onEdit).not.toHaveBeenCalled();
  // The action does not run within the press itself but up to 100 milliseconds later.
  act(() => jest.advanceTimersByTime(100));
  expect(onEdit).toHaveBeenCalledTimes(1);

  connect(true);
  // Changing the mock renders nothing by itself; the popup reads the new state in this render.
  rerender(<ActionPopup onEdit={onEdit} onDelete={onDelete} testID="comment" />);
  choose('Delete');
  act(() => jest.advanceTimersByTime(100));
  expect(onDelete).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test('the editor keeps the focus that it takes when a card closes', () => {
  jest.useFakeTimers();
  jest.mocked(useInternetContext).mockReturnValue({ isConnected: true, isInternetReachable: true });
  render(
    <>
      <ActionPopup onEdit={() => screen.getByRole('textbox').focus()} testID="comment" />
      <input />
    </>,
  );
  fireEvent.click(screen.getByTestId('comment-more'));
  act(() => jest.runOnlyPendingTimers());
  // The test DOM plays no animations, so the end of the opening one is fired by hand, on the
  // element two levels above the modal.
  fireEvent.animationEnd(document.querySelector('[aria-modal]')!.parentElement!.parentElement!);
  fireEvent.click(screen.getByText('Edit'));
  act(() => jest.advanceTimersByTime(100));
  // A card that closes gives the focus back to its trigger, which must not take it from the field
  // that onEdit has just focused.
  expect(document.activeElement).toBe(screen.getByRole('textbox'));
  jest.useRealTimers();
});

test('a dialog that a card has opened gives the focus back to what opened the card', () => {
  jest.useFakeTimers();
  jest.mocked(useInternetContext).mockReturnValue({ isConnected: true, isInternetReachable: true });
  // The dialog stands beside the popup, not in its card, so it stays when the card closes.
  function Comment() {
    const [isAsking, setAsking] = useState(false);
    return (
      <>
        <ActionPopup onDelete={() => setAsking(true)} testID="comment" />
        <ConfirmDialog visible={isAsking} title="Delete?" confirmLabel="Yes" onCancel={() => setAsking(false)} />
      </>
    );
  }
  render(<Comment />);
  const opener = screen.getByTestId('comment-more');
  const pass = () => act(() => jest.advanceTimersByTime(500));
  const endOpening = () => fireEvent.animationEnd(document.querySelector('[aria-modal]')!.parentElement!.parentElement!);
  // fireEvent.click moves no focus, unlike a real press, so the test sets it itself, here and on
  // the row below.
  act(() => opener.focus());
  fireEvent.click(opener);
  pass();
  endOpening();
  const row = screen.getByText('Delete').closest<HTMLElement>('button')!;
  act(() => row.focus());
  fireEvent.click(row);
  pass();
  endOpening();
  // The focus has to be in the dialog first; otherwise finding it on the trigger at the end would
  // prove little.
  expect(screen.getByRole('dialog').contains(document.activeElement)).toBe(true);
  fireEvent.keyUp(document, { key: 'Escape' });
  pass();
  expect(screen.queryByRole('dialog')).toBeNull();
  // The row that opened the dialog has gone with its card, so the focus has to return past it to
  // the trigger.
  expect(document.activeElement).toBe(opener);
  jest.useRealTimers();
});

test('an item that cannot be downloaded offers its bookmark alone', async () => {
  const onDownloadPress = jest.fn();
  const popup = (isDownloadable: boolean) => (
    <MorePopup
      entity={{ id: '1', bundle: Bundle.Course }}
      isDownloadable={isDownloadable}
      onDownloadPress={onDownloadPress}
      testID="more"
    />
  );
  const { container, rerender } = render(popup(false));
  expect(container.textContent).toBe('Bookmark');
  rerender(popup(true));
  // Now the bookmark waits inside the closed card, and the trigger has an icon but no text.
  expect(container.textContent).toBe('');
  fireEvent.click(screen.getByTestId('more'));
  fireEvent.click(await screen.findByTestId('more-download'));
  expect(onDownloadPress).toHaveBeenCalledTimes(1);
});

test('a dialog offers only what its caller can do', () => {
  const onCancel = jest.fn();
  const dialog = (props: object) => (
    <ConfirmDialog visible title="Delete?" confirmLabel="Yes" cancelLabel="No" testID="dialog" {...props} />
  );
  // Lists the controls in document order, by their label or else by their text.
  const offered = () =>
    [...document.querySelectorAll('button, [role=link]')].map((control) => control.getAttribute('aria-label') ?? control.textContent);
  const { rerender } = render(dialog({}));
  // A cancelLabel alone brings no button, as there is no onCancel to call.
  expect(offered()).toEqual(['Yes']);
  rerender(dialog({ onCancel }));
  expect(offered()).toEqual(['Yes', 'No']);
  rerender(dialog({ onCancel, cancelType: 'right-top', loading: true }));
  // With this cancelType the way out is named Close instead of No, and while loading there is no
  // Yes to press.
  expect(offered()).toEqual(['Close']);
});

test('a press beside a dialog does not open the card that has opened it', () => {
  const openCard = jest.fn();
  // React passes events up the component tree even out of a portal, so a press in the dialog would
  // reach this handler if nothing stopped it.
  render(
    <div onClick={openCard}>
      <ConfirmDialog visible title="Sign out" testID="ask" />
    </div>,
  );
  // One part lies inside the panel, the other is the dimmed layer around it.
  for (const part of ['ask-title', 'ask-underlay']) fireEvent.click(screen.getByTestId(part));
  expect(openCard).not.toHaveBeenCalled();
});

test('the second press of a double tap does not close the dialog that the first one opened', () => {
  // The clock stands at 1000 as the dialog opens. A press 200 milliseconds later is ignored, one
  // after 600 closes the dialog.
  const now = jest.spyOn(performance, 'now').mockReturnValue(1000);
  const onCancel = jest.fn();
  render(<ConfirmDialog visible title="Sign out" onCancel={onCancel} testID="ask" />);
  const pressBeside = (time: number) => {
    now.mockReturnValue(time);
    fireEvent.mouseDown(screen.getByTestId('ask-underlay'), { buttons: 1 });
    fireEvent.mouseUp(screen.getByTestId('ask-underlay'));
  };
  pressBeside(1200);
  expect(onCancel).not.toHaveBeenCalled();
  pressBeside(1600);
  expect(onCancel).toHaveBeenCalledTimes(1);
  now.mockRestore();
});
