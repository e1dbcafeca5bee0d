/*
 * Picks the one thing shown at the right end of the header, by a fixed order of checks that return
 * early. The cross calls the handler it is given; both kinds of menu are drawn by Menu.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { t } from '#/texts/i18n';
import { CrossmarkSVG } from './drawings/CrossmarkSVG';
import { Menu, type MenuOption } from './Menu';
import { palette } from './palette';
import { moderateVerticalScale } from './scaling';

type Props = {
  showCrossButton: boolean;
  onCrossPress: () => void;
  menuOptions: readonly MenuOption[];
  getMenuOptions?: () => readonly MenuOption[];
  renderAppendedComponent?: () => ReactNode;
};

/**
 * Sizes the drawing and its touchable alike; hitSlop widens the touch area by 12 on each side
 * without moving the layout.
 */
const CROSS_SIZE = moderateVerticalScale(20);

/** A cross, else a menu, else what the screen supplies. */
export const MainHeaderEnd = ({
  showCrossButton,
  onCrossPress,
  menuOptions,
  getMenuOptions,
  renderAppendedComponent,
}: Props) => {
  if (showCrossButton) {
    return (
      <TouchableOpacity
        accessibilityLabel={t('CANCEL')}
        accessibilityRole="button"
        hitSlop={12}
        onPress={onCrossPress}
        style={styles.cross}
      >
        <CrossmarkSVG
          width={CROSS_SIZE}
          height={CROSS_SIZE}
          stroke={palette.shark}
          strokeWidth={50}
        />
      </TouchableOpacity>
    );
  }
  // A fixed list wins over getMenuOptions, which is then not called.
  if (menuOptions.length > 0) return <Menu options={menuOptions} color={palette.shark} />;
  // Called during render just to learn whether there is anything to show, so it should be quick
  // and free of side effects. Menu receives the function itself, not this result.
  if (getMenuOptions && getMenuOptions().length > 0) {
    return <Menu getOptions={getMenuOptions} color={palette.shark} />;
  }
  // A missing function, or one that returns undefined, ends up as null.
  return renderAppendedComponent?.() ?? null;
};

const styles = StyleSheet.create({ cross: { width: CROSS_SIZE, height: CROSS_SIZE } });
