/*
 * Lists a course's modules as numbered steps joined by a vertical line, each with a link that
 * launches it. The state of a module comes from getPartState, and both the link and the number
 * beside it ask for it, so they agree on what is locked. The launch itself belongs to the caller,
 * which gets the whole module back on a press. Theme colours come first, with palette colours
 * where the theme has none.
 */
import { useEffect } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Link } from '@/platform/components/elementary/Link';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { useTranslations } from '@/platform/translations/useTranslations';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import type { Module } from './LessonContext';
import { describePart, getPartState } from './lessonState';

type Props = {
  title?: string;
  modules: readonly Module[];
  onLaunchModule: (module: Module) => void;
  /**
   * Turns off all links at once, whatever the state of their modules.
   */
  disabled: boolean;
  themed: Themed;
  testID: string;
};

const { horizontalSpaceValue } = platformConfigStore.platformStyles.common;
const look = platformConfigStore.platformStyles['lesson-details']['modules-section'];
const linkFont = platformConfigStore.platformFonts.elementary.link.bigText;
/**
 * The link colour is a name in the palette and not a colour value: the link takes it as it is,
 * while the lock icon looks it up in colors.
 */
const { showModulesSeparator, moduleLinkColor } = platformConfigStore.platformConstants['lesson-details'];

/** The modules of a course, each of which opens by itself */
export function ModulesSection({ title, modules, onLaunchModule, disabled, themed, testID }: Props) {
  // Defaults step in for undefined, so a theme without this colour, or no theme at all, gives
  // white.
  const { moduleBackground = colors.primaryWhite, separator } = themed?.colors ?? {};
  const { f } = useTranslations();
  // Runs on mount and whenever the list is a new array, and eases the next layout change instead
  // of letting the rows jump.
  useEffect(() => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut), [modules]);
  // Numbers start at 1 and test IDs at 0, so the module numbered 1 ends in "module-0". The line is
  // drawn after each number but the last: three modules have two. A locked link keeps its usual
  // colour, since the number carries the lock; when the whole section is disabled, the link's own
  // disabled colour shows instead, for locked modules too.
  return (
    <View testID={`${testID}-modules`}>
      {showModulesSeparator && <Separator style={separator !== undefined && { backgroundColor: separator }} />}
      <View style={[styles.section, { backgroundColor: moduleBackground }, look.container]}>
        {title && (
          <Text type="body-large" accessibilityRole="header" style={[styles.title, look.title]}>
            {title}
          </Text>
        )}
        {modules.map((module, index) => (
          <View key={module.id} style={styles.row}>
            <View style={styles.steps}>
              <ModuleNumber number={index + 1} module={module} themed={themed} />
              {index < modules.length - 1 && <Connector themed={themed} />}
            </View>
            <Link
              label={module.name ?? ''}
              accessibilityLabel={describePart(f, module, module.name)}
              color={moduleLinkColor}
              fontType={linkFont}
              numberOfLines={1}
              textStyle={look.linkText}
              disabled={disabled || getPartState(module) === 'locked'}
              disabledColor={disabled ? undefined : moduleLinkColor}
              onPress={() => onLaunchModule(module)}
              containerStyle={styles.link}
              testID={`${testID}-module-${index}`}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The circle with the step's number, which also shows whether the module is completed or locked.
 */
function ModuleNumber({ number, module, themed }: { number: number; module: Module; themed: Themed }) {
  const { moduleNumberBorderColor = colors.primary3, lockedModuleNumberBorderColor = colors.inactive1 } = themed?.colors ?? {};
  const state = getPartState(module);
  // Later styles win, so the order matters: the theme's border comes first, and the completed or
  // locked look then replaces it. In the locked state the number stays in place, in a muted
  // colour, with the lock laid over it.
  return (
    <View
      style={[
        styles.number,
        look.itemNumber,
        { borderColor: moduleNumberBorderColor },
        state === 'completed' && [styles.completed, look.itemNumberCompleted],
        state === 'locked' && [{ borderColor: lockedModuleNumberBorderColor }, look.itemLocked],
      ]}
    >
      <Text
        type="body-small-bold"
        color={look.itemNumberColor ?? 'primary3'}
        style={[
          look.itemNumberText,
          state === 'completed' && [styles.completedText, look.itemNumberTextCompleted],
          state === 'locked' && [styles.lockedText, look.itemNumberTextLocked],
        ]}
      >
        {number}
      </Text>
      {state === 'locked' && (
        <View style={styles.lock}>
          <Icon.ColorSVG name="LockedSmall" style={{ stroke: colors[moduleLinkColor] }} />
        </View>
      )}
    </View>
  );
}

/**
 * The line from one number down to the next. Its theme colour is set last and so wins over a
 * border colour in the configured style.
 */
function Connector({ themed }: { themed: Themed }) {
  const { moduleNumberVerticalBorderColor = colors.opacity(colors.primary3, 40) } = themed?.colors ?? {};
  return <View style={[look.verticalBorder, styles.connector, { borderColor: moduleNumberVerticalBorderColor }]} />;
}

/**
 * The rows have no space between them; the link's bottom margin of 32 makes each one taller, and
 * the connector grows to fill that height, so the line reaches the next number. Moving that margin
 * to the row would break the line.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: 48, paddingHorizontal: screenSized({ tablet: 48, default: horizontalSpaceValue }) },
  title: { marginBottom: 32 },
  row: { flexDirection: 'row', gap: 16 },
  steps: { alignItems: 'center' },
  number: { alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  completed: { backgroundColor: colors.primary3, borderColor: colors.primary3 },
  completedText: { color: colors.primaryWhite },
  lockedText: { color: colors.inactive1 },
  lock: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  connector: { flexGrow: 1, minHeight: 24, start: 0 },
  link: { flexShrink: 1, paddingTop: 3, marginBottom: 32 },
});
