/** The acoustics of a street between wooden walls. */
export const STREET = { seconds: 0.5, soft: 2800 };
/** The acoustics of large rooms in the rich district. */
export const HALL = { seconds: 1.5, soft: 4500 };
