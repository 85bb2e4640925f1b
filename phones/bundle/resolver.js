// Animations run without a phone's own half.
const resolve = require('react-native-reanimated/jest/resolver');

/** As the bundler does: where a package has a file of its own for React Native, phones take that one. */
module.exports = (path, options) => resolve(path, { ...options, mainFields: ['react-native', 'main'] });
