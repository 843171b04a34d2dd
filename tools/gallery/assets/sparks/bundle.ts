/**
 * Exports an empty list, so this bundle declares nothing in code.
 */
export default [];
