import { useNavigation } from '@react-navigation/native';
import { createContext, type ReactNode, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useFormState } from 'react-hook-form';
import { ConfirmDialog } from '@/platform/components/dialogs/ConfirmDialog';
import { bottomTabListener } from '@/platform/shell/tab-bar/bottomTabListener';
import { useTranslations } from '@/platform/translations/useTranslations';
import { IS_TABLET_SCREEN } from '@/platform/utils/responsive/screenConstants';

type Action = () => void;

type Guard = {
  areInputsDirty: boolean;
  setInputsDirty: (areDirty: boolean) => void;
  /** Runs the action, after a question where it would cost unsaved changes. */
  onTryLeave: (action: Action) => void;
};

const BaseDirtyContext = createContext<Guard>({
  areInputsDirty: false,
  setInputsDirty: () => undefined,
  onTryLeave: () => undefined,
});

export const useBaseDirtyContext = (): Guard => use(BaseDirtyContext);

type Props = {
  /** Called when the user gives the changes up */
  onDiscard: Action;
  testID: string;
  children: ReactNode;
};

/** Asks before anything leaves a form that holds unsaved changes. */
export function BaseDirtyContextProvider({ onDiscard, testID, children }: Props) {
  const { f } = useTranslations();
  const navigation = useNavigation();
  const [areInputsDirty, setDirty] = useState(false);
  const [held, setHeld] = useState<Action>();
  // What a confirmation sets off asks again at once, before the next rendering.
  const isGuarding = useRef(false);

  const setInputsDirty = (areDirty: boolean) => {
    isGuarding.current = areDirty;
    setDirty(areDirty);
    // The changes may be saved while the question stands.
    if (!areDirty) setHeld(undefined);
  };
  const onTryLeave = (action: Action) => {
    if (isGuarding.current) setHeld(() => action);
    else action();
  };

  const onLeave = useEffectEvent(onTryLeave);
  useEffect(() => {
    const removers = [
      navigation.addListener('beforeRemove', (event) => {
        const { action } = event.data;
        if (!isGuarding.current || !['POP', 'GO_BACK'].includes(action.type)) return;
        event.preventDefault();
        onLeave(() => navigation.dispatch(action));
      }),
      bottomTabListener.addListener({ resolver: ({ resolve }) => onLeave(resolve) }),
    ];
    return () => removers.forEach((remove) => remove());
  }, [navigation]);

  const confirm = () => {
    setHeld(undefined);
    setInputsDirty(false);
    onDiscard();
    held?.();
  };
  return (
    <BaseDirtyContext value={{ areInputsDirty, setInputsDirty, onTryLeave }}>
      {children}
      <ConfirmDialog
        visible={Boolean(held)}
        title={f('popup.unsaved.title')}
        subTitle={f('popup.unsaved.subtitle')}
        confirmLabel={f('popup.unsaved.buttons.main')}
        onConfirm={confirm}
        cancelLabel={f('popup.unsaved.buttons.secondary')}
        onCancel={() => setHeld(undefined)}
        style={IS_TABLET_SCREEN && { width: 380 }}
        testID={`${testID}-confirm`}
      />
    </BaseDirtyContext>
  );
}

/** Stands in a form and tells the guard around whether it has changed. */
export function DirtyContext() {
  const { isDirty } = useFormState();
  const { setInputsDirty } = useBaseDirtyContext();
  const report = useEffectEvent(setInputsDirty);
  useEffect(() => {
    report(isDirty);
    return () => report(false);
  }, [isDirty]);
  return null;
}
