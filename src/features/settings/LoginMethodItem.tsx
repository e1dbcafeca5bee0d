/*
 * Shows the sign-in method from the store as a caption above an icon with two lines, the method's
 * name and the email. The provider is read once and used for both the icon and the name, so the
 * two agree. Nothing here can be pressed.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ImgLoader } from '#/images/ImgLoader';
import {
  selectIdentityProviderOrDefault,
  selectUserEmailOrDefault,
} from '#/state/accountSelectors';
import { t } from '#/texts/i18n';
import { getMediumFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';
import { getLoginMethod, getLoginMethodFromIdentityProvider } from './loginMethods';

/** Tells how the learner signs in, and as whom. */
export const LoginMethodItem = () => {
  // There is no branch for a missing provider or email: the item relies on these selectors to give
  // something to show.
  const identityProvider = useSelector(selectIdentityProviderOrDefault);
  const email = useSelector(selectUserEmailOrDefault);
  // Each method brings its own icon size. Both sides go through `verticalScale` below, which keeps
  // the proportions.
  const { icon, width, height } = getLoginMethod(identityProvider);
  return (
    <View style={styles.item}>
      <Text style={styles.caption}>{t('LOGIN_METHOD')}</Text>
      <View style={styles.row}>
        <View style={styles.icon}>
          <ImgLoader
            source={icon}
            width={verticalScale(width)}
            height={verticalScale(height)}
            resizeMode="contain"
          />
        </View>
        <View style={styles.lines}>
          <Text style={styles.line}>{getLoginMethodFromIdentityProvider(identityProvider)}</Text>
          <Text style={styles.line}>{email}</Text>
        </View>
      </View>
    </View>
  );
};

/**
 * The icon's column has a fixed width, so the text starts at the same place however wide the icon
 * is; `lines` takes what is left of the row.
 */
const styles = StyleSheet.create({
  item: { paddingHorizontal: scale(20), paddingVertical: 14 },
  caption: { ...getMediumFontForSize(15), color: palette.shark },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 6 },
  icon: { width: verticalScale(30), alignItems: 'center' },
  lines: { flex: 1, marginLeft: 12 },
  line: { ...getMediumFontForSize(13), color: palette.boulder },
});
