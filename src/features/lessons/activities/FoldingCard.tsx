/*
 * Shows a header that opens and closes the content below it. Whether it is open is known only
 * here, and it starts closed. The content is mounted on opening and removed on closing, so any
 * state inside it starts afresh each time.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { Icon, type IconName } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { Unfolding } from './Unfolding';

type Props = {
  title: string;
  /**
   * Stands in for `title` while the card is open; left out, the title stays the same.
   */
  openTitle?: string;
  icon?: IconName;
  iconColor?: string;
  backgroundColor: string;
  /** Called whenever the card opens or closes. */
  onInteraction?: () => void;
  children: ReactNode;
};

/** A card that shows only its title until it is opened. */
export const FoldingCard = ({
  title,
  openTitle = title,
  icon,
  iconColor,
  backgroundColor,
  onInteraction,
  children,
}: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  const toggleExpanded = () => {
    // Called before the state changes and without an argument, so the listener can't tell opening
    // from closing.
    onInteraction?.();
    setIsOpen(!isOpen);
  };

  return (
    <View style={[styles.card, { backgroundColor }]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={toggleExpanded}
        style={styles.header}
      >
        {icon ? <Icon name={icon} size={20} color={iconColor} /> : null}
        <Text style={styles.title}>{isOpen ? openTitle : title}</Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={palette.grey_600} />
      </TouchableOpacity>
      {isOpen ? (
        <Unfolding>
          <View style={styles.content}>{children}</View>
        </Unfolding>
      ) : null}
    </View>
  );
};

/**
 * The header has a minimum height, not a fixed one, so it can grow when a long title wraps.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 1, borderColor: palette.grey_200, borderRadius: 14 },
  header: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
  },
  title: { flex: 1, color: palette.shark, fontFamily: config.font_bold, fontSize: MVS(16) },
  content: { paddingHorizontal: 14, paddingBottom: 12 },
});
