import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { TouchableOpacity, type TouchableOpacityProps } from '@/platform/components/elementary/TouchableOpacity';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import type { TextStyleKey } from '@/platform/config/types/textStyles';

const { text } = platformConfigStore.platformFonts.filter['filter-button'];
const look = platformConfigStore.platformStyles.filter['control-outlined'].container;

type Props = Omit<TouchableOpacityProps, 'children'> & {
  label: string;
  startIcon?: ReactNode;
  endIcon?: ReactNode;
  fontType?: TextStyleKey;
  children?: ReactNode;
};

/** The frame of the buttons over a list */
export const ControlOutlined = ({ label, startIcon, endIcon, fontType = text, style, children, ...props }: Props) => (
  <TouchableOpacity hitSlop={{ top: 8, bottom: 8 }} {...props} style={[styles.control, look, style]}>
    {startIcon}
    <Text type={fontType} color={props.disabled ? 'inactive1' : 'primaryBlack'} numberOfLines={1} style={styles.label}>
      {label}
    </Text>
    {endIcon}
    {children}
  </TouchableOpacity>
);

export const iconColor = (disabled?: boolean | null) => (disabled ? colors.inactive1 : colors.primaryBlack);

const styles = StyleSheet.create({
  control: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.borderDark,
  },
  label: { flexShrink: 1 },
});
