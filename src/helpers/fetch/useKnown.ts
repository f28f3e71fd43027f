import type { AsyncAction } from '@/helpers/store/types'
import type { ApiResult } from './types'
import { useFetch } from './useFetch'

const isNothing = (known: unknown) =>
  known === undefined || known === '' || (Array.isArray(known) && known.length === 0)

/**
 * For what the slice keeps: gives what is known at once, and then what there is today. That there
 * is nothing, only the answer can say.
 */
export const useKnown = <Args extends object, Data, Known>(
  createCall: (args: Args) => AsyncAction<ApiResult<Data>>,
  args: Args,
  known: Known | undefined,
  isWanted?: boolean,
) => {
  const fetching = useFetch(createCall, args, isWanted)
  return { ...fetching, data: isNothing(known) && !fetching.isAnswered ? undefined : known }
}
