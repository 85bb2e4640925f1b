import { Share } from 'react-native';

export type Shared = {
  message: string;
  /** Names the sheet, and the mail when it is shared by mail. */
  title: string;
  /** A link, for the systems that treat it apart from the message. */
  url?: string;
};

/** Opens the phone's share sheet. Fails when it can't open; dismissing it is no failure. */
export async function share({ message, title, url }: Shared) {
  await Share.share(url ? { message, title, url } : { message, title }, { dialogTitle: title, subject: title });
}
