import { useEffect } from 'react'
import { store } from '@/helpers/store/store'
import {
  getLegalDocsWorker,
  scheduleLegalDocsCheck,
  stopLegalDocsCheck,
} from '@/workers/legalDocsCheck'
import { getAllLegalDocuments } from '../../actions/getAllLegalDocuments'

/** Leaves the first moments to what the user came for. */
const delay = 10_000

const fetchDocuments = () => {
  const { Core, Shared } = store.getState()
  const geoCode = Core.context.currentGeoCode ?? Shared.geographies.defaultGeoCode
  const { languageCode } = Core.user.preferredLanguage
  store.dispatch(getAllLegalDocuments({ geoCode, languageCode }))
}

const startCheck = () => {
  scheduleLegalDocsCheck(store.getState().Core.legalDocs.fetchedAt)
  getLegalDocsWorker().onmessage = fetchDocuments
}

/** Reads the legal documents again each day, as long as somebody is signed in. */
export const useLegalDocsCheck = (contactId?: string) =>
  useEffect(() => {
    if (!contactId) return stopLegalDocsCheck()
    const timer = setTimeout(startCheck, delay)
    return () => clearTimeout(timer)
  }, [contactId])
