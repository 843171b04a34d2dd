/** A street between wooden walls. */
export const STREET = { seconds: 0.5, soft: 2800 };
/** Where the rich eat, sell and sing. */
export const HALL = { seconds: 1.5, soft: 4500 };
