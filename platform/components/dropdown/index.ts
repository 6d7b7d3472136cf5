export { DropdownContext, DropdownContextProvider, type DropdownData, type DropdownOption } from './DropdownContext';
export { DropdownField, type DropdownFieldProps, type DropdownHandle } from './DropdownField';
export { DropdownSelection } from './DropdownSelection';
export { extractDropdownIds, getSelectedOptionNames, prepareData } from './dropdownValue';
