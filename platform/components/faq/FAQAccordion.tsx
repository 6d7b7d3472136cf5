import type { ReactElement, Ref } from 'react';
import { type HostInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { withAccordionAnalyticsContext } from '@/platform/analytics/wrappers/accordion';
import { Icon } from '@/platform/components/elementary/Icon';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import type { Themed } from '@/platform/components/elementary/useColorTheme';
import { Collapsible, type CollapsibleProps } from '@/platform/components/sections/Collapsible';
import { platformConfigStore } from '@/platform/config/store';
import { useOrientationContext } from '@/platform/utils/responsive/OrientationContext';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';
import { getFaqColors } from './faqColors';
import { type AdditionalResource, FAQResources } from './FAQResources';
import { FAQDoorText, FAQIngredients, FAQQuestions, type Ingredients, type Questions } from './FAQTexts';

type Content =
  | ({ type: 'ingredients' } & Ingredients)
  | ({ type: 'questions' } & Questions)
  | { type: 'resources'; resources: readonly AdditionalResource[] }
  | { type: 'drawers'; doorText?: string | null };

export type FaqSection = { title: string; content: Content };

type Props = {
  sections: readonly FaqSection[];
  /** Index of the open section */
  activeSection?: number;
  onActiveSectionChange: (index?: number) => void;
  themed?: Themed;
  /** Whether to report which sections are opened */
  useAE?: boolean;
  style?: StyleProp<ViewStyle>;
  sectionHeaderStyle?: StyleProp<ViewStyle>;
  hideFooterSeparator?: boolean;
  /** View of the open section's header */
  ref?: Ref<HostInstance>;
  testID: string;
};

const { title: titleFont } = platformConfigStore.platformFonts.faq['faq-accordion']['section-header'];

/** The wrapper loses the type of the sections. */
const CollapsibleAE = withAccordionAnalyticsContext(Collapsible<FaqSection>) as (props: CollapsibleProps<FaqSection>) => ReactElement;

/** Sections of which one at most is open */
export function FAQAccordion({
  sections,
  activeSection,
  onActiveSectionChange,
  themed,
  useAE,
  style,
  sectionHeaderStyle,
  hideFooterSeparator,
  ref,
  testID,
}: Props) {
  const { isLandscape } = useOrientationContext();
  const { background, text, separator } = getFaqColors(themed);
  const Sections = useAE ? CollapsibleAE : Collapsible<FaqSection>;
  const line = <Separator style={separator !== undefined && { backgroundColor: separator }} />;
  if (sections.length === 0) return null;
  return (
    <View style={[styles.accordion, IS_TABLET_SCREEN && isLandscape && { paddingTop: 64 }, { backgroundColor: background }, style]}>
      <Sections
        sections={sections}
        activeSections={activeSection === undefined ? [] : [activeSection]}
        onChange={([index]) => onActiveSectionChange(index)}
        renderHeader={({ title }, index, isActive) => (
          <>
            {index === 0 && line}
            <View ref={isActive ? ref : undefined} style={[styles.header, sectionHeaderStyle]}>
              <Text type={titleFont} colorValue={text} style={styles.title} testID={`${testID}-title-${index}`}>
                {title}
              </Text>
              <Icon.ColorSVG
                name={isActive ? 'Minus' : 'Plus'}
                style={{ width: 20, height: 20, stroke: text }}
                testID={`${testID}-icon-${isActive ? 'minus' : 'plus'}-${index}`}
              />
            </View>
          </>
        )}
        renderContent={(section, index) => (
          <View style={styles.body}>
            <SectionContent {...section} themed={themed} sectionIndex={index} testID={testID} />
          </View>
        )}
        renderFooter={() => !hideFooterSeparator && line}
      />
    </View>
  );
}

function SectionContent({ content, ...props }: FaqSection & { themed: Themed; sectionIndex: number; testID: string }) {
  switch (content.type) {
    case 'ingredients':
      return <FAQIngredients {...props} content={content} />;
    case 'questions':
      return <FAQQuestions {...props} content={content} />;
    case 'resources':
      return <FAQResources resources={content.resources} themed={props.themed} testID={`${props.testID}-resources`} />;
    case 'drawers':
      return <FAQDoorText {...props} content={content} />;
  }
}

const styles = StyleSheet.create({
  accordion: { paddingHorizontal: IS_TABLET_SCREEN ? 48 : 24, paddingTop: IS_TABLET_SCREEN ? 56 : 40, paddingBottom: 64 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, paddingVertical: 24 },
  title: { flexShrink: 1 },
  body: { paddingBottom: 24 },
});
