// UNBUILT
// Opens the printer set-up, which the device menu draws. Every page's first paint carries this file.

/** Without an approver, the dialog asks for one itself. */
export function openPrinters(_approver?: string): void {}
