/*
 * Drives the gallery page in a browser to check two controls: a dropdown with a long list of
 * checkboxes, and a dialog. The first journey reads the saved value as text, ids joined by a bar,
 * after each Cancel or Confirm. The second sends key presses and asks the page which element holds
 * the focus.
 */
import assert from 'node:assert/strict';
import { journey } from './harness.ts';

journey('saved choices far down a paged list survive a change further up', async ({ page, open }) => {
  await open('/gallery#Dropdowns');
  const field = page.getByTestId('brands');
  const saved = page.getByTestId('brands-saved');
  const box = (name: string) => page.getByRole('checkbox', { name, exact: true });

  await field.click();
  await box('Brand 3').click();
  await page.getByText('Cancel').click();
  assert.equal(await saved.innerText(), '2|65');

  await field.click();
  await box('Brand 2').click();
  await box('Brand 3').click();
  await page.getByText('Confirm').click();
  assert.equal(await saved.innerText(), '3|65');

  await field.click();
  // Scrolling goes in steps because the list comes in pages; Brand 65 has to be loaded before its
  // box can be read.
  for (const brand of ['Brand 20', 'Brand 40', 'Brand 60', 'Brand 65']) await box(brand).scrollIntoViewIfNeeded();
  assert.equal(await box('Brand 65').isChecked(), true);
  await box('Brand 65').click();
  await page.getByText('Confirm').click();
  assert.equal(await saved.innerText(), '3');
});

journey('a dialog keeps the focus, and gives it back when Escape closes it', async ({ page, open }) => {
  await open('/gallery#Dialogs');
  const opener = page.getByRole('button', { name: 'Open BottomSelectionDialog' });
  await opener.focus();
  await page.keyboard.press('Enter');
  const dialog = page.getByRole('dialog');
  await dialog.waitFor();
  for (let step = 0; step < 8; step += 1) {
    await page.keyboard.press('Tab');
    assert.equal(await dialog.evaluate((element) => element.contains(document.activeElement)), true, `after ${step + 1} steps`);
  }
  await page.keyboard.press('Escape');
  await dialog.waitFor({ state: 'detached' });
  const seeOpener = async () => assert.equal(await opener.evaluate((element) => element === document.activeElement), true);
  await seeOpener();
  // Stepping away and back must land on the opener again, so its place in the tab order is kept
  // too.
  await page.keyboard.press('Tab');
  await page.keyboard.press('Shift+Tab');
  await seeOpener();
});
