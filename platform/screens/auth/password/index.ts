export { useConfirmTermsAndPrivacy } from './useConfirmTermsAndPrivacy';
export { useForgotPassword } from './useForgotPassword';
