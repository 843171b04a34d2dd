/**
 * The way to every manager. It knows them by their types alone and is filled at the start, so that they can use each
 * other without importing each other.
 */
export class Core {}
