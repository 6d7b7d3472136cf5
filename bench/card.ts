import type { Browser } from 'playwright-core';
import { byTestID, openPhone, signIn } from './phone.ts';

/** React's record of one drawn thing, as far as it is read here */
type Fiber = { type: unknown; child: Fiber | null; sibling: Fiber | null; return: Fiber | null };

/** How many components home's first card is made of: what each of them costs is paid for every card of a list. */
export async function countCardComponents(browser: Browser, app: string): Promise<void> {
  const page = await openPhone(browser);
  await signIn(page, app);
  const count = await page.locator(byTestID('home-courses-for-you-lessons-item-0')).evaluate((card) => {
    const record = Object.entries(card).find(([name]) => name.startsWith('__reactFiber'))![1] as Fiber;
    // Functions, classes and forwarded refs draw; wrappers that only remember and contexts don't.
    const draws = ({ type }: Fiber) => typeof type === 'function' || (type !== null && typeof type === 'object' && 'render' in type);
    const countFrom = (fiber: Fiber | null): number =>
      fiber ? Number(draws(fiber)) + countFrom(fiber.child) + countFrom(fiber.sibling) : 0;
    let top = record;
    while (typeof top.return?.type !== 'string') top = top.return!;
    return Number(draws(top)) + countFrom(top.child);
  });
  await page.context().close();
  console.log(`Components of a card     ${String(count).padStart(6)}`);
}
