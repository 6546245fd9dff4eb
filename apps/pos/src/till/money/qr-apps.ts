// The apps that a QR code can be paid with. Their names are the same in every language.
import type { QrApp } from "#core";

export const qrAppLabels: Record<QrApp, string> = { snapscan: "SnapScan", zapper: "Zapper", other: "QR" };
