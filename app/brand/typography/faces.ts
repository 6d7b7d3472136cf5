import { Platform } from 'react-native';

// Browsers write with serifs what a face lacks, and all while it can't be loaded.
const face = (name: string): string => (Platform.OS === 'web' ? `${name}, sans-serif` : name);

/** The font families that the app ships; free faces stand in under these names. */
export const Optima = {
  Regular: face('OptimaLTStd'),
  Medium: face('OptimaLTStd-Medium'),
  DemiBold: face('OptimaLTStd-DemiBold'),
  Bold: face('OptimaLTStd-Bold'),
};

export const OptimaDisplay = {
  Book: face('OptimaDisplay-Book'),
  Light: face('OptimaDisplay-Light'),
};
