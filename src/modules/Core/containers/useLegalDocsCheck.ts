import { useEffect } from 'react'
import {
  getLegalDocsWorker,
  scheduleLegalDocsCheck,
  stopLegalDocsCheck,
} from '@/helpers/legal/legalDocsWorker'
import { store } from '@/helpers/store/store'
import { getAllLegalDocuments } from '../actions/getAllLegalDocuments'
import { getGeoCode } from '../helpers/getGeoCode'

/** Leaves the first moments to what the user came for. */
const delay = 10_000

const fetchDocuments = () => {
  const state = store.getState()
  const { languageCode } = state.Core.user.preferredLanguage
  store.dispatch(getAllLegalDocuments({ geoCode: getGeoCode(state), languageCode }))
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
