/*
 * Draws a pressable header for each section and, while its index is in activeSections, the content
 * below it. No state is kept here: a press works out the next list of open indexes and gives it to
 * onChange, and the display changes once the parent passes that list back.
 */
import { Fragment, type ReactNode } from 'react';
import { LayoutAnimation } from 'react-native';
import { TouchableOpacity } from '@/platform/components/elementary/TouchableOpacity';

export type CollapsibleProps<Section> = {
  sections: readonly Section[];
  /** Indexes of the open sections */
  activeSections: readonly number[];
  onChange?: (activeSections: number[]) => void;
  /** Whether opening a section leaves the others open */
  expandMultiple?: boolean;
  renderHeader: (section: Section, index: number, isActive: boolean) => ReactNode;
  renderContent: (section: Section, index: number) => ReactNode;
  renderFooter?: (section: Section, index: number) => ReactNode;
};

/** Sections that open and close under their headers; who uses them knows which are open. */
export function Collapsible<Section>({
  sections,
  activeSections,
  onChange,
  expandMultiple = false,
  renderHeader,
  renderContent,
  renderFooter,
}: CollapsibleProps<Section>) {
  // With [0, 2] open, pressing 2 gives [0] in both modes. Pressing 1 gives [0, 2, 1] with
  // expandMultiple and [1] without it.
  const toggle = (index: number) => {
    const others = activeSections.filter((active) => active !== index);
    const isActive = others.length < activeSections.length;
    // Has to come before onChange, because it animates the next layout change.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    onChange?.([...(isActive || expandMultiple ? others : []), ...(isActive ? [] : [index])]);
  };
  return sections.map((section, index) => {
    const isActive = activeSections.includes(index);
    return (
      <Fragment key={index}>
        <TouchableOpacity accessibilityRole="button" aria-expanded={isActive} onPress={() => toggle(index)}>
          {renderHeader(section, index, isActive)}
        </TouchableOpacity>
        {isActive && renderContent(section, index)}
        {renderFooter?.(section, index)}
      </Fragment>
    );
  });
}
