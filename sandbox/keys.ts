/** What the services expect of the app's sandbox build. None of it protects anything. */
export const keys = {
  configuration: 'sandbox-configuration-key',
  handshake: 'sandbox-handshake-key-0123456789',
  gatewaySubscription: 'sandbox-subscription-key',
  cafeAccountPath: '00000000-0000-4000-8000-000000000002',
};
