import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { BackButtonAE } from '@/platform/components/headers/BackButton';
import { platformConfigStore } from '@/platform/config/store';
import { screenSized } from '@/platform/utils/responsive/screenSized';

const look = platformConfigStore.platformStyles.form['form-header']['form-sticky-header'];

type Props = { title?: string; showBackButton?: boolean; onBackPress?: () => void; testID?: string; children?: ReactNode };

/** A title bar that stays above the content */
export function FormStickyHeader({ title, showBackButton = true, onBackPress, testID = '', children }: Props) {
  return (
    <>
      <View style={[styles.bar, look.container]}>
        {showBackButton && (
          <BackButtonAE
            onPress={onBackPress}
            colorValue={look.backButton.activeColor}
            containerStyle={styles.back}
            testID={`${testID}-back-button`}
          />
        )}
        <Text type={look.title.type} color={look.title.color} accessibilityRole="header" numberOfLines={1} testID={`${testID}-title`}>
          {title}
        </Text>
      </View>
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 56,
    paddingBottom: screenSized({ small: 10, tablet: 17, default: 15 }),
  },
  // On the title's line
  back: { position: 'absolute', start: 16, bottom: screenSized({ small: 10, tablet: 17, default: 15 }) },
});
