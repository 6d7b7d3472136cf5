/** The font families that the app ships: a free face stands in under each name, see `fontFiles.web.ts` and `app.config.ts`. */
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
