export { ActionPopup, POPUP_HEIGHT, POPUP_WIDTH } from './ActionPopup';
export { Popup } from './Popup';
