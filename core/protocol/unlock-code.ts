/** How many digits head office reads back to unlock a device or a web till. */
export const unlockCodeLength = 6;
