import { deployment } from '#/core/config/config';
import { logDanger } from '#/core/log/console';
import { crashReporter } from '#/platform/crashReporter';
import { useApp } from './AppContext';

/** Asks an outside service how the internet sees this device; requests carry the answer along. */
export async function lookUpPublicAddress() {
  try {
    const reply = await fetch(`${deployment.addressEchoUrl}?format=json`);
    const { ip } = (await reply.json()) as { ip?: string };
    if (!ip) return;
    crashReporter.attribute('ipAddress', ip);
    useApp.setState({ ipAddress: ip });
  } catch (error) {
    logDanger(`Failed to get IP with error: ${error}`);
  }
}
