import { StyleSheet, View } from 'react-native';
import { Icon, Link, Separator, Text } from '@/platform/components';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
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
        <View style={styles.column}>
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
      {state === 'locked' ? (
        <Icon.ColorSVG name="LockedSmall" style={{ stroke: colors.primaryWhite }} />
      ) : (
        <Text type="body-small-bold" style={[look.itemNumberText, state === 'completed' && look.itemNumberTextCompleted]}>
          {number}
        </Text>
      )}
    </View>
  );
}

function Connector() {
  const { moduleNumberVerticalBorderColor } = useLessonTheme()?.colors ?? {};
  return <View style={[styles.connector, look.verticalBorder, { borderColor: moduleNumberVerticalBorderColor }]} />;
}

const styles = StyleSheet.create({
  section: { paddingVertical: 48, paddingHorizontal: horizontalSpaceValue, alignItems: 'center' },
  column: { width: '100%', maxWidth: 672 },
  title: { marginBottom: 32 },
  row: { flexDirection: 'row', gap: 16 },
  steps: { alignItems: 'center' },
  number: { alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  connector: { flexGrow: 1, minHeight: 24, left: 0 },
  link: { flexShrink: 1, paddingTop: 3, marginBottom: 32 },
});
