/**
 * An empty list: this bundle adds no pages or skeletons.
 */
export default [];
