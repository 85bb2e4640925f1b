import { HmacSHA256, SHA256 } from 'crypto-es';

export const sha256Hex = (text: string) => SHA256(text).toString();

export const keyedDigestHex = (key: string, text: string) => HmacSHA256(text, key).toString();
