import type { JSX } from 'react';
import * as ReactNative from 'react-native';

type BrowserHalf = {
  unstable_createElement: (tag: string, props: object, options?: object) => JSX.Element;
};

/** An element of the page with the properties and styles of the library, without its components around it */
export const { unstable_createElement: createElement } = ReactNative as unknown as BrowserHalf;
