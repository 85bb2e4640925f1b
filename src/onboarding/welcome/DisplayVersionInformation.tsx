/*
 * Lays a transparent press area over the top of its parent and answers a long press with an alert.
 * The text is put together only at that moment, from the device's native version and the app's
 * configuration.
 */
import { Pressable, StyleSheet } from 'react-native';
import { config } from '#/core/config/config';
import { usePageStart } from '#/navigation/arrival';
import { showAlert } from '#/platform/alerts';
import { device } from '#/platform/device';

const TIME_TO_SHOW_INFO_MS = 2000;
const IS_RELEASE_CANDIDATE_BUILD = false;
const RELEASE_CANDIDATE_VERSION = 'RC7';

/** Lies unseen over the logo. Whoever holds it for two seconds learns which build this is. */
export const DisplayVersionInformation = () => (
  <Pressable
    accessibilityRole="image"
    accessibilityLabel="Quillfield"
    delayLongPress={TIME_TO_SHOW_INFO_MS}
    ref={usePageStart()}
    onLongPress={() => showAlert('Version Information', describeBuild())}
    style={styles.panel}
  />
);

function describeBuild() {
  const { nativeVersion, nativeBuildNumber, bundleId } = device;
  const native = `Native Version: ${nativeVersion} (${nativeBuildNumber})`;
  const environment = `Environment: ${config.configName}`;
  const commit = `Most Recent Commit SHA: #${config.commitSHA}`;
  const build = `Build Id: ${bundleId}`;
  // While the flag is false the second list is used: native version, build type, environment,
  // commit and build id, in that order.
  const lines = IS_RELEASE_CANDIDATE_BUILD
    ? [native, `Release Candidate Id: ${RELEASE_CANDIDATE_VERSION}`, '', environment, build, commit]
    : [native, 'Build Type: Release', environment, commit, build];
  return lines.map((line) => `${line}\n`).join('');
}

/**
 * Being absolute, the panel takes no room in the layout; it covers the top 128 points at full
 * width.
 */
const styles = StyleSheet.create({ panel: { position: 'absolute', top: 0, left: 0, right: 0, height: 128 } });
