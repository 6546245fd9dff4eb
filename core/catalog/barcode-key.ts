// One spelling for every way in which the same barcode is scanned or typed.

export function withoutSpaces(text: string): string {
  return text.replace(/\s+/g, "");
}

/** A UPC-A code becomes its EAN-13 form, so that either finds the other. */
export function barcodeKey(text: string): string {
  const code = withoutSpaces(text).toUpperCase();
  return /^\d{12}$/.test(code) ? `0${code}` : code;
}
