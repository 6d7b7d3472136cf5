export { getStyles } from './getStyles';
export { ImageTextBlock } from './ImageTextBlock';
export { MediaBlock, MediaBlockTablet } from './MediaBlock';
export type { Paragraph } from './paragraph';
export { Paragraphs } from './Paragraphs';
export { TextBlock, TextBlockTablet } from './TextBlock';
