export const rootTestID = 'home';
