import { allReplies } from '../native/modules/networking';
import { isIos } from '../native/phone';
import { drawScreen } from './drawing';

/** Makes a picture of what the phone shows as soon as all is there: `build/look/ios/NAME.png`. */
export async function takePicture(name: string) {
  await allReplies();
  const file = name.trim().replace(/\W+/g, '-');
  await outside.takePicture(`build/look/${isIos ? 'ios' : 'android'}/${file}.png`, drawScreen());
}

/** Whether `npm run look` asks for this picture; an ordinary journey sees everything. */
export const isWanted = (name: string) => outside.pictures?.some((part) => name.includes(part)) ?? true;

/** Shows it to whoever has asked for it with `npm run look`. */
export const show = async (name: string) => void (outside.pictures && isWanted(name) && (await takePicture(name)));
