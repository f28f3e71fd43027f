import type { ComponentType } from 'react'
import { moduleTables } from '@/helpers/modules/moduleTables'
import type { RootState } from '@/helpers/store/types'
import { useOwnState } from './useOwnState'

/** For a page about what the user has done in a module, such as their cart: shows it once that is known. */
export const withOwnState =
  (id: keyof RootState) =>
  <Props extends object>(Page: ComponentType<Props>) =>
  (props: Props) =>
    useOwnState(id) ? <Page {...props} /> : <moduleTables.Progress />
