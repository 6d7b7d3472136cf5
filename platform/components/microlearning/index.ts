export { MicrolearningPopup } from './MicrolearningPopup';
