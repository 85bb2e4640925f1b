import { createServer } from 'node:net';

const isFree = (port: number) =>
  new Promise<boolean>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });

/** Ends the program when somebody else uses one of its ports, and names the setting that moves them. */
export async function refuseTakenPorts(setting: string, ports: number[]) {
  for (const port of ports) {
    if (await isFree(port)) continue;
    console.error(`Port ${port} is taken; choose another with the setting ${setting}, for example ${port + 1000}.`);
    process.exit(1);
  }
}
