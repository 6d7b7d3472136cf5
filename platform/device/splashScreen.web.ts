/** The page brings its splash screen along, and keeps it until somebody hides it. */
export const keepSplashScreen = async (): Promise<boolean> => true;

/** Lets it fade, so that the first screen's pictures can arrive behind it. */
export async function hideSplashScreen(): Promise<void> {
  const splash = document.getElementById('splash');
  if (!splash) return;
  splash.ontransitionend = () => splash.remove();
  splash.className = 'hidden';
}
