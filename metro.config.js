const { getDefaultConfig } = require('expo/metro-config');
const { refuseMissingSettings } = require('./config/requiredSettings');

// Here every kind of build comes by after it has read its settings; some read the app's configuration before.
refuseMissingSettings({ isRelease: process.env.NODE_ENV === 'production' });

const config = getDefaultConfig(__dirname);

// A file is evaluated when its first export is used, so a screen costs nothing until it opens.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The bundler writes the settings into the code that it caches: other settings need another cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
