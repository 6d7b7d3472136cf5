/*
 * Picks one of two back buttons by `headerUseAE` and gives it the theme's text colour. A handler
 * from the page replaces the default one altogether, so a press never runs both.
 */
import { BackButton, BackButtonAE } from '@/platform/components/headers/BackButton';
import { headerThemeOf, type PageHeaderProps } from './headerTheme';

type Props = Pick<
  PageHeaderProps,
  'headerThemeType' | 'headerCustomTheme' | 'headerUseAE' | 'headerBackButtonHandler' | 'headerBackButtonIconName' | 'testID'
> & {
  /** Called where the screen has no way back of its own */
  defaultHeaderBackButtonHandler: () => void;
};

export function BackButtonContainer(props: Props) {
  // The empty default keeps the word 'undefined' out of the test ID.
  const { headerUseAE, headerBackButtonHandler, defaultHeaderBackButtonHandler, headerBackButtonIconName, testID = '' } = props;
  const Back = headerUseAE ? BackButtonAE : BackButton;
  return (
    <Back
      onPress={headerBackButtonHandler ?? defaultHeaderBackButtonHandler}
      colorValue={headerThemeOf(props).headerTextColor}
      iconName={headerBackButtonIconName}
      testID={`${testID}-back-button`}
    />
  );
}
