/**
 * Passes the app's config through one function after another, each of which adds its change and
 * hands the config on: an attribute of the manifest, the file that it names, a line of the Gradle
 * script and the handling of links.
 */
const { copyFileSync, mkdirSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withAppBuildGradle, withDangerousMod } = require('expo/config-plugins');
const withFollowedLinks = require('./followedLinks');

const RULES = 'data_extraction_rules';

/** Adds to the Android project what Expo has no setting for: see the files beside this one. */
module.exports = (config) => withFollowedLinks(withBuildSettings(withRulesFile(withRules(config))));

const withRules = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    attributes['android:dataExtractionRules'] = `@xml/${RULES}`;
    return mod;
  });

const withRulesFile = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      copyFileSync(join(__dirname, `${RULES}.xml`), join(folder, `${RULES}.xml`));
      return mod;
    },
  ]);

const withBuildSettings = (config) =>
  withAppBuildGradle(config, (mod) => {
    const line = "apply from: '../../config/android/app.gradle'";
    // An Android folder that is kept between prebuilds has the line already, and a second one
    // would apply the script twice.
    if (!mod.modResults.contents.includes(line)) mod.modResults.contents += `\n${line}\n`;
    return mod;
  });
