import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/platform/config/assets';
import { commonStyles } from '../elementary/commonStyles';
import { Form, type FormProps } from './Form';

export type BaseListFormProps = FormProps & {
  /** The list */
  content?: ReactNode;
  renderFloatingHeader?: () => ReactNode;
  renderStickyHeader?: () => ReactNode;
  stickyHeaderStyle?: StyleProp<ViewStyle>;
};

export class BaseListForm extends Form<BaseListFormProps> {
  override renderContent() {
    return (
      <>
        {this.props.content}
        {this.props.children}
      </>
    );
  }

  override renderFloatingHeader() {
    const content = this.props.renderFloatingHeader?.();
    return content && <View style={styles.floatingHeader}>{content}</View>;
  }

  override renderStickyHeader() {
    const { renderStickyHeader, stickyHeaderStyle } = this.props;
    return renderStickyHeader && <View style={[styles.stickyHeader, stickyHeaderStyle]}>{renderStickyHeader()}</View>;
  }
}

const styles = StyleSheet.create({
  floatingHeader: { justifyContent: 'center' },
  stickyHeader: { ...commonStyles.headerSize, ...commonStyles.headerBottomBorder, backgroundColor: colors.primaryWhite, zIndex: 10 },
});
