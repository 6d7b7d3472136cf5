/*
 * Draws the profile section, the More menu links and two survey footers from fixed data.
 * MoreContextProvider takes its props from data and wraps the first two examples; the survey
 * footers stand outside it and get what they need as props. The links are rendered without props,
 * so their place in rows is all that this code decides about them.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { ContentFrame } from '@/platform/gallery/ContentFrame';
import { Example } from '@/platform/gallery/Example';
import { MoreContextProvider } from '@/platform/screens/more/MoreContext';
import { MoreScreenComponents as More } from '@/platform/screens/more/MoreScreenComponents';
import { SurveysListFooter } from '@/platform/screens/surveys/SurveysListFooter';

/**
 * The title keeps its capital and only the link is lowercased, so 'Courses' gives a link that
 * begins with 'courses'.
 */
const supportEmails = ['App', 'Courses'].map((title) => ({ title, link: `${title.toLowerCase()}@example.com` }));

/**
 * The cast through unknown switches off the check against the provider's props, so a prop renamed
 * there raises no type error here.
 */
const data = {
  currentUser: { firstName: 'Ana', lastName: 'Silva', location: [{ uuid: 'a75711f6-4df9-4616-8b06-2557802620af' }] },
  hasClienteling: true,
  isRetailOperationsNotEmpty: true,
  links: [{ title: 'Our shop', url: 'https://example.com' }],
  supportLinks: { supportEmails, hideHelpButton: false, isHelpDialogVisible: false, onPressHelp: () => {}, onCloseHelpDialog: () => {} },
} as unknown as ComponentProps<typeof MoreContextProvider>;

/**
 * These are components, not elements. Nothing reorders the list at run time, so the index can
 * serve as the key.
 */
const rows = [
  More.MyLibraryLandingLink,
  More.OurStoryLink,
  More.ToolsLink,
  More.RetailOperationsLink,
  More.SocialAssetsLink,
  More.VideosLink,
  More.VideosLandingLink,
  More.HelpSectionLink,
  More.ExternalLinks,
];

/** Parts that other builds put into their More menus */
export const MoreKit = () => (
  <ContentFrame>
    <MoreContextProvider {...data}>
      <Example name="ProfileSection">
        <More.ProfileSection />
      </Example>
      <Example name="Links">
        <View>
          {rows.map((Row, index) => (
            <Row key={index} />
          ))}
        </View>
      </Example>
    </MoreContextProvider>
    <Example name="SurveysListFooter">
      <SurveysListFooter isEmpty={false} loading={false} isLoadMoreVisible onPressLoadMore={() => {}} testID="surveys-footer" />
      <SurveysListFooter isEmpty loading={false} isLoadMoreVisible={false} onPressLoadMore={() => {}} testID="no-surveys" />
    </Example>
  </ContentFrame>
);
