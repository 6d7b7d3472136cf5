export { LessonDetailsScreen } from './LessonDetailsScreen';
