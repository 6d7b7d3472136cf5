let isOn = false;
let hasPressedKey = false;

// Browsers don't tell, but a screen reader presses without a finger, a mouse or a key.
window.addEventListener('keydown', ({ key }) => (hasPressedKey = key === 'Enter' || key === ' '), true);
window.addEventListener(
  'click',
  ({ detail, isTrusted }) => {
    if (isTrusted) isOn = detail === 0 && !hasPressedKey;
    hasPressedKey = false;
  },
  true,
);

export const hasScreenReader = (): boolean => isOn;
