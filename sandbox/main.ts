import { startSandbox } from './server';

startSandbox().then((address) => console.log(`The sandbox answers at ${address}`));
