/*
 * Fills the whole screen with the goal picker from onboarding and hands the chosen number of days
 * to whoever opened the modal. It holds no state: the language pair comes in through the modal's
 * params, and the answer leaves through onSubmit.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { StyleSheet, View } from 'react-native';
import { StreakGoalScreenContent } from '#/features/onboarding/steps/StreakGoalScreenContent';
import type { ModalProps } from '#/navigation/modalApi';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

type Params = {
  langPairCode: LanguagePairCode;
  onSubmit: (days: number) => void;
};

/** Asks for a goal when a streak begins; there is no way out but an answer. */
export const SetStreakGoalModal = ({ modal }: ModalProps<Params>) => (
  <View style={styles.page}>
    <StreakGoalScreenContent
      langPairCode={modal.params?.langPairCode}
      onNext={(days) => {
        // closeModal is called before onSubmit, so the caller's handler runs after this page has
        // been told to go.
        modal.closeModal();
        modal.params?.onSubmit(days);
      }}
    />
  </View>
);

const styles = StyleSheet.create({
  page: {
    width: config.device_width,
    height: config.device_height,
    justifyContent: 'center',
    backgroundColor: palette.white,
  },
});
