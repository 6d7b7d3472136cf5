import assert from 'node:assert/strict';
import { journey } from './harness.ts';

journey('a footnote’s number leads to the note, also after the device was turned', async ({ page, open }) => {
  await open('/gallery#LongTexts');
  const follow = async (number: number) => {
    await page.getByTestId(`article-footnote-ref-${number}`).click();
    const note = page
      .getByTestId('article-footnotes')
      .getByRole('listitem')
      .nth(number - 1);
    await note.waitFor();
    await page.waitForFunction(
      (element) => {
        const { top, bottom } = element!.getBoundingClientRect();
        return top >= 0 && bottom <= innerHeight;
      },
      await note.elementHandle(),
    );
    return note.innerText();
  };
  assert.match(await follow(1), /The team kept its usual targets/);
  await page.setViewportSize({ width: 844, height: 390 });
  assert.match(await follow(2), /four minutes/);
});
