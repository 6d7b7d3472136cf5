import { askForLightKeys } from './fullScreen';

const mockSetStyle = jest.fn(async (_: string) => undefined);
jest.mock('expo', () => ({ requireNativeModule: () => ({ setStyle: (style: string) => mockSetStyle(style) }) }));

test('the keys are light also in the next window that the system opens for the app', () => {
  askForLightKeys();
  mockSetStyle.mockClear();
  askForLightKeys();
  expect(mockSetStyle.mock.lastCall).toEqual(['light']);
});
