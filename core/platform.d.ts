// All that the model takes from its host, be that a web view or Node. Kept short on purpose:
// what is not declared here does not compile in core/.

declare class TextEncoder {
  encode(text: string): Uint8Array<ArrayBuffer>;
}

declare class TextDecoder {
  decode(bytes: Uint8Array | ArrayBuffer): string;
}

declare const crypto: {
  getRandomValues<T extends Uint8Array | Uint32Array>(bytes: T): T;
};
