import { Optima, OptimaDisplay } from './faces';

// The same files as the phone app embeds: see the expo-font plugin in app.config.ts.
const medium: string = require('@expo-google-fonts/alegreya-sans/500Medium/AlegreyaSans_500Medium.ttf');
const bold: string = require('@expo-google-fonts/alegreya-sans/700Bold/AlegreyaSans_700Bold.ttf');

const files: Record<string, string> = {
  // Its zero is a figure, not a ring, and its digits stand on the line.
  [Optima.Regular]: require('./Heading.ttf'),
  [Optima.Medium]: medium,
  [Optima.DemiBold]: bold,
  [Optima.Bold]: bold,
  [OptimaDisplay.Book]: medium,
  [OptimaDisplay.Light]: require('@expo-google-fonts/alegreya-sans/400Regular/AlegreyaSans_400Regular.ttf'),
};

for (const [family, file] of Object.entries(files)) {
  // One face serves every weight, or the browser would thicken it; text waits for it instead of showing in another font.
  document.fonts.add(new FontFace(family, `url(${file})`, { weight: '100 900', display: 'block' }));
}

// Nearly every screen uses these, so they load with the app; the others load with the first text that needs them.
for (const family of [Optima.Regular, OptimaDisplay.Book, OptimaDisplay.Light]) {
  // Without them the browser's own font shows.
  document.fonts.load(`1em ${family}`).catch(() => undefined);
}
