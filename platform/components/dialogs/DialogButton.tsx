import { Link, type LinkProps } from '@/platform/components/elementary/Link';

/** A plain word to press, as dialogs have them in their button rows */
export const DialogButton = (props: LinkProps) => (
  <Link fontType="body" color="accent1" {...props} hideTextDecorationLine accessibilityRole="button" />
);
