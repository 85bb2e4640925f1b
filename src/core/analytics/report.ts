import { crashReporter } from '#/platform/crashReporter';
import { addEvent } from './addEvent';

/** Tells both of the shop's outside services what the customer does. */
export function report(name: string, attributes: Record<string, unknown>) {
  addEvent(name, attributes);
  crashReporter.event(name, attributes);
}
