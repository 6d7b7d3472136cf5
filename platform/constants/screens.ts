/** The screens that have colour themes; the numbers are keys of the build's themes. */
export const ThemeScreenID = {
  SPP: 0,
  OurStory: 1,
  BLP: 2,
  ArticleDetails: 3,
  LearningPathDetails: 4,
  CourseDetails: 5,
  SocialAssetsDetails: 6,
} as const;
export type ThemeScreenID = (typeof ThemeScreenID)[keyof typeof ThemeScreenID];

/** The tabs of a brand page and the keys of their titles. */
export const BrandTabKey = {
  focus: 'pages.brand.sections.navigationTabs.title.inFocus',
  products: 'pages.productsList.title',
  lessons: 'pages.brand.sections.navigationTabs.title.courses',
  story: 'pages.brand.sections.navigationTabs.title.ourStory',
  resources: 'pages.brand.sections.navigationTabs.title.resources',
} as const;
export type BrandTabKey = (typeof BrandTabKey)[keyof typeof BrandTabKey];

export const RetailOperatonsTabKey = {
  lessons: 'pages.retailOperations.tabs.lessonsTitle',
  articles: 'pages.retailOperations.tabs.articlesTitle',
  RSM: 'pages.retailOperations.tabs.rsmTitle',
  resources: 'pages.retailOperations.tabs.resourcesTitle',
  videos: 'pages.retailOperations.tabs.videosTitle',
} as const;
export type RetailOperatonsTabKey = (typeof RetailOperatonsTabKey)[keyof typeof RetailOperatonsTabKey];

/** What the account-status screen tells. The odd spelling of one value is what links and stored routes carry. */
export const AuthErrorType = {
  AccountIsBlocked: 'AccountIsBlocked',
  CheckEmail: 'CheckEmail',
  TryLater: 'TryLater',
  ThankYou: 'ThankYou',
  UpdatePassword: 'UpdatePassword',
  BrokenLink: 'BorkenLink',
  UsedLink: 'UsedLink',
  LinkExpired: 'LinkExpired',
  LinkActivated: 'LinkActivated',
  BiometricToggle: 'BiometricToggle',
} as const;
export type AuthErrorType = (typeof AuthErrorType)[keyof typeof AuthErrorType];

export const SublistingType = { Brands: 'Brands', Consumers: 'Consumer', SellingTips: 'SellingTips', Leadership: 'Leadership' } as const;
export type SublistingType = (typeof SublistingType)[keyof typeof SublistingType];

export const TechnicalInfoScreens = { TERMS: 'terms', POLICY: 'policy' } as const;
export type TechnicalInfoScreens = (typeof TechnicalInfoScreens)[keyof typeof TechnicalInfoScreens];

export const RetailerTypes = { FSS: 'Free Standing Store' } as const;
