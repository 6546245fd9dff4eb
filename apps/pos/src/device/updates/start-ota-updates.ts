// UNBUILT
// Keeps the mobile app's web bundle up to date.

export function startOtaUpdates(): void {}
