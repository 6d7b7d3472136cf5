import { Platform } from 'react-native';

const field = 'input, textarea';

/**
 * Properties for what stands around or beside a field and belongs to it: in browsers, a press on it would take the focus from the field.
 * Where it is no button's, it means the field that stands in there.
 */
export const keepFocus: object =
  Platform.OS === 'web'
    ? {
        onMouseDown: (event: MouseEvent) => {
          const target = event.target as Element;
          if (target.matches(field)) return;
          event.preventDefault();
          if (!target.closest('button, [role=switch]')) (event.currentTarget as Element).querySelector<HTMLElement>(field)?.focus();
        },
      }
    : {};
