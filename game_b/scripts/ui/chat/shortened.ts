/** Shortens a text to `most` characters, followed by "...". */
export const shortened = (text: string, most: number) => (text.length > most ? `${text.slice(0, most)}...` : text);
