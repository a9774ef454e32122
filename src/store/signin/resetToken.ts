/** The token as the mail wrote it. Escapes of "/", "&" and the like are part of the token and stay. */
export function decodeToken(token: string) {
  try {
    return decodeURI(token);
  } catch {
    return token;
  }
}
