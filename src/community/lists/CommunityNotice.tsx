/*
 * Shows a title, a description and a picture in the middle of a page, with a default picture when
 * none is given.
 */
import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { imageAssets } from '#/ui/assets/imageAssets';
import { NothingToShow } from '#/ui/screens/NothingToShow';
import { theme } from '#/ui/theme/theme';
import { NOT_OPEN } from '../client/pageResult';

type CommunityNoticeProps = { title: string; description: string; picture?: ImageSourcePropType };

/** Fills a page of the reading community that has nothing to show. */
export const CommunityNotice = ({ picture = imageAssets.noComments, ...texts }: CommunityNoticeProps) => (
  <NothingToShow {...texts} picture={picture} style={styles.page} testID="communityNotice" />
);

/**
 * Takes no props, so its text is fixed and its picture is the default one.
 */
export const CommunityClosed = () => <CommunityNotice description="Please come back later." title={NOT_OPEN} />;

const styles = StyleSheet.create({ page: { justifyContent: 'center', padding: theme.spacing(4) } });
