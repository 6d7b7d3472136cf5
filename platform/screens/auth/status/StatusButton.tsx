/*
 * Draws the main button of a status page in the brand's type and style, handing label and press
 * handler straight on to `Button`.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Button } from '@/platform/components/elementary/Button';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';

type Props = { label: string; labelStyle?: StyleProp<TextStyle>; onPress: () => void; testID: string };

const { buttonType } = platformConfigStore.platformConstants['auth-error'];
/**
 * Stands after the base style in the array, so its values win over the minimum width and the
 * background.
 */
const brandButton = platformConfigStore.platformStyles['auth-error']?.button;

/** The way on from a status page */
export const StatusButton = ({ testID, ...props }: Props) => (
  <Button {...props} type={buttonType} style={[styles.button, brandButton]} testID={`${testID}-button`} />
);

const styles = StyleSheet.create({ button: { minWidth: 210, backgroundColor: colors.primaryWhite } });
