/*
 * Draws a member's round photo and, on the customer's own profile, wraps it in a button that
 * replaces it. A press offers the sources, the picked photo goes to savePreferences as an image,
 * and a save without a problem is announced through ProfileImageEventEmitter with the uid. A
 * spinner takes the place of the upload icon from the choice of a source until the attempt has
 * ended.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Logger } from '#/core/log/logger';
import { type AlertButton, showAlert } from '#/platform/alerts';
import { phoneSystem } from '#/platform/os';
import { pickSquarePhoto } from '#/platform/squarePhoto';
import { icons } from '#/ui/assets/icons';
import { FastImage } from '#/ui/book/FastImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Spinner } from '#/ui/screens/Spinner';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { ProfileImageEventEmitter } from '../avatars/photoChanges';
import { savePreferences } from './preferences';

type ProfileImageProps = { uid: string /** Where the photo is. */; uri: string; isOwnProfile: boolean };

/** A member's photo. The customer's own can be replaced by a press, and then changes wherever it shows. @public */
export function ProfileImage({ uid, uri, isOwnProfile }: ProfileImageProps) {
  const toast = useToast();
  const [uploading, setUploading] = useState(false);
  // The key mounts a new image when the uri changes, instead of updating the old one.
  const photo = <FastImage key={uri} priority="high" source={{ uri }} style={styles.photo} />;
  // Returns after both hooks have run, since React needs them in the same order on every render.
  if (!isOwnProfile) return photo;

  async function replace(source: 'camera' | 'library') {
    setUploading(true);
    try {
      // A rejected pick skips the save and lands in the catch, where it is logged without a toast.
      const problem = await savePreferences({ image: await pickSquarePhoto(source) });
      if (problem) showErrorToast(problem, toast);
      else ProfileImageEventEmitter.emit(uid);
    } catch (error) {
      Logger.getInstance().error(`ProfileImage: ${error}`);
    }
    setUploading(false);
  }

  function offerSources() {
    const buttons: AlertButton[] = [
      { text: 'Take Photo...', onPress: () => replace('camera') },
      { text: 'Choose from Library...', onPress: () => replace('library') },
      { text: 'Cancel', style: 'cancel' },
    ];
    // On Android the order becomes Cancel, library, camera. The reversal changes the array in
    // place, which works as each press builds a new one.
    showAlert('Profile image', 'Choose an option below', phoneSystem === 'android' ? buttons.reverse() : buttons);
  }

  return (
    <Touchable accessibilityLabel="profile picture" onPress={offerSources} style={styles.own}>
      {photo}
      <View style={styles.badge}>
        {uploading ? <Spinner size="small" /> : <Icon size={30} source={icons.uploadProfilePic} />}
      </View>
    </Touchable>
  );
}

const { boxShadow, palette } = theme;

const styles = StyleSheet.create({
  own: { alignSelf: 'flex-start' },
  photo: { width: 76, height: 76, borderRadius: 38, backgroundColor: palette.lightDisabledGrey },
  badge: {
    ...boxShadow.button,
    position: 'absolute',
    right: -6,
    bottom: -6,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.grey5,
  },
});
