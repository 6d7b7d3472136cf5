import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { screenSized } from '@/platform/utils/responsive/screenSized';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle>; testID?: string };

const dialog = platformConfigStore.platformStyles['confirm-dialog']?.dialog;

/** The white panel of a centred dialog. It takes no touches for itself: on Android, what scrolls inside would lose them. */
export const ModalOverlay = ({ children, style, testID }: Props) => (
  <View style={[styles.panel, dialog, style]} testID={testID && `${testID}-overlay`}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    width: '100%',
    // On tablets a line of text and a button stay in one glance.
    maxWidth: 480,
    alignSelf: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: screenSized({ small: 16, tablet: 54, default: 32 }),
    paddingTop: 40,
    paddingBottom: screenSized({ small: 24, default: 32 }),
    borderRadius: 13,
    backgroundColor: colors.primaryWhite,
  },
});
