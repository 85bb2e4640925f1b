import type { Page } from 'playwright-core';

/** Goes to the menu from which all that belongs to the account can be reached, wherever the customer is. */
export async function openMyAccount(page: Page) {
  const home = page.getByRole('tab', { name: 'Home' });
  await home.click();
  // A second press leaves the pages that lie on the home page.
  await home.click();
  await page.getByRole('button', { name: 'Profile button' }).filter({ visible: true }).click();
  await page.getByRole('button', { name: /^My Account/ }).click();
}

export async function signOut(page: Page) {
  await openMyAccount(page);
  await page.getByTestId('myAccount_signOutButton').last().click();
  await page.getByTestId('welcome_Signin').last().waitFor();
}
