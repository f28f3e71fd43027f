import { type ComponentType, useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { moduleTables } from '@/helpers/modules/moduleTables'
import type { RootState, SliceReducer } from '@/helpers/store/types'
import { isSliceRestored, restoreSlice } from './restoreSlice'

/** Shows a module only once its slice is in the store, with what the device has kept of it. */
export const withReducer =
  <Id extends keyof RootState>(moduleId: Id, reducer: SliceReducer<RootState[Id]>) =>
  <Props extends object>(Module: ComponentType<Props>) => {
    const WithReducer = (props: Props) => {
      const contactId = useSelector(({ Core }: RootState) => Core.user.contactId)
      const [isReady, setIsReady] = useState(() => isSliceRestored(moduleId, contactId))

      useEffect(() => {
        if (isSliceRestored(moduleId, contactId)) return
        restoreSlice(moduleId, reducer, contactId).then(() => setIsReady(true))
      }, [contactId])

      return isReady ? <Module {...props} /> : <moduleTables.Progress />
    }
    return WithReducer
  }
