export { ActionPopup, POPUP_HEIGHT, POPUP_WIDTH } from './ActionPopup';
export { MorePopup } from './MorePopup';
export { Popup } from './Popup';
