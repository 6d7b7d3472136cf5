/** Developers look at the gallery in a browser; the phone's bundle goes without it. */
export const Gallery = () => null;
