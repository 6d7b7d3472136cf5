/*
 * Draws the palette, then the colours of each screen that has a theme, as labelled swatches.
 * Colors collects the records and Swatches draws one record under a title, so both sources look
 * alike.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorTheme } from '@/platform/config/types/themes';
import { ThemeScreenID } from '@/platform/constants/screens';

export function Colors() {
  // The rest pattern copies the palette without opacity, which therefore gets no swatch; the
  // imported object is left unchanged.
  const { opacity: _, ...palette } = colors;
  // The wider type admits that a screen id may have no theme, which makes the check below
  // necessary.
  const themes = platformConfigStore.platformColorThemes as Record<number, ColorTheme | undefined>;

  return (
    <>
      <Swatches title="Palette" colors={palette} />
      {Object.entries(ThemeScreenID).map(([screen, id]) => {
        const theme = themes[id];
        // Without a theme the expression is undefined, and React draws nothing for it.
        return theme && <Swatches key={screen} title={`Theme ${screen}`} colors={theme.colors} />;
      })}
    </>
  );
}

/**
 * The colors prop is renamed to swatches because the imported colors is still needed inside, for
 * the grey of the value under each name.
 */
function Swatches({ title, colors: swatches }: { title: string; colors: Partial<Record<string, string>> }) {
  const { textStyles } = platformConfigStore;
  return (
    <View>
      <Text style={[textStyles['body-large'], styles.title]}>{title}</Text>
      <View style={styles.swatches}>
        {Object.entries(swatches).map(([name, color]) => (
          <View key={name} style={styles.swatch}>
            <View style={[styles.color, { backgroundColor: color }]} />
            <Text style={textStyles['label-disclaimer']}>{name}</Text>
            <Text style={[textStyles['label-disclaimer'], { color: colors.primary3 }]}>{color}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  swatches: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  swatch: { width: 112 },
  color: { height: 40, borderRadius: 4, borderWidth: 1, borderColor: colors.borderDark },
});
