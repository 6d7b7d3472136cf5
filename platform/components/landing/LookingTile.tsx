/*
 * Draws the card that lies over a landing's picture: statements made of words and a link that
 * changes the choice, then a go button that applies the selections. It keeps no state of its own;
 * texts, disabled flags and handlers come from the caller. Lost internet disables the links, while
 * the go button follows `goDisabled` alone. Fonts, styles and the icon are read from the platform
 * config once, when the module loads.
 */
import { StyleSheet, View } from 'react-native';
import { commonStyles } from '@/platform/components/elementary/commonStyles';
import { Icon } from '@/platform/components/elementary/Icon';
import { Link } from '@/platform/components/elementary/Link';
import { Loading } from '@/platform/components/elementary/Loading';
import { ScaleRTLElement } from '@/platform/components/elementary/RTLElements';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { ColorSVGName } from '@/platform/config/types/drawings';
import type { MessageKey } from '@/platform/translations/messages';
import { useTranslations } from '@/platform/translations/useTranslations';
import { useInternetContext } from '@/platform/utils/InternetContext';
import { screenSized } from '@/platform/utils/responsive/screenSized';

/**
 * The config must have a 'looking-tile' section among its constants, or importing this module
 * throws. The styles section may be missing, which is why `look` is read with `?.` throughout.
 */
const { platformFonts, platformStyles, platformConstants } = platformConfigStore;
const fonts = platformFonts['looking-tile'];
const look = platformStyles['looking-tile'];
/**
 * The cast is unchecked, so a configured goButton has to be the name of an existing drawing.
 */
const goIcon = (platformConstants['looking-tile'].goButton ?? 'ArrowAction') as ColorSVGName;
const textType = screenSized({ small: 'body-small', default: 'body' } as const);

/** Words, and after them a choice that a press changes */
export type LookingTileStatement = { statementText: string; linkLabel: string; disabled: boolean; onPress: () => void };

type Props = {
  titleKey: MessageKey;
  loading: boolean;
  /**
   * statementText is also the React key, so two statements in one tile must not have the same
   * text.
   */
  statements: LookingTileStatement[];
  goDisabled: boolean;
  applySelections: () => void;
  testID: string;
};

export function LookingTile({ titleKey, loading, statements, goDisabled, applySelections, testID }: Props) {
  const { f } = useTranslations();
  const { isInternetReachable } = useInternetContext();
  // One colour name serves both the label, which takes the name, and the ring, which looks it up
  // in `colors`. The icon differs when enabled: it is stroked with blackAbsolute.
  const goColor = goDisabled ? 'inactive1' : 'primaryBlack';
  // The loader lies inside the sentence box and covers just that, so title and go button stay
  // visible and the statements stay mounted beneath it. The link's accessibility label repeats the
  // words before it, because the choice alone would not tell what it belongs to.
  return (
    <View style={[styles.tile, look?.lookingTile]} testID={testID}>
      <Text type="all-caps" color="primaryBlack" accessibilityRole="header" style={[styles.title, look?.title]}>
        {f<string>(titleKey)}
      </Text>
      <View style={styles.sentence}>
        {statements.map(({ statementText, linkLabel, disabled, onPress }, index) => (
          <View key={statementText} style={styles.statement}>
            <Text type={textType} style={[styles.words, look?.answerText]}>
              {statementText}
            </Text>
            <Link
              label={linkLabel}
              maxLength={12}
              accessibilityLabel={`${statementText} ${linkLabel}`}
              fontType={fonts.link}
              color="accent1"
              disabled={disabled || !isInternetReachable}
              onPress={onPress}
              textStyle={look?.link}
              testID={`${testID}-link-${index}`}
            />
          </View>
        ))}
        {loading && <Loading style={styles.loading} testID={`${testID}-loading`} />}
      </View>
      <TouchableOpacity disabled={goDisabled} hitSlop={8} onPress={applySelections} style={styles.go} testID={`${testID}-go`}>
        <Text type={fonts.goButton} color={goColor}>
          {f('pages.lessonsLanding.sections.topFilters.card.button')}
        </Text>
        <ScaleRTLElement>
          <View style={[styles.circle, { borderColor: colors[goColor] }]}>
            <Icon.ColorSVG name={goIcon} style={{ width: 18, height: 18, stroke: goDisabled ? colors.inactive1 : colors.blackAbsolute }} />
          </View>
        </ScaleRTLElement>
      </TouchableOpacity>
    </View>
  );
}

/** How far the tile lies on the picture above it */
export const TILE_OVERLAP = screenSized({ small: 50, tablet: 88, default: 60 });

/**
 * TILE_OVERLAP has to be declared above, as these styles are computed on loading. The negative
 * margin pulls the tile up by 50 on small screens, 88 on tablets and 60 elsewhere; the fixed width
 * of 558 is for tablets. The sentence's minHeight keeps room for the loader when there are no
 * statements yet. In the ring, 24 less two borders of 1 leaves 22, so the icon of 18 has 2 on each
 * side.
 */
const styles = StyleSheet.create({
  tile: {
    marginTop: -TILE_OVERLAP,
    alignSelf: screenSized({ tablet: 'center', default: 'auto' } as const),
    width: screenSized({ tablet: 558 }),
    padding: 16,
    borderRadius: 4,
    backgroundColor: colors.whiteAbsolute,
    ...commonStyles.tileShadowSmall,
  },
  title: { textAlign: 'center', marginTop: 16 },
  sentence: {
    minHeight: 72,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'center',
    columnGap: 8,
    rowGap: 16,
  },
  statement: { flexDirection: 'row', alignItems: 'center', columnGap: 8, maxWidth: '100%' },
  words: { flexShrink: 1 },
  loading: { ...StyleSheet.absoluteFill, backgroundColor: colors.whiteAbsolute },
  go: { alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 24 },
  circle: { width: 24, height: 24, borderRadius: 12, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
});
