import { composeAsync } from 'expo-mail-composer';

export type Mail = {
  recipients: string[];
  subject: string;
  /** Plain text. */
  body: string;
  /** The address of a file, which goes under its own name. */
  attachment?: string;
};

/** Opens the phone's mail program with a mail that its owner can look over and send. Fails when there is none. */
export async function composeMail({ attachment, ...mail }: Mail) {
  await composeAsync({ ...mail, attachments: attachment ? [attachment] : [] });
}
