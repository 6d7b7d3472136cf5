/** Offers the short lessons of the day. There are none yet. */
export const MicrolearningPopup = () => null;
