import { md5 as hash } from '@noble/hashes/legacy.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

/** A short key for a long text: 32 hexadecimal characters. No secret is safe in it. */
export const md5 = (text: string) => bytesToHex(hash(utf8ToBytes(text)))
