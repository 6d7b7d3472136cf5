export { AddPhotoDialog } from './AddPhotoDialog';
export { BottomModalDialog } from './BottomModalDialog';
export { ConfirmDialog } from './ConfirmDialog';
export { ConfirmModal } from './ConfirmModal';
export { LanguageDialog } from './LanguageDialog';
export { ModalOverlay } from './ModalOverlay';
export { ModalUnderlay } from './ModalUnderlay';
