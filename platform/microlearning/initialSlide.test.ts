/*
 * Tests where a short lesson resumes: at the first module not completed, or at the list's length
 * when all are, here 2.
 */
import type { LessonStatus } from '@/platform/api/generated/schema';
import { getInitialSlide } from './useMicrolearningDetailsData';

test.each<[LessonStatus[], number]>([
  [['Completed', 'Completed', 'InProgress', 'NotStarted'], 2],
  [['NotStarted', 'Completed'], 0],
  [['Completed', 'Completed'], 2],
])('a short lesson that stands at %j goes on at slide %d', (statuses, slide) => {
  expect(getInitialSlide(statuses.map((status) => ({ status })))).toBe(slide);
});
