import ranges from '@fontsource/alegreya-sans/unicode.json';
import { Optima, OptimaDisplay } from './faces';

type Bundler = { context: (folder: string, isDeep: boolean, names: RegExp) => (name: string) => string };

// The faces that the phone app embeds (see the expo-font plugin in app.config.ts), packed for browsers, which load only the
// alphabets that they show.
const files = (require as unknown as Bundler).context(
  '../../../node_modules/@fontsource/alegreya-sans/files',
  false,
  /-(400|500|700)-normal\.woff2$/,
);
const weights = {
  [Optima.Medium]: 500,
  [Optima.DemiBold]: 700,
  [Optima.Bold]: 700,
  [OptimaDisplay.Book]: 500,
  [OptimaDisplay.Light]: 400,
};

function add(fontFamily: string, file: string, unicodeRange?: string) {
  const [family] = fontFamily.split(',') as [string];
  // One face serves every weight, or the browser would thicken it; text waits for it instead of showing in another font.
  document.fonts.add(new FontFace(family, `url(${file})`, { weight: '100 900', display: 'block', unicodeRange }));
}

// Its zero is a figure, not a ring, and its digits stand on the line.
add(Optima.Regular, require('./Heading.woff2'));
for (const [family, weight] of Object.entries(weights)) {
  for (const [alphabet, range] of Object.entries(ranges)) add(family, files(`./alegreya-sans-${alphabet}-${weight}-normal.woff2`), range);
}

// Nearly every screen uses these, so they load with the app; the others load with the first text that needs them.
for (const family of [Optima.Regular, OptimaDisplay.Book, OptimaDisplay.Light]) {
  // Without them the browser's own font shows.
  document.fonts.load(`1em ${family}`).catch(() => undefined);
}
