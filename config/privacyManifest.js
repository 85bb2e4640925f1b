const use = (api, reason) => ({
  NSPrivacyAccessedAPIType: `NSPrivacyAccessedAPICategory${api}`,
  NSPrivacyAccessedAPITypeReasons: [reason],
});

const collect = (types, { purposes, isLinked = true }) =>
  types.map((type) => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
    NSPrivacyCollectedDataTypeLinked: isLinked,
    NSPrivacyCollectedDataTypeTracking: false,
    NSPrivacyCollectedDataTypePurposes: purposes.map((purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`),
  }));

/** What the App Store asks for: why the app uses certain functions of the phone, and what it learns about people. */
exports.privacyManifest = {
  NSPrivacyAccessedAPITypes: [
    // Reads settings and files that it has written itself.
    use('UserDefaults', 'CA92.1'),
    use('FileTimestamp', 'C617.1'),
    // Looks whether there is room for a file.
    use('DiskSpace', 'E174.1'),
    // Measures how long things take.
    use('SystemBootTime', '35F9.1'),
  ],
  // The phone's question about tracking is asked for the pages of the web store that open in the app.
  NSPrivacyTracking: false,
  NSPrivacyTrackingDomains: [],
  NSPrivacyCollectedDataTypes: [
    ...collect(['PhoneNumber', 'PhysicalAddress', 'PaymentInfo', 'DeviceID', 'OtherUserContent'], {
      purposes: ['AppFunctionality'],
    }),
    // The analytics and marketing services learn of these, too: of name and address at the sign-in.
    ...collect(['Name', 'EmailAddress', 'UserID', 'PurchaseHistory', 'SearchHistory', 'ProductInteraction'], {
      purposes: ['AppFunctionality', 'Analytics', 'DeveloperAdvertising'],
    }),
    ...collect(['CrashData', 'OtherDiagnosticData'], { purposes: ['Analytics'] }),
    // The app asks for the rough place; who wants to may give the precise one.
    ...collect(['CoarseLocation', 'PreciseLocation'], { purposes: ['AppFunctionality'], isLinked: false }),
  ],
};
