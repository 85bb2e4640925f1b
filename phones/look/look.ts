import { setTimeout as pause } from 'node:timers/promises';
import { allReplies } from '../native/modules/networking';
import { isIos } from '../native/phone';
import { drawScreen } from './drawing';
import { checkLayout } from './faults';

/** Sheets slide in, and pictures fade. */
const MOVEMENT_MS = 500;

/** Makes a picture of what the phone shows as soon as all is there: `build/look/ios/NAME.png`. */
export async function takePicture(name: string) {
  await allReplies();
  await pause(MOVEMENT_MS);
  const file = name.trim().replace(/\W+/g, '-');
  await outside.takePicture(`build/look/${isIos ? 'ios' : 'android'}/${file}.png`, drawScreen());
}

/** Whether `npm run look` asks for this picture; an ordinary journey sees everything. */
export const isWanted = (name: string) => outside.pictures?.some((part) => name.includes(part)) ?? true;

/** Checks how a page stands as soon as all is there, and draws it if `npm run look` asks for it. */
export async function lookAt(name: string) {
  await allReplies();
  checkLayout();
  if (outside.pictures && isWanted(name)) await takePicture(name);
}
