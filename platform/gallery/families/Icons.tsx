import { StyleSheet, Text, View } from 'react-native';
import { colors, ColorSVG, SVG } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';

export function Icons() {
  return (
    <>
      <Drawings title="SVG" drawings={SVG} />
      <Drawings title="ColorSVG" drawings={ColorSVG} />
    </>
  );
}

function Drawings({ title, drawings }: { title: string; drawings: typeof SVG | typeof ColorSVG }) {
  const { textStyles } = platformConfigStore;
  return (
    <View>
      <Text style={textStyles['body-large']}>{title}</Text>
      <View style={styles.drawings}>
        {Object.entries(drawings).map(([name, Drawing]) => (
          <View key={name} style={styles.drawing}>
            <View style={styles.ground}>
              <Drawing />
            </View>
            <Text style={[textStyles['label-disclaimer'], styles.name]}>{name}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  drawings: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  drawing: { minWidth: 112 },
  ground: { minHeight: 64, alignItems: 'center', justifyContent: 'center', padding: 8, backgroundColor: colors.inactive1 },
  name: { textAlign: 'center' },
});
