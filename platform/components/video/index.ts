export { DownloadButton, type DownloadOptions } from './DownloadButton';
export { getVideoSource } from './getVideoSource';
export { MediaCarousel } from './MediaCarousel';
export { PlayerControls } from './player/PlayerControls';
export { useLeadingCall } from './player/useLeadingCall';
export { type MediaItem, Poster } from './Poster';
export { useOpenVideo, useOpenVideoLazy } from './useOpenVideo';
export { VideoPlayer } from './VideoPlayer';
export { VideoPreview } from './VideoPreview';
