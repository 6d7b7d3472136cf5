/*
 * Puts a launch button, a thin line and the search button side by side for the floating header.
 * The button takes its label, disabled state and action from the lesson that useLessonOfScreen
 * provides, so it launches exactly as that lesson says.
 */
import { useReactiveVar } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { SearchButton } from '@/platform/components/headers/SearchButton';
import { VerticalLine } from '@/platform/components/headers/VerticalLine';
import { platformConfigStore } from '@/platform/config/store';
import { useLessonOfScreen } from './LessonContext';

const { 'header-action': look, 'header-details': details } = platformConfigStore.platformStyles.header;

/** Keeps the launch button at hand while somebody reads further down. */
export const FloatingHeaderAction = ({ color, testID }: { color: string; testID: string }) => (
  <View style={styles.row}>
    <HeaderLaunchButton testID={testID} />
    <VerticalLine height={20} color={color} style={[styles.line, details.separator]} />
    <SearchButton color={color} testID={testID} />
  </View>
);

function HeaderLaunchButton({ testID }: { testID: string }) {
  // The hook returns a reactive variable, and useReactiveVar renders again when its value changes.
  // As this happens in a component of its own, a new lesson does not render the search button
  // again.
  const lesson = useReactiveVar(useLessonOfScreen());
  // Without a lesson just the button is left out; the line and the search button stay.
  if (!lesson) return null;
  const { launchButtonLabel, launchButtonDisabled, launchLesson } = lesson;
  // The user sees the label's value, while analytics gets its key, which does not depend on the
  // wording.
  return (
    <ButtonAE
      size="small"
      type={look.buttonType}
      label={launchButtonLabel.value}
      disabled={launchButtonDisabled}
      onPress={launchLesson}
      style={look.buttonStyle}
      labelStyle={[look.labelStyle, launchButtonDisabled && look.disabledLabelStyle]}
      analyticsID="lesson-launch"
      analyticsParams={{ sourceNameKey: launchButtonLabel.key }}
      testID={`${testID}-launch`}
    />
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, line: { marginHorizontal: 16 } });
