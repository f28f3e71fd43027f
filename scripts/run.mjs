// node scripts/run.mjs NAME: makes the project ready, then runs scripts/NAME.ts.
import { prepare } from './prepare.mjs'

prepare()
const { register } = await import('tsx/esm/api')
register()
await import(`./${process.argv[2]}.ts`)
