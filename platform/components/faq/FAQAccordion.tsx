import { StyleSheet, View } from 'react-native';
import { Icon } from '@/platform/components/elementary/Icon';
import { Separator } from '@/platform/components/elementary/Separator';
import { Text } from '@/platform/components/elementary/Text';
import { Collapsible } from '@/platform/components/sections/Collapsible';
import { colors } from '@/platform/config/assets';
import { platformConfigStore } from '@/platform/config/store';
import { type AdditionalResource, FAQResources } from './FAQResources';

export type FaqSection = { title: string; content: { type: 'resources'; resources: readonly AdditionalResource[] } };

type Props = {
  sections: readonly FaqSection[];
  /** The place of the open one */
  activeSection?: number;
  onActiveSectionChange: (index?: number) => void;
  hideFooterSeparator?: boolean;
  testID: string;
};

const { title: titleFont } = platformConfigStore.platformFonts.faq['faq-accordion']['section-header'];

/** Sections of which one at most is open */
export const FAQAccordion = ({ sections, activeSection, onActiveSectionChange, hideFooterSeparator, testID }: Props) => (
  <Collapsible
    sections={sections}
    activeSections={activeSection === undefined ? [] : [activeSection]}
    onChange={([index]) => onActiveSectionChange(index)}
    renderHeader={({ title }, index, isActive) => (
      <>
        {index === 0 && <Separator />}
        <View style={styles.header}>
          <Text type={titleFont} style={styles.title} testID={`${testID}-title-${index}`}>
            {title}
          </Text>
          <Icon.ColorSVG
            name={isActive ? 'Minus' : 'Plus'}
            style={{ width: 20, height: 20, stroke: colors.primaryBlack }}
            testID={`${testID}-icon-${isActive ? 'minus' : 'plus'}-${index}`}
          />
        </View>
      </>
    )}
    renderContent={({ content }) => <FAQResources resources={content.resources} testID={`${testID}-resources`} />}
    renderFooter={() => !hideFooterSeparator && <Separator />}
  />
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16, paddingVertical: 24 },
  title: { flexShrink: 1 },
});
