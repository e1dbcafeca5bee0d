/*
 * Puts a question with two buttons and closes once the chosen action has succeeded. Both buttons
 * go through `choose`, which shows a spinner in their place while it waits. A failure is logged
 * and brings the buttons back, so the learner can choose again.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { logFailure } from '#/services/logFailure';
import { config } from '#/ui-kit/config';
import { globalStyles } from '#/ui-kit/globalStyles';
import { Spinner } from '#/ui-kit/Spinner';
import { Palette, TavrelButton } from '#/ui-kit/TavrelButton';

/**
 * May be synchronous or return a promise; the result is awaited and then dropped.
 */
type Choice = () => unknown;

type TwoOptionFormParams = {
  title: string;
  firstOptionText: string;
  secondOptionText: string;
  onFirstOptionPressed: Choice;
  onSecondOptionPressed: Choice;
};

export const TwoOptionForm = ({ modal }: ModalProps<TwoOptionFormParams>) => {
  const [isBusy, setIsBusy] = useState(false);
  const { title, firstOptionText, secondOptionText, onFirstOptionPressed, onSecondOptionPressed } =
    modal.params!;

  // Hiding the buttons before the action starts keeps a second choice from being made while the
  // first is running.
  const choose = async (choice: Choice) => {
    setIsBusy(true);
    try {
      // The call stands inside the `try`, so an error thrown at once is handled like a rejected
      // promise.
      await choice();
      // `isBusy` stays true after success, so the buttons don't flash up again while the modal
      // leaves.
      modal.closeModal();
    } catch (failure) {
      logFailure('The chosen option failed', failure);
      setIsBusy(false);
    }
  };

  return (
    <View style={[globalStyles.whiteRoundedCard, globalStyles.shadowLight, styles.card]}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <View style={styles.options}>
        {isBusy ? (
          <Spinner />
        ) : (
          <>
            <TavrelButton
              text={firstOptionText}
              containerStyle={styles.first}
              onPress={() => choose(onFirstOptionPressed)}
            />
            <TavrelButton
              text={secondOptionText}
              palette={Palette.TERTIARY}
              onPress={() => choose(onSecondOptionPressed)}
            />
          </>
        )}
      </View>
    </View>
  );
};

/**
 * Three quarters of the device width, up to 400: a width of 360 gives 270, and 600 gives 400
 * rather than 450.
 */
const styles = StyleSheet.create({
  card: { width: Math.min(400, 0.75 * config.device_width), padding: 20 },
  title: {
    marginBottom: 20,
    marginHorizontal: 15,
    color: config.color_darkest_grey_text,
    fontFamily: config.font_medium,
    fontSize: 18,
    textAlign: 'center',
  },
  options: { alignItems: 'center', marginHorizontal: 40 },
  first: { marginBottom: 15 },
});
