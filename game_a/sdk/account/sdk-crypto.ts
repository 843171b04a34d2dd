import { md5 } from "#engine/page";

const fromHex = (hex: string) => Uint8Array.from(hex.match(/../g) ?? [], (pair) => Number.parseInt(pair, 16));
const toHex = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, "0")).join("");

export class SdkCrypto {
  static readonly md5 = md5;
  static #key: Promise<CryptoKey>;
  static #cipher: AesCbcParams;

  /** Sets key and initialisation vector, both in hexadecimal. */
  static initCrypto(key: string, vector: string): void {
    SdkCrypto.#key = crypto.subtle.importKey("raw", fromHex(key), "AES-CBC", false, ["encrypt", "decrypt"]);
    SdkCrypto.#cipher = { name: "AES-CBC", iv: fromHex(vector) };
  }

  /** Returns the result in hexadecimal. */
  static async aesEncrypt(text: string): Promise<string> {
    const bytes = await crypto.subtle.encrypt(SdkCrypto.#cipher, await SdkCrypto.#key, new TextEncoder().encode(text));
    return toHex(new Uint8Array(bytes));
  }

  static async aesDecrypt(hex: string): Promise<string> {
    return new TextDecoder().decode(await crypto.subtle.decrypt(SdkCrypto.#cipher, await SdkCrypto.#key, fromHex(hex)));
  }
}
