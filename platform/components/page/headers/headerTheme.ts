import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import type { Bundle } from '@/platform/api/generated/schema';
import type { MarkedItem } from '@/platform/components/headers/ItemMarks';
import { platformConfigStore } from '@/platform/config/store';
import type { HeaderTheme } from '@/platform/config/types/constants';
import type { HeaderThemeType, HeaderType } from '@/platform/config/types/constants/values';
import type { ColorSVGName } from '@/platform/config/types/drawings';
import type { TextStyleKey } from '@/platform/config/types/textStyles';
import type { MessageKey } from '@/platform/translations/messages';
import type { MessageValues } from '@/platform/translations/useTranslations';

/** How a page describes its header */
export type PageHeaderProps = HeaderDetails &
  // The way back stands in a header.
  ({ headerType: HeaderType; headerBackButton?: boolean } | { headerType?: HeaderType | 'without-header'; headerBackButton?: never });

type HeaderDetails = {
  headerThemeType?: HeaderThemeType;
  /** Theme used in place of the build's */
  headerCustomTheme?: HeaderTheme;
  headerTitle?: MessageKey;
  headerTitleTObj?: MessageValues;
  /** Text style of the title, where it is not the one of all pages */
  headerTitleType?: TextStyleKey;
  headerTitleStyle?: StyleProp<TextStyle>;
  headerFloatingTitle?: MessageKey;
  /** Element before the title */
  headerTitleNode?: ReactNode;
  headerBackButtonHandler?: () => void;
  headerBackButtonIconName?: ColorSVGName;
  headerUseAE?: boolean;
  headerBottomBorder?: boolean;
  headerAction?: ReactNode;
  /** Item that the page shows; no more than its id and kind until it has come */
  headerContent?: MarkedItem & { id: string; bundle?: Bundle | null };
  /** Title that the page's picture carries, and the header above therefore leaves out */
  heroImageTitle?: string;
  isFloating?: boolean;
  testID?: string;
};

const themes = platformConfigStore.platformConstants['screen-headers'];

export const headerThemeOf = ({ headerThemeType = 'primary', headerCustomTheme }: PageHeaderProps): HeaderTheme =>
  headerCustomTheme ?? themes[headerThemeType];
