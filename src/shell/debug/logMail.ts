/*
 * Builds a support mail from a screenshot and the tail of the log, and passes it to the mail
 * composer. The main view has to be registered through `setMainComponentRef` first; until then
 * mails go out without a picture. A failed picture costs only the attachment, whereas a log that
 * can't be read ends the attempt with an entry in the log.
 */
import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';
import { config, deployment } from '#/core/config/config';
import { Logger } from '#/core/log/logger';
import { Routes } from '#/navigation/routes';
import { getCurrentRoute } from '#/navigation/service';
import { composeMail } from '#/platform/mail';
import { captureView, type Picture } from '#/platform/screenCapture';

const LONGEST_LOG = 80_000;
const PICTURE_LIFETIME_MS = 4000;

let mainComponent: RefObject<ViewInstance | null> | undefined;

/** The view that the log mail photographs. */
export function setMainComponentRef(view: RefObject<ViewInstance | null>) {
  mainComponent = view;
}

/** Prepares a mail to the app's support, with a picture of the screen and the end of the log. Never fails. */
export async function sendMailLogs() {
  const logger = Logger.getInstance();
  try {
    // One text serves both the subject and the picture's file name, so the two can be matched.
    const date = dateText(new Date());
    const picture = await photograph(date);
    const log = endOfLog(await logger.getLogs());
    // Scheduled before the composer opens, so the picture's file is removed even when composing
    // fails. The time runs from here, not from the end of composing.
    if (picture) setTimeout(remove, PICTURE_LIFETIME_MS, picture);
    await composeMail({
      recipients: config.support.emails,
      subject: `ZARer - Report ${date}`,
      body: `Please enter JIRA ticket: ${deployment.supportIssuePrefix}-\n\n${log}\n\n------`,
      attachment: picture?.address,
    }).catch((error) => logger.error(`Unable to send logs, error: ${error}`));
  } catch (error) {
    logger.error(`Unable to send logs, exception: ${error}`);
  }
}

/**
 * No hour is asked for, so `toLocaleTimeString` adds hours, minutes and seconds to the date parts
 * by itself.
 */
const dateText = (date: Date) =>
  date.toLocaleTimeString('en-US', {
    weekday: 'short',
    year: 'numeric',
    month: 'short',
    day: 'numeric',
    timeZoneName: 'short',
  });

/** The debug tab shows more of the customer than a mail should carry. */
async function photograph(date: string): Promise<Picture | null> {
  if (!mainComponent || getCurrentRoute() === Routes.DEBUG_TAB) return null;
  try {
    // Commas and colons are taken out for the file name: 10:15:30 becomes 10.15.30.
    return await captureView(mainComponent, `zarer.${date.replaceAll(',', '').replaceAll(':', '.')}.jpg`);
  } catch (error) {
    Logger.getInstance().error(`Unable to take screenshot, exception: ${error}`);
    return null;
  }
}

/**
 * A log of 80,001 characters loses its first one and gets a line of 20 dashes in front, which
 * shows the reader that something was cut.
 */
const endOfLog = (log: string) =>
  log.length <= LONGEST_LOG ? log : `\n\n${'-'.repeat(20)}\n\n${log.slice(-LONGEST_LOG)}`;

/**
 * Runs from a timer, outside the `try` of `sendMailLogs`, so it has to catch its own errors.
 */
function remove(picture: Picture) {
  try {
    picture.remove();
  } catch {
    Logger.getInstance().warn('Unable to clean up screenshot after creating email log.');
  }
}
