export { ProgressSyncScreen } from './ProgressSyncScreen';
