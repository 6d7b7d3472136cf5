export { IconTextInfo } from './IconTextInfo';
export { TextInfo } from './TextInfo';
