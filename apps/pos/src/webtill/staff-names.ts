// UNBUILT
// Who works at this web till; nobody on any other page. Every page's first paint carries this file.

/** Whoever is signed in on this tab. */
export function signedInStaffName(): string | undefined {
  return undefined;
}

export function registeredStaffNames(): string[] {
  return [];
}
