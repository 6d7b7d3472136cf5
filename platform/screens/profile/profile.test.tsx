import '@/testing/brand';
import { getIncompleteTab } from './header/ProfileCompleteButton';

test('what is missing from a profile leads to the settings where it belongs', () => {
  const whole = {
    ...{ firstName: 'Mia', lastName: 'Hartley', mail: 'mia@example.com', phone: '+44' },
    ...{ door: { id: '1' }, city: { id: '1' }, brand: [{ id: '1' }], location: [{ id: '1' }] },
  };
  const tabWithout = (missing: object) => getIncompleteTab({ ...whole, ...missing } as never);
  expect([{}, { door: null }, { brand: [] }, { phone: '' }, { phone: null, door: null }].map(tabWithout)).toEqual([
    undefined,
    'pages.settings.tabs.jobData',
    'pages.settings.tabs.jobData',
    'pages.settings.tabs.personalData',
    'pages.settings.tabs.personalData',
  ]);
});
