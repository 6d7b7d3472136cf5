import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Link } from '@/platform/components/elementary/Link';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { screenSized } from '@/platform/utils/responsive/screenSized';
import type { Module } from './LessonContext';
import { getPartState } from './lessonState';
import { useLessonTheme } from './useLessonTheme';

type Props = { title: string; modules: readonly Module[]; onLaunchModule: (module: Module) => void; disabled: boolean };

const { horizontalSpaceValue } = platformConfigStore.platformStyles.common;
const look = platformConfigStore.platformStyles['lesson-details']['modules-section'];
const linkFont = platformConfigStore.platformFonts.elementary.link.bigText;
const { showModulesSeparator, moduleLinkColor } = platformConfigStore.platformConstants['lesson-details'];

/** The modules of a course, each of which opens by itself */
export function ModulesSection({ title, modules, onLaunchModule, disabled }: Props) {
  const { moduleBackground } = useLessonTheme()?.colors ?? {};
  return (
    <View testID="lesson-path-modules">
      {showModulesSeparator && <Separator />}
      <View style={[styles.section, { backgroundColor: moduleBackground }, look.container]}>
        <Text type="body-large" accessibilityRole="header" style={[styles.title, look.title]}>
          {title}
        </Text>
        {modules.map((module, index) => (
          <View key={module.id} style={styles.row}>
            <View style={styles.steps}>
              <ModuleNumber number={index + 1} module={module} />
              {index < modules.length - 1 && <Connector />}
            </View>
            <Link
              label={module.name ?? ''}
              color={moduleLinkColor}
              fontType={linkFont}
              textStyle={look.linkText}
              disabled={disabled || getPartState(module) === 'locked'}
              onPress={() => onLaunchModule(module)}
              containerStyle={styles.link}
              testID={`lesson-path-module-${index}`}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

function ModuleNumber({ number, module }: { number: number; module: Module }) {
  const { moduleNumberBorderColor, lockedModuleNumberBorderColor } = useLessonTheme()?.colors ?? {};
  const state = getPartState(module);
  return (
    <View
      style={[
        styles.number,
        look.itemNumber,
        { borderColor: moduleNumberBorderColor },
        state === 'completed' && look.itemNumberCompleted,
        state === 'locked' && [{ borderColor: lockedModuleNumberBorderColor }, look.itemLocked],
      ]}
    >
      <Text
        type="body-small-bold"
        style={[
          look.itemNumberText,
          state === 'completed' && look.itemNumberTextCompleted,
          state === 'locked' && look.itemNumberTextLocked,
        ]}
      >
        {number}
      </Text>
      {state === 'locked' && (
        <View style={styles.lock}>
          <Icon.ColorSVG name="LockedSmall" style={{ stroke: colors.primaryWhite }} />
        </View>
      )}
    </View>
  );
}

function Connector() {
  const { moduleNumberVerticalBorderColor } = useLessonTheme()?.colors ?? {};
  return <View style={[look.verticalBorder, styles.connector, { borderColor: moduleNumberVerticalBorderColor }]} />;
}

const styles = StyleSheet.create({
  section: { paddingVertical: 48, paddingHorizontal: screenSized({ tablet: 48, default: horizontalSpaceValue }) },
  title: { marginBottom: 32 },
  row: { flexDirection: 'row', gap: 16 },
  steps: { alignItems: 'center' },
  number: { alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  lock: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  connector: { flexGrow: 1, minHeight: 24, start: 0 },
  link: { flexShrink: 1, paddingTop: 3, marginBottom: 32 },
});
