import { groupByDate } from './groupByDate';

test('events stand in rows under the date that their cards show, whatever page they came with', () => {
  // The times are UTC: the last one of the 26th is on the 27th here.
  const starts = ['26T09:00', '26T10:00', '26T11:00', '26T23:10', '26T23:30', '26T12:00'];
  const events = starts.map((start, index) => ({ id: String(index), date: { start: `2026-12-${start}:00` } }));
  const sections = groupByDate(events, 3).map(({ title, data }) => [title, data.map((row) => row.map(({ id }) => id).join(''))]);
  expect(sections).toEqual([
    ['12/26/26', ['012', '5']],
    ['12/27/26', ['34']],
  ]);
});
