import { byPath } from './byPath'

/** What loads the parts of all modules. With its long lists of files, it comes after the sign-in. */
export const moduleLoaders = byPath(
  import.meta.glob<{ default: unknown }>([
    '../modules/*/components/Widget/index.tsx',
    '../modules/*/containers/[A-Z]*.tsx',
    '../modules/*/context/with*.{ts,tsx}',
    '!../modules/*/containers/*{Container,Tunnel}.tsx',
    '!../modules/*/context/withLang.ts',
    '!../modules/**/*.test.tsx',
  ]),
)
