const largest = 7168;

/** How long a file's bar runs before it starts over: 4 seconds for the smallest, 31.5 for the largest. */
export const uploadPeriod = (kilobytes = largest) => 4000 + (27_500 * (kilobytes || largest)) / largest;
