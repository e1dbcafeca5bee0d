/*
 * Puts a header above the explanation and leads the ways out through one guard. The arrow and the
 * button of the error view call `leave`, which tells the opener and then leaves the route; a swipe
 * is noticed by the `beforeRemove` listener, which only tells.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { leaveRoute } from '#/navigation/leaveRoute';
import { MainHeader } from '#/ui-kit/MainHeader';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { SentenceGrammarContent } from './SentenceGrammarContent';

const ROUTE = 'SentenceGrammarExplanation';

type Props = { route: { params: { sentenceId: string; onClose?: () => void } } };

/** Explains a sentence, word by word. `onClose` hears once that the learner leaves. */
export const SentenceGrammarExplanation = ({ route: { params } }: Props) => {
  const { sentenceId, onClose } = params;
  const navigation = useNavigation();
  // A ref changes at once, so a second tap is refused even before the next render.
  const hasLeft = useRef(false);

  // Returns whether this was the first call. The flag is set before `onClose` runs, so a removal
  // caused by the callback itself isn't told again.
  const onRemove = () => {
    if (hasLeft.current) return false;
    hasLeft.current = true;
    onClose?.();
    return true;
  };
  // The opener hears first and the route goes afterwards; a repeated call does neither.
  const leave = () => {
    if (onRemove()) leaveRoute(ROUTE);
  };

  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        // A swipe back: all other ways out of the screen have told already.
        if (data.action.type === 'POP') onRemove();
      }),
    [navigation],
  );

  return (
    <NotchAwareFullView>
      <MainHeader
        showBackButton
        backgroundColor={palette.white}
        routeName={ROUTE}
        text="Grammar"
        useInsets={false}
        onBackOrCrossButtonPressed={leave}
      />
      <SentenceGrammarContent sentenceId={sentenceId} onLeave={leave} />
    </NotchAwareFullView>
  );
};
