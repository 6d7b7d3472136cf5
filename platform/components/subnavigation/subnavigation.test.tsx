/*
 * Tests the selection dialog and the topic chips through rendered components, with navigation,
 * analytics and the connection replaced by mocks. The brand import comes first because imports run
 * in order and the components read the platform config while loading.
 */
import '@/testing/brand';
import { fireEvent, render, screen } from '@testing-library/react';
import { Subnavigation } from './Subnavigation';
import { TagsSection } from './TagsSection';

/**
 * Jest moves jest.mock calls above the imports and lets their factories use outer variables only
 * if the names begin with `mock`.
 */
const mockNavigate = jest.fn();
const mockReport = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ navigate: mockNavigate, getState: () => ({ routeNames: ['Events'] }), getParent: () => undefined }),
}));
jest.mock('@/platform/analytics/filterEvents', () => ({
  useAnalyticsFilterEvents: () => ({ sendAE_FilterButtonUsed: mockReport }),
}));
// Hands the component back unwrapped, so TypeTagAE is the plain TypeTag here.
jest.mock('@/platform/analytics/wrappers/buttons', () => ({ withButtonAnalyticsContext: (Component: unknown) => Component }));
jest.mock('@/platform/utils/InternetContext', () => ({ useInternetContext: () => ({ isInternetReachable: true }) }));

const options = [
  { id: 'story', name: 'Our story' },
  { id: 'courses', name: 'Courses' },
];
const open = () => fireEvent.click(screen.getByTestId('page-select'));
const press = (text: string) => fireEvent.click(screen.getByText(text));

// Confirming without touching the list returns 'courses', which shows that the dialog started at
// selectedValue and not at the first option.
test('the choice starts at the page that is shown', () => {
  const onChange = jest.fn();
  render(<Subnavigation options={options} selectedValue="courses" onSelectedValueChange={onChange} themed={undefined} testID="page" />);
  open();
  press('Confirm');
  expect(onChange).toHaveBeenLastCalledWith('courses');

  open();
  press('Our story');
  press('Confirm');
  expect(onChange).toHaveBeenLastCalledWith('story');
  expect(mockReport).toHaveBeenLastCalledWith({ filter_button: 'Our story' });
});

// The empty name is at index 1, so topics-tag-1 is missing while 'Retail' keeps index 2. Its
// numeric id 6 must arrive as the string '6'.
test('a topic opens its events; one without a name is left out', () => {
  const tags = [
    { id: 4, name: 'Skincare' },
    { id: 5, name: '' },
    { id: 6, name: 'Retail' },
  ];
  render(<TagsSection tags={tags} themed={undefined} testID="topics" />);
  expect(screen.queryByTestId('topics-tag-1')).toBeNull();
  fireEvent.click(screen.getByTestId('topics-tag-2'));
  expect(mockNavigate).toHaveBeenCalledWith('Events', { topic: ['6'] }, expect.anything());
});
