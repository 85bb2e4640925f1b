/**
 * An outside vendor's sensor tells people from robots by how they handle the phone. None is built in yet; where it
 * will, it starts here and settles once it reports back. Never fails.
 */
export async function startBotSensor(): Promise<void> {}
