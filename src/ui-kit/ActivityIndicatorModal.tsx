/*
 * Covers what lies beneath with a spinner while the caller is busy. It has no visible flag of its
 * own: it shows for as long as it is mounted, so the caller must stop rendering it to take it
 * away.
 */
import { StyleSheet, View } from 'react-native';
import { palette } from './palette';
import { Spinner } from './Spinner';
import { SystemModal } from './SystemModal';
import { testIdProps } from './testIds';

type Props = { onClose?: () => void; opaque?: boolean };

export const ActivityIndicatorModal = ({ onClose, opaque = false }: Props) => (
  <SystemModal transparent visible animationType="fade" onRequestClose={() => onClose?.()}>
    <View
      style={[styles.root, opaque && styles.opaque]}
      {...testIdProps('ActivityIndicatorModalRoot')}
    >
      <Spinner color={opaque ? palette.white : undefined} />
    </View>
  </SystemModal>
);

/**
 * With a six-digit hex colour, the appended `99` is an alpha of 153/255, a 60% dimming. `opaque`
 * stands later in the style array and so replaces it.
 */
const styles = StyleSheet.create({
  root: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    margin: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${palette.black}99`,
  },
  opaque: { backgroundColor: palette.pastel_green },
});
