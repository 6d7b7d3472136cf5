/** Key code of whatever only helps to compose a word, as people do in Korean. Safari tells it by nothing else. */
export const COMPOSING = 229;
