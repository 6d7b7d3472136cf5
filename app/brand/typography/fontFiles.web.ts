import ranges from '@fontsource/alegreya-sans/unicode.json';
import { Optima, OptimaDisplay } from './faces';

type Files = Partial<Record<keyof typeof ranges, string>>;

// The faces that the phone app embeds (see the expo-font plugin in app.config.ts), packed for browsers, which load only the
// alphabets that they show.
const light: Files = {
  latin: require('@fontsource/alegreya-sans/files/alegreya-sans-latin-400-normal.woff2'),
  'latin-ext': require('@fontsource/alegreya-sans/files/alegreya-sans-latin-ext-400-normal.woff2'),
  cyrillic: require('@fontsource/alegreya-sans/files/alegreya-sans-cyrillic-400-normal.woff2'),
  'cyrillic-ext': require('@fontsource/alegreya-sans/files/alegreya-sans-cyrillic-ext-400-normal.woff2'),
  greek: require('@fontsource/alegreya-sans/files/alegreya-sans-greek-400-normal.woff2'),
  'greek-ext': require('@fontsource/alegreya-sans/files/alegreya-sans-greek-ext-400-normal.woff2'),
  vietnamese: require('@fontsource/alegreya-sans/files/alegreya-sans-vietnamese-400-normal.woff2'),
};
const medium: Files = {
  latin: require('@fontsource/alegreya-sans/files/alegreya-sans-latin-500-normal.woff2'),
  'latin-ext': require('@fontsource/alegreya-sans/files/alegreya-sans-latin-ext-500-normal.woff2'),
  cyrillic: require('@fontsource/alegreya-sans/files/alegreya-sans-cyrillic-500-normal.woff2'),
  'cyrillic-ext': require('@fontsource/alegreya-sans/files/alegreya-sans-cyrillic-ext-500-normal.woff2'),
  greek: require('@fontsource/alegreya-sans/files/alegreya-sans-greek-500-normal.woff2'),
  'greek-ext': require('@fontsource/alegreya-sans/files/alegreya-sans-greek-ext-500-normal.woff2'),
  vietnamese: require('@fontsource/alegreya-sans/files/alegreya-sans-vietnamese-500-normal.woff2'),
};
const bold: Files = {
  latin: require('@fontsource/alegreya-sans/files/alegreya-sans-latin-700-normal.woff2'),
  'latin-ext': require('@fontsource/alegreya-sans/files/alegreya-sans-latin-ext-700-normal.woff2'),
  cyrillic: require('@fontsource/alegreya-sans/files/alegreya-sans-cyrillic-700-normal.woff2'),
  'cyrillic-ext': require('@fontsource/alegreya-sans/files/alegreya-sans-cyrillic-ext-700-normal.woff2'),
  greek: require('@fontsource/alegreya-sans/files/alegreya-sans-greek-700-normal.woff2'),
  'greek-ext': require('@fontsource/alegreya-sans/files/alegreya-sans-greek-ext-700-normal.woff2'),
  vietnamese: require('@fontsource/alegreya-sans/files/alegreya-sans-vietnamese-700-normal.woff2'),
};

function add(family: string, file: string, unicodeRange?: string) {
  // One face serves every weight, or the browser would thicken it; text waits for it instead of showing in another font.
  document.fonts.add(new FontFace(family, `url(${file})`, { weight: '100 900', display: 'block', unicodeRange }));
}

// Its zero is a figure, not a ring, and its digits stand on the line.
add(Optima.Regular, require('./Heading.woff2'));
for (const [family, files] of [
  [Optima.Medium, medium],
  [Optima.DemiBold, bold],
  [Optima.Bold, bold],
  [OptimaDisplay.Book, medium],
  [OptimaDisplay.Light, light],
] as const) {
  for (const [alphabet, file] of Object.entries(files)) add(family, file, ranges[alphabet as keyof typeof ranges]);
}

// Nearly every screen uses these, so they load with the app; the others load with the first text that needs them.
for (const family of [Optima.Regular, OptimaDisplay.Book, OptimaDisplay.Light]) {
  // Without them the browser's own font shows.
  document.fonts.load(`1em ${family}`).catch(() => undefined);
}
