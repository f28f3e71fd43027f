import { type ComponentType, type PropsWithChildren, useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { moduleTables } from '@/helpers/modules/moduleTables'
import type { RootState, SliceReducer } from '@/helpers/store/types'
import type { KeptFields } from './KeptFields'
import { isSliceRestored, restoreSlice } from './restoreSlice'

/**
 * Makes the root component of a module: shows its pages, or what it is given in their place, once
 * the slice is in the store, with what the device has kept of it.
 */
export const withReducer =
  <Id extends keyof RootState>(
    moduleId: Id,
    reducer: SliceReducer<RootState[Id]>,
    fields: KeptFields<NonNullable<RootState[Id]>>,
  ) =>
  <Props extends object>(Pages: ComponentType<Props>) => {
    const Root = ({ children, ...props }: PropsWithChildren<Props>) => {
      const contactId = useSelector(({ Core }: RootState) => Core.user.contactId)
      const [isReady, setIsReady] = useState(() => isSliceRestored(moduleId, contactId))

      useEffect(() => {
        // Another part of the page may have brought the slice since this one was drawn.
        if (isSliceRestored(moduleId, contactId)) return setIsReady(true)
        restoreSlice(moduleId, reducer, fields, contactId).then(() => setIsReady(true))
      }, [contactId])

      return isReady ? (children ?? <Pages {...(props as Props)} />) : <moduleTables.Progress />
    }
    return Root
  }
