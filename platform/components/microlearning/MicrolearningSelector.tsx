import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DimmedModal } from '@/platform/components/dialogs/DimmedModal';
import { Button } from '@/platform/components/elementary/Button';
import { Icon } from '@/platform/components/elementary/Icon';
import { RadioOptionsWithIds } from '@/platform/components/elementary/RadioOptionsWithIds';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { Microlearning } from '@/platform/microlearning/useData';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { screenSized } from '@/platform/utils/responsive/screenSized';

type Props = {
  /** Lessons to choose from; the selector stays closed without any */
  data: readonly Microlearning[];
  onSelect: (item: Microlearning) => void;
  onClose: () => void;
};

const look = platformConfigStore.platformStyles['microlearning-popup'];
const isLight = platformConfigStore.platformConstants.microlearning?.inBaseColor;
const [ground, ink] = isLight ? ([colors.primaryWhite, 'primaryBlack'] as const) : ([colors.accent1, 'primaryWhite'] as const);

const LOW_SCREEN = 720;
/** Below this height, as on a phone that lies on its side, the card takes all there is: its choices need the room. */
const FLAT_SCREEN = 600;
const BELOW = 145;

/** Lets somebody choose one of several short lessons. */
export function MicrolearningSelector({ data, onSelect, onClose }: Props) {
  const { f } = useTranslations();
  const { screenWidth, screenHeight } = useOrientationContext();
  const [selected, setSelected] = useState<Microlearning>();
  if (selected && data.length === 0) setSelected(undefined);
  const isLow = screenHeight < LOW_SCREEN;
  const isFlat = screenHeight < FLAT_SCREEN;
  const top = isFlat ? 16 : isLow ? 52 : 92;
  const size = IS_TABLET_SCREEN
    ? { width: 460, maxHeight: Math.min(900, screenHeight - top) }
    : { width: screenWidth - 88, maxHeight: screenHeight - top - (isFlat ? top : BELOW) };
  const title = f('popup.microlearning.list.header');
  return (
    <DimmedModal
      visible={data.length > 0}
      onCancel={onClose}
      label={title}
      style={[styles.place, { paddingTop: top }]}
      testID="microlearning"
    >
      <ScrollView bounces={false} style={[styles.card, size]}>
        <View style={[styles.header, { paddingBottom: isLow ? 10 : 24 }, isFlat && styles.flatHeader]}>
          <Text type="body-bold" color={ink} accessibilityRole="header" style={look?.title} testID="microlearning-title">
            {title}
          </Text>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={f('action.close')}
            hitSlop={12}
            onPress={onClose}
            style={styles.close}
            testID="microlearning-close"
          >
            <Icon.ColorSVG name="Close" style={{ width: 24, height: 24, stroke: colors[ink] }} />
          </TouchableOpacity>
        </View>
        <View style={styles.body}>
          <RadioOptionsWithIds
            options={data}
            selected={selected}
            onChange={setSelected}
            optionsFontType="body-small"
            testID="microlearning"
          />
          <Text type="label-disclaimer">{f('popup.microlearning.list.message.disclaimer')}</Text>
          <Button
            label={f('actions.continue').toUpperCase()}
            disabled={!selected}
            onPress={() => selected && onSelect(selected)}
            style={[styles.button, look?.button]}
            labelStyle={look?.buttonLabel}
            testID="microlearning-continue"
          />
        </View>
      </ScrollView>
    </DimmedModal>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  card: { flexGrow: 0, borderRadius: 4, overflow: 'hidden', backgroundColor: colors.whiteAbsolute },
  header: { paddingTop: 72, paddingHorizontal: 24, backgroundColor: ground },
  flatHeader: { paddingTop: 24, paddingEnd: 64 },
  close: { position: 'absolute', top: 24, end: 24 },
  body: {
    gap: 16,
    paddingTop: 24,
    paddingHorizontal: 24,
    paddingBottom: screenSized({ small: 24, default: 32, tablet: 88 }),
  },
  button: { alignSelf: 'center', minWidth: 140, marginTop: 8 },
});
