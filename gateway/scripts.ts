import type { World } from './world.ts'

/** What happens to the next calls of one kind. With a status or a cut the call changes nothing. */
export interface Script {
  /** As its route names it, or "*" for every call. */
  call: string
  status?: number
  body?: unknown
  /** In milliseconds. */
  delay?: number
  /** The connection breaks without an answer. */
  cut?: boolean
  /** The call does what it does always, but its answer gets lost. */
  lost?: boolean
  /** The call is carried out only so many milliseconds after its answer: the `status`, or none. */
  late?: number
  /** The answer that the same address gave the last time. */
  stale?: boolean
  /** For how many calls; one, unless it says otherwise. */
  times?: number | 'always'
}

export const takeScript = ({ scripts }: World, call: string): Script => {
  const script = scripts.find(candidate => candidate.call === call || candidate.call === '*')
  if (!script) return { call }
  if (script.times === 'always') return script
  script.times = (script.times ?? 1) - 1
  if (script.times < 1) scripts.splice(scripts.indexOf(script), 1)
  return script
}
