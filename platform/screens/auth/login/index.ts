export { __QA_ENV, useLoginSubmit } from './useLoginSubmit';
export { useBioLogin } from './useBioLogin';
export { useUnlockAccount } from './useUnlockAccount';
