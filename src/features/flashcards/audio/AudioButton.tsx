import { t } from '#/texts/i18n';
import { PlayActiveSVG } from '#/ui-kit/drawings/PlayActiveSVG';
import { PlayInactiveSVG } from '#/ui-kit/drawings/PlayInactiveSVG';
import { verticalScale } from '#/ui-kit/scaling';
import { AudioButtonWrapper, type AudioButtonWrapperProps } from './AudioButtonWrapper';

type Props = Omit<AudioButtonWrapperProps, 'render'> & {
  buttonColor?: string;
  /** Of the loudspeaker on the button. */
  signColor?: string;
  buttonPlayingColor?: string;
};

const SIZE = verticalScale(47);

/** The round play button beside words and sentences. */
export const AudioButton = ({ buttonColor, buttonPlayingColor, signColor, ...props }: Props) => (
  <AudioButtonWrapper
    {...props}
    accessibilityLabel={t('REVIEW_LISTEN_BUTTON')}
    render={({ isPlaying }) =>
      isPlaying ? (
        <PlayActiveSVG width={SIZE} height={SIZE} color={buttonPlayingColor} />
      ) : (
        <PlayInactiveSVG width={SIZE} height={SIZE} color={buttonColor} stroke={signColor} />
      )
    }
  />
);
