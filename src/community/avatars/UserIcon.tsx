/*
 * Shows a member's photo as a circle in one of four sizes and falls back to a silhouette. The
 * address is kept as state, because two things change it later: a photo that fails to load, and
 * the news that this member has a new one.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { people } from '#/ui/assets/people';
import { FastImage } from '#/ui/book/FastImage';
import { theme } from '#/ui/theme/theme';
import { getProfilePhotoUrl } from '../records/profilePhoto';
import { ProfileImageEventEmitter } from './photoChanges';

const diameters = { xxlg: 72, xlg: 48, lg: 32, md: 24 } as const;

type UserIconProps = {
  userId: string;
  size?: keyof typeof diameters;
  /** The next one lies over its edge. */
  overlapping?: boolean;
};

/** A member's photo, or a silhouette in its place. */
export const UserIcon = (props: UserIconProps) => <Photo key={props.userId} {...props} />;

/**
 * The address is worked out only at mounting. That is enough because `UserIcon` uses the member's
 * id as key, so another member gets a fresh `Photo` without the failure of the last.
 */
function Photo({ userId, size = 'lg', overlapping }: UserIconProps) {
  const [address, setAddress] = useState(() => getProfilePhotoUrl(userId));
  // What `listen` returns goes to React as the cleanup. News about this member also brings back
  // the address after a failed load, so the photo is tried again.
  useEffect(
    () => ProfileImageEventEmitter.listen((uid) => uid === userId && setAddress(getProfilePhotoUrl(userId))),
    [userId],
  );
  const diameter = diameters[size];
  return (
    <FastImage
      onError={() => setAddress('')}
      source={address ? { uri: address } : people.member}
      style={[styles.photo, { width: diameter, height: diameter }, overlapping && styles.overlapping]}
    />
  );
}

/**
 * The radius of 36 is half of the largest diameter, 72, so the smaller sizes come out round as
 * well.
 */
const styles = StyleSheet.create({
  photo: { borderRadius: 36, backgroundColor: theme.palette.lightDisabledGrey },
  overlapping: { marginRight: -10 },
});
