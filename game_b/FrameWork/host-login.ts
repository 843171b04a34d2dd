/** Ends with false where the host didn't log the player in. A browser asks for no login. */
export async function logIn(): Promise<boolean> {
  return true;
}
