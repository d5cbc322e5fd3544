/** After a minute a call has been given up, even if the message that says so was lost on a bad network. */
export const longestRinging = 60_000;
