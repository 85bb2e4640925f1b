/*
 * Holds the launch logo in a table with checked keys.
 */
import { pictureTable } from './pictureTable';

export const launcherImages = pictureTable({
  logo: require('#assets/images/launcher/LaunchLogo.png'),
});
