import assert from 'node:assert/strict';
import { journey } from './harness.ts';

for (const direction of ['ltr', 'rtl']) {
  journey(`a carousel read ${direction} keeps its page when the device turns`, async ({ page, open }) => {
    await open('/gallery#Carousels');
    if (direction === 'rtl') await page.getByRole('button', { name: 'ltr', exact: true }).click();
    const isInSight = (picture: string) =>
      page.waitForFunction((name) => {
        const box = document.querySelector(`img[src*="${name}"]`)?.getBoundingClientRect();
        return box && box.width > 0 && Math.abs(box.left) < 2;
      }, picture);
    await isInSight('podium-arches');
    await page.getByTestId('pictures-pagination-2').tap();
    await isInSight('window-light');
    const chosen = page.getByTestId('pictures-pagination-2').and(page.locator('[aria-selected=true]'));
    await chosen.waitFor();
    // Nobody turns a phone before the picture has come to rest.
    await page.waitForTimeout(500);
    for (const viewport of [
      { width: 844, height: 390 },
      { width: 390, height: 844 },
    ]) {
      await page.setViewportSize(viewport);
      await isInSight('window-light');
      await chosen.waitFor();
    }
  });
}

journey('what is pressed on a card, in its dialogs or beside them, does not open the card', async ({ page, open }) => {
  const warnings: string[] = [];
  page.on('console', (message) => void (message.type() === 'warning' && warnings.push(message.text())));
  const openings = () => warnings.filter((text) => text.includes('There is no screen for Event details')).length;
  await open('/gallery#Events');
  await page.getByTestId('Open to all-card-register-button').first().tap();
  for (const dialog of ['reg-reminder', 'gift-go-to-form']) {
    const title = page.getByTestId(`Open to all-${dialog}-title`);
    // A dialog takes the keys with the focus, once it has appeared.
    await title.and(page.locator('[role=dialog]:focus-within *')).waitFor();
    await title.tap();
    // Sooner, the press would count as the second half of a double tap.
    await page.waitForTimeout(700);
    await page.getByTestId(`Open to all-${dialog}-underlay`).tap({ position: { x: 20, y: 100 } });
    await title.waitFor({ state: 'detached' });
  }
  await page.getByTestId('Open to all-bookmark').tap();
  assert.equal(openings(), 0);
  await page.getByTestId('Open to all-title').tap();
  assert.equal(openings(), 1);
});
