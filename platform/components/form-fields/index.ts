export { FormikCheckbox } from './FormikCheckbox';
export { FormikDropdownField } from './FormikDropdownField';
export { FormikInputField } from './FormikInputField';
export { FormikPasswordField } from './FormikPasswordField';
export { FormikTextAreaField } from './FormikTextAreaField';
export { useErrorAnchors } from './useErrorAnchors';
export type { ErrorAnchorListener } from './ErrorAnchor';
