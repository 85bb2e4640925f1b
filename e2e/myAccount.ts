import type { Page } from 'playwright-core';

/** Opens the account's first page, wherever the customer or guest is. */
export async function openAccount(page: Page) {
  const home = page.getByRole('tab', { name: 'Home' });
  await home.click();
  // A second press leaves the pages that lie on the home page.
  await home.click();
  await page.getByRole('button', { name: 'Profile button' }).click();
  await page.getByRole('heading', { name: /^(Hi|Account$)/ }).waitFor();
}

/** Goes on to the menu from which all that belongs to the account can be reached. */
export async function openMyAccount(page: Page) {
  await openAccount(page);
  await page.getByRole('button', { name: /^(My Account|App Details)/ }).click();
}

export async function signOut(page: Page) {
  await openMyAccount(page);
  await page.getByTestId('myAccount_signOutButton').last().click();
  await page.getByTestId('welcome_Signin').last().waitFor();
}
