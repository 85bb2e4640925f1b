/*
 * Starts the sandbox, and calls drawAhead only once startSandbox has resolved.
 */
import { drawAhead } from './pictures/pictureHost';
import { startSandbox } from './server';

startSandbox().then(({ services }) => {
  console.log(`The sandbox answers at ${services}`);
  drawAhead();
});
