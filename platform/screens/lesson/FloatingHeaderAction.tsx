import { StyleSheet, View } from 'react-native';
import { ButtonAE } from '@/platform/components/elementary/Button';
import { SearchButton } from '@/platform/components/headers/SearchButton';
import { VerticalLine } from '@/platform/components/headers/VerticalLine';
import { platformConfigStore } from '@/platform/config/store';
import { useLessonContext } from './LessonContext';

const { headerTextColor } = platformConfigStore.platformConstants['screen-headers'].primary;
const look = platformConfigStore.platformStyles.header['header-action'];

/** Keeps the launch button at hand while somebody reads further down. */
export function FloatingHeaderAction({ testID }: { testID: string }) {
  const { launchButtonLabel, launchButtonDisabled, launchLesson } = useLessonContext();
  return (
    <View style={styles.row}>
      <ButtonAE
        size="small"
        type={look.buttonType}
        label={launchButtonLabel.value}
        disabled={launchButtonDisabled}
        onPress={launchLesson}
        labelStyle={[look.labelStyle, launchButtonDisabled && look.disabledLabelStyle]}
        analyticsID="lesson-launch"
        analyticsParams={{ sourceNameKey: launchButtonLabel.key }}
        testID={`${testID}-launch`}
      />
      <VerticalLine height={20} color={headerTextColor} />
      <SearchButton color={headerTextColor} testID={testID} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 16 } });
