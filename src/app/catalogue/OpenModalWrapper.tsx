/*
 * Shows a single white button in the middle of a green area and calls the given function on press,
 * which gives a modal a plain screen to be opened from.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { scale, verticalScale } from '#/ui-kit/scaling';

/**
 * No state is kept here; whether the modal is open is for the caller to know.
 */
export const OpenModalWrapper = ({ openModal }: { openModal: () => void }) => (
  <View style={styles.container}>
    <TouchableOpacity accessibilityRole="button" onPress={openModal} style={styles.button}>
      <Text style={styles.buttonText}>Open Modal</Text>
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    backgroundColor: '#74E09A',
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scale(120),
    height: verticalScale(40),
    borderRadius: scale(15),
    backgroundColor: 'white',
  },
  buttonText: { fontFamily: config.font_bold, textAlign: 'center' },
});
