/** Bytes that the browser grants the app */
export async function getDiskSpace(): Promise<{ free: number; total: number }> {
  const { quota = 0, usage = 0 } = await navigator.storage.estimate();
  return { free: quota - usage, total: quota };
}
