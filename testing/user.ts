/** A user of whom the backend knows nothing yet */
export const emptyUser = Object.fromEntries(
  (
    'id uuid firstName lastName mail language phone telephone isSso notification door retailer city brand location state roles photo ' +
    'heroImage description lastAccess accept eDemoId withZAQ certificates'
  )
    .split(' ')
    .map((name) => [name, null]),
);
