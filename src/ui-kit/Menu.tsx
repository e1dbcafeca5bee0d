/*
 * Shows a button that opens a popup of options with a cancel row at the end. Opening switches tap
 * gestures off through the store; choosing, cancelling, dismissing and unmounting each switch them
 * on again. The options are read on mount and once more at each opening, so the list doesn't
 * change while it is open.
 */
import { Fragment, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { enableTapGestureHandler } from '#/state/cover';
import type { Dispatch } from '#/state/storeTypes';
import { t } from '#/texts/i18n';
import { Divider } from './Divider';
import { MenuButton } from './MenuButton';
import { PopupMenu } from './PopupMenu';
import { PopupMenuItem } from './PopupMenuItem';

export type MenuOption = {
  /** Also tells the options of one menu apart. */
  title: string;
  onPress: () => void;
  disabled?: boolean;
  testId?: string;
};

type Props = {
  color?: string;
  visible?: boolean;
  options?: readonly MenuOption[];
  /**
   * Suits options that depend on the moment, as it is asked again at each opening. It is ignored
   * when `options` is given.
   */
  getOptions?: () => readonly MenuOption[];
};

export const Menu = ({ color, visible = true, options, getOptions }: Props) => {
  const dispatch = useDispatch() as unknown as Dispatch;
  const anchor = useRef<View>(null);
  const readOptions = () => options ?? getOptions?.() ?? [];
  const [isOpen, setIsOpen] = useState(false);
  // The function itself is passed, so React calls it for the initial state and not on each render.
  const [shownOptions, setShownOptions] = useState(readOptions);

  // Taps would stay dead in the whole app if an open menu left with its screen.
  useEffect(
    () => () => {
      dispatch(enableTapGestureHandler(true));
    },
    [dispatch],
  );

  // Stands below the hooks, whose order must stay the same in each render. Without options there
  // is no button either.
  if (shownOptions.length === 0) return null;

  const open = () => {
    if (!visible) return;
    dispatch(enableTapGestureHandler(false));
    setIsOpen(true);
    setShownOptions(readOptions());
  };

  const close = () => {
    setIsOpen(false);
    dispatch(enableTapGestureHandler(true));
  };

  const choose = (option: MenuOption) => {
    // Closing comes first, so taps already work when the option runs, whether it leaves the screen
    // or opens something else.
    close();
    option.onPress();
  };

  return (
    <View
      ref={anchor}
      collapsable={false}
      style={[styles.anchor, !visible && styles.hidden]}
      pointerEvents={visible ? 'auto' : 'none'}
    >
      <MenuButton color={color} onPress={open} />
      <PopupMenu anchor={anchor} visible={isOpen} onDismiss={close}>
        {shownOptions.map((option) => (
          <Fragment key={option.title}>
            <PopupMenuItem
              title={option.title}
              disabled={option.disabled}
              testId={option.testId}
              onPress={() => choose(option)}
            />
            <Divider />
          </Fragment>
        ))}
        <PopupMenuItem title={t('CANCEL')} onPress={close} />
      </PopupMenu>
    </View>
  );
};

const styles = StyleSheet.create({
  anchor: { zIndex: 100, opacity: 1 },
  hidden: { opacity: 0 },
});
