export const MIN_PASSWORD_LENGTH = 12;

/** Which of the backend's rules a new password meets. */
export const checkPassword = (password: string) => ({
  hasLength: [...password].length >= MIN_PASSWORD_LENGTH,
  hasNumber: /\d/.test(password),
  hasSpecialChar: /[^\p{L}\d]/u.test(password),
  hasLetter: /\p{L}/u.test(password),
});

export const isStrongPassword = (password: string): boolean =>
  Object.values(checkPassword(password)).every(Boolean);
