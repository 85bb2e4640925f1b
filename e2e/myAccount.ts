import type { Page } from 'playwright-core';
import { openScreen } from './openScreen';

/** Opens the menu from which all that belongs to the account can be reached. */
export async function openMyAccount(page: Page) {
  await openScreen(page, 'Profile_MyProfile');
  await page.getByTestId('myAccount_header').last().waitFor();
}

export async function signOut(page: Page) {
  await openMyAccount(page);
  await page.getByTestId('myAccount_signOutButton').last().click();
  await page.getByTestId('welcome_Signin').last().waitFor();
}
