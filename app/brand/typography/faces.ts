/** The font families that the app ships; free faces stand in under these names. */
export const Optima = {
  Regular: 'OptimaLTStd',
  Medium: 'OptimaLTStd-Medium',
  DemiBold: 'OptimaLTStd-DemiBold',
  Bold: 'OptimaLTStd-Bold',
};

export const OptimaDisplay = {
  Book: 'OptimaDisplay-Book',
  Light: 'OptimaDisplay-Light',
};
