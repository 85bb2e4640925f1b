/*
 * Fills in address and card forms for the browser tests. Fields are found by test id or by their
 * autocomplete attribute, and the last match is taken, because the page on top comes last in the
 * document.
 */
import type { Page } from 'playwright-core';

export const input = (page: Page, testId: string) => page.getByTestId(testId).locator('input').last();

/** An address that the checking service doesn't know. */
export async function fillAddress(page: Page, street: string) {
  // The keys are the ends of test ids: City becomes addressForm_City.
  const entries = {
    FirstName: 'Ada',
    LastName: 'Reader',
    AddressLine1: street,
    City: 'Hoboken',
    ZipCode: '07030',
    PhoneNumber: '2125550142',
  };
  for (const [field, text] of Object.entries(entries)) await input(page, `addressForm_${field}`).fill(text);
  await page.getByTestId('addressForm_State').last().click();
  await page.getByText('NJ', { exact: true }).last().click();
}

/** A payment card, on whichever form stands on top. */
export async function fillCard(page: Page, number: string) {
  // Numbers that begin with 3 get a code of four digits, others one of three.
  const entries = {
    'cc-name': 'Ada Reader',
    'cc-number': number,
    'cc-exp': '1230',
    'cc-csc': number.startsWith('3') ? '1234' : '123',
  };
  for (const [kind, text] of Object.entries(entries)) {
    await page.locator(`input[autocomplete="${kind}"]`).last().fill(text);
  }
}
