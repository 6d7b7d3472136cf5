export { type LessonConfig, makeArticulateFileContent, makeLessonConfig, makeModuleContent } from './lessonConfig';
export { type OfflineRecord, readOfflineProgress, writeOfflineProgress } from './offlineProgress';
export { TrackerProvider, useTracker } from './TrackerContext';
export type { Tracker } from './trackers';
export { useSyncOfflineProgress } from './useSyncOfflineProgress';
export type { TrackerType } from './vocabulary';
