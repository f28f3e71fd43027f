import { createHash } from 'node:crypto'

/** Changes with the content: the revision of a file that the service worker keeps. */
export const digest = (content: string | Buffer) => createHash('md5').update(content).digest('hex')
