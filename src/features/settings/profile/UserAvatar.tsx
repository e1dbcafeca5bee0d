/*
 * Shows the learner's picture in a circle and, where editing is allowed, lets a press replace it.
 * The address comes from the Redux store; a finished upload dispatches the new address there, and
 * the selector brings it back into the component. Two local flags follow the image: one removes
 * the spinner once it has loaded, the other falls back to the placeholder icon when it fails.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useImageUpload } from '#/features/card-making/personalImages/useImageUpload';
import { FirebaseImage } from '#/features/flashcards/images/FirebaseImage';
import { trackChangeAvatarTapped, trackUserAvatarUpdated } from '#/services/settingsTrackers';
import { selectFirebaseIsSignedIn } from '#/state/firebaseState';
import { updateUserPreferences } from '#/state/preferences';
import { selectUserAvatarUrl } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { CameraCircleSVG } from '#/ui-kit/drawings/CameraCircleSVG';
import { DefaultUserIconSVG } from '#/ui-kit/drawings/DefaultUserIconSVG';
import { ProfileIconSvg } from '#/ui-kit/drawings/ProfileIconSvg';
import { palette } from '#/ui-kit/palette';
import { Spinner } from '#/ui-kit/Spinner';
import { MVS } from '#/ui-kit/scaling';

type Props = {
  /** The diameter in design points. */
  size?: number;
  /**
   * Enables the press, shows the camera badge and changes the accessibility role from image to
   * button.
   */
  canEdit?: boolean;
  /**
   * Chooses which of the two placeholder icons stands in for a missing picture.
   */
  fullSizeIconPlaceholder?: boolean;
  noBorders?: boolean;
};

/**
 * Prepares the upload dialog and returns the press handler that opens it. It calls a hook itself,
 * so it has to run on each render, even when editing is off.
 */
const useChangeAvatar = (avatarUrl?: string) => {
  const [showPickImageModal] = useImageUpload({
    addProcessedPersonalImage: ({ selectedImage: { url } }) => {
      // A result without an address is dropped, which leaves the present picture in place and
      // tracks no update.
      if (!url) return;
      trackUserAvatarUpdated();
      store.dispatch(updateUserPreferences({ avatarUrl: url }));
    },
    extraImageUploadProps: { circlePreview: true, ignoreDuplicateError: true },
    hideDrawing: true,
  });
  return () => {
    // Only whether a picture was already set is reported, not its address.
    trackChangeAvatarTapped(Boolean(avatarUrl));
    showPickImageModal();
  };
};

/** The learner's picture, which a press may replace. */
export const UserAvatar = ({
  size = 100,
  canEdit = false,
  fullSizeIconPlaceholder = false,
  noBorders = false,
}: Props) => {
  const avatarUrl = useSelector(selectUserAvatarUrl);
  const isSignedIn = useSelector(selectFirebaseIsSignedIn);
  const [loadFailed, setLoadFailed] = useState(false);
  // Starts as true so the spinner covers the picture from its first render until onLoad fires.
  const [isImageLoading, setIsImageLoading] = useState(true);
  const changeAvatar = useChangeAvatar(avatarUrl);

  const diameter = MVS(size);
  // A radius of half the side makes the square a circle: a scaled diameter of 96 gives a radius of
  // 48.
  const circle = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  const badgeSize = diameter / 3.2;
  // Negative, so the badge reaches slightly past the circle's bounding square. With a diameter of
  // 96 the badge is 30 wide and sticks out by 3.2. The touchable's padding is added back where the
  // badge is placed, because absolute offsets count from the touchable's edge.
  const badgeOffset = -diameter / 30;
  const Placeholder = fullSizeIconPlaceholder ? ProfileIconSvg : DefaultUserIconSVG;

  return (
    <TouchableOpacity
      accessibilityLabel="Profile picture"
      accessibilityRole={canEdit ? 'button' : 'image'}
      disabled={!canEdit}
      onPress={changeAvatar}
      style={{ padding: MVS(diameter * 0.08) / 2 }}
    >
      <View style={[circle, !noBorders && styles.ring, { padding: diameter / 40 }]}>
        <View style={[styles.picture, { borderRadius: diameter / 2 }]}>
          {avatarUrl && isSignedIn && !loadFailed ? (
            <>
              <FirebaseImage
                imageRef={avatarUrl}
                onLoad={() => setIsImageLoading(false)}
                onError={() => setLoadFailed(true)}
                style={styles.photo}
              />
              {isImageLoading ? (
                <View style={styles.spinner}>
                  <Spinner color={palette.black} radius={10} />
                </View>
              ) : null}
            </>
          ) : (
            <Placeholder width="100%" height="100%" />
          )}
        </View>
      </View>
      {canEdit ? (
        <CameraCircleSVG
          width={badgeSize}
          height={badgeSize}
          style={[
            styles.badge,
            {
              right: MVS(diameter * 0.08) / 2 + badgeOffset,
              bottom: MVS(diameter * 0.08) / 2 + badgeOffset,
            },
          ]}
        />
      ) : null}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  ring: { borderWidth: 2, borderColor: palette.shark },
  picture: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: palette.green_100,
  },
  photo: { width: '100%', height: '100%' },
  spinner: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: { position: 'absolute' },
});
