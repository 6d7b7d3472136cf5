export function addEscapeKeyListener(listener: () => void): () => void {
  const hear = ({ key }: KeyboardEvent) => {
    // The browser's own full screen ends first.
    if (key === 'Escape' && !document.fullscreenElement) listener();
  };
  document.addEventListener('keydown', hear);
  return () => document.removeEventListener('keydown', hear);
}
