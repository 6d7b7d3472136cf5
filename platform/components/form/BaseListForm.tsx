import type { ReactNode } from 'react';
import { colors } from '@/platform/config/assets';
import { Form, type FormProps } from './Form';

/** The `content` is the list. */
export class BaseListForm extends Form<FormProps & { content?: ReactNode }> {
  override stickyHeaderColor = colors.primaryWhite;

  override renderContent() {
    return (
      <>
        {this.props.content}
        {this.props.children}
      </>
    );
  }
}
