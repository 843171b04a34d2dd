/** The drawn figures alone. What each can do is told by the skeletons of the other bundles, which share them. */
export default [];
