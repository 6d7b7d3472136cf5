export { CustomLandingWrapper } from './CustomLandingWrapper';
