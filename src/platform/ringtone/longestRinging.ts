/** How long (ms) a call can ring. After that it has been given up, even if the message about its end was lost. */
export const longestRinging = 60_000;
