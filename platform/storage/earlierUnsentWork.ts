import { unsentWork } from './unsentWork';

type Field = { email: string; items: unknown };

/** Up to version 1.8.0, unsent work lay among the fields of the cache: it moves to its own place. */
export async function takeOverUnsentWork(fields: Record<string, unknown>): Promise<void> {
  for (const [name, field] of Object.entries(fields)) {
    const { email, items } = field as Field;
    if (name.startsWith('progress(')) for (const record of items as { id: string }[]) await unsentWork('progress').put(email, record);
    if (name.startsWith('bookmarks(')) {
      for (const [id, flagged] of Object.entries(items as object))
        await unsentWork('bookmarks').put(email, { id, flagged } as { id: string });
    }
  }
}
