// All that the model takes from its host, be that a web view or Node. Kept short on purpose:
// what is not declared here does not compile in core/.

declare class TextEncoder {
  encode(text: string): Uint8Array<ArrayBuffer>;
}

declare class TextDecoder {
  decode(bytes: Uint8Array | ArrayBuffer): string;
}

interface CryptoKey {
  readonly type: string;
}

interface SubtleCrypto {
  generateKey(
    algorithm: "Ed25519",
    extractable: boolean,
    usages: string[],
  ): Promise<{ publicKey: CryptoKey; privateKey: CryptoKey }>;
  exportKey(format: "raw", key: CryptoKey): Promise<ArrayBuffer>;
  exportKey(format: "jwk", key: CryptoKey): Promise<object>;
  importKey(
    format: "raw" | "jwk",
    key: object,
    algorithm: "Ed25519" | "AES-GCM" | { name: "HMAC"; hash: "SHA-256" },
    extractable: boolean,
    usages: string[],
  ): Promise<CryptoKey>;
  encrypt(
    algorithm: { name: "AES-GCM"; iv: Uint8Array },
    key: CryptoKey,
    plain: Uint8Array,
  ): Promise<ArrayBuffer>;
  sign(algorithm: "Ed25519" | "HMAC", key: CryptoKey, message: Uint8Array): Promise<ArrayBuffer>;
  verify(algorithm: "Ed25519", key: CryptoKey, signature: Uint8Array, message: Uint8Array): Promise<boolean>;
}

declare const crypto: {
  /** Missing on a page served over plain http: reach it through `loadEd25519`. */
  subtle: SubtleCrypto;
  getRandomValues<T extends Uint8Array | Uint32Array>(bytes: T): T;
};

declare function setTimeout(run: () => void, ms: number): number;
declare function clearTimeout(timer: number): void;

interface AbortSignal {
  readonly aborted: boolean;
}

declare class AbortController {
  readonly signal: AbortSignal;
  abort(): void;
}
