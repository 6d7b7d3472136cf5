/*
 * Gives the sections of the product page their common frame: side padding, a title and the content
 * below it. The title is a component of its own, so a section with another layout can use it
 * without the frame.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/platform/components/elementary/Text';
import { platformConfigStore } from '@/platform/config/store';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import { useSidePadding } from '@/platform/screens/product/useSidePadding';

type HeaderProps = { title: string; type?: TextStyleKey; colorValue?: string; style?: StyleProp<TextStyle>; testID: string };

/**
 * Put after the caller's style, so the config wins where both set the same property.
 */
const look = platformConfigStore.platformStyles.product['section-header'] as StyleProp<TextStyle>;

/** The title of everything that the page says */
export const SectionHeader = ({ title, type = 'body-large', colorValue, style, testID }: HeaderProps) => (
  <Text
    type={type}
    color="primaryBlack"
    colorValue={colorValue}
    accessibilityRole="header"
    style={[style, look]}
    testID={`${testID}-title`}
  >
    {title}
  </Text>
);

type Props = { title: string; style?: StyleProp<ViewStyle>; testID: string; children: ReactNode };

/**
 * The caller's style comes last and can replace the gap of 8 or the side padding.
 */
export const ProductSection = ({ title, style, testID, children }: Props) => (
  <View style={[styles.section, useSidePadding(), style]}>
    <SectionHeader title={title} testID={testID} />
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: 8 } });
