import { platformConfigStore } from '@/platform/config/store';

const { bgColor, hideTopProgressBar } = platformConfigStore.platformConstants.card['card-primary-secondary'];
const look = platformConfigStore.platformStyles.card['card-primary-secondary'];

/** The block of words that primary and secondary cards share: either it shows the progress, or the picture does. */
export const describeBelow = (invertedColors: boolean | undefined, hideProgress: boolean | undefined) => ({
  invertedColors,
  hideProgress: !hideTopProgressBar || hideProgress,
  containerStyle: [{ backgroundColor: bgColor(invertedColors) }, look?.cardDescriptionContainer],
  wrapperStyle: look?.cardDescriptionWrapper,
  progressBarStyle: look?.progressBarStyle,
  titleStyle: look?.titleStyle,
});

export { hideTopProgressBar };
