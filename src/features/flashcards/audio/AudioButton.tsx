/*
 * Draws the play button by giving AudioButtonWrapper a `render` that swaps two drawings on
 * `isPlaying`. The remaining props pass through to the wrapper, which does the playing.
 */
import { t } from '#/texts/i18n';
import { PlayActiveSVG } from '#/ui-kit/drawings/PlayActiveSVG';
import { PlayInactiveSVG } from '#/ui-kit/drawings/PlayInactiveSVG';
import { verticalScale } from '#/ui-kit/scaling';
import { AudioButtonWrapper, type AudioButtonWrapperProps } from './AudioButtonWrapper';

/**
 * `render` is left out because it is supplied here. `buttonColor` and `signColor` apply while
 * idle, `buttonPlayingColor` during play.
 */
type Props = Omit<AudioButtonWrapperProps, 'render'> & {
  buttonColor?: string;
  /** Of the loudspeaker on the button. */
  signColor?: string;
  buttonPlayingColor?: string;
  size?: number;
};

export const AUDIO_BUTTON_SIZE = verticalScale(47);

/** The round play button beside words and sentences. */
export const AudioButton = ({
  buttonColor,
  buttonPlayingColor,
  signColor,
  size = AUDIO_BUTTON_SIZE,
  ...props
}: Props) => (
  <AudioButtonWrapper
    {...props}
    accessibilityLabel={t('REVIEW_LISTEN_BUTTON')}
    render={({ isPlaying }) =>
      isPlaying ? (
        <PlayActiveSVG width={size} height={size} color={buttonPlayingColor} />
      ) : (
        <PlayInactiveSVG width={size} height={size} color={buttonColor} stroke={signColor} />
      )
    }
  />
);
