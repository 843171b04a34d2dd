/** Its first letters, and "..." if there are more. */
export const shortened = (text: string, most: number) => (text.length > most ? `${text.slice(0, most)}...` : text);
