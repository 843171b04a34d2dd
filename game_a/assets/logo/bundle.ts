/**
 * Exports an empty list, so this bundle adds no entries.
 */
export default [];
