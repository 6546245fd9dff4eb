// The key by which a supplier's invoice is known again, however its number was typed.

export function normaliseInvoiceNumber(invoice: string | undefined): string {
  return (invoice ?? "").toUpperCase().replace(/[^A-Z0-9]/g, "");
}

export function invoiceKey(supplier: string | undefined, invoice: string | undefined): string {
  return `${supplier ?? ""}|${normaliseInvoiceNumber(invoice)}`;
}
