/** List settings that let its sticky headers stop below a bar of this height: browsers keep them out of the list's padding. */
export const stickBelow = (height: number) => ({ style: { paddingTop: height }, contentContainerStyle: { marginTop: -height } });
