export const EMPLOYEE_ID_REGEX = /^[A-Za-z0-9]{3,15}$/;
export const EMAIL_REGEX = /^[A-Za-z0-9_.-]+@(?:[A-Za-z0-9-]+\.)+[A-Za-z0-9]{2,}$/;
