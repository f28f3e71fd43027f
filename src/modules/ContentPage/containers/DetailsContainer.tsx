/*
 * Finds the page that the path names, asks for it and shows it, or leads away when there is none.
 * An unknown name redirects home, while a known one whose page turns out to be absent gets the
 * error page.
 */
import { useSelector } from 'react-redux'
import { Redirect, useParams } from 'wouter'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import { useFetch } from '@/helpers/fetch/useFetch'
import { decodePart } from '@/helpers/navigation/decodePart'
import { findById } from '@/helpers/records/findById'
import type { RootState } from '@/helpers/store/types'
import { getContentPageIdByNavItemName } from '@/modules/Core/api/getContentPageIdByNavItemName'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { getContentPage } from '../actions/getContentPage'
import { Details } from '../components/Details/Details'

export const DetailsContainer = () => {
  const navItemName = decodePart(useParams().navItemName ?? '')
  const id = useSelector(() => getContentPageIdByNavItemName(navItemName)) ?? ''
  const page = useSelector(({ ContentPage }: RootState) => findById(ContentPage?.content ?? {}, id))
  // `isAbsent` is taken out here, so that the rest can go to `Details` as the state of the fetch.
  const { isAbsent, ...fetching } = useFetch(getContentPage, { id }, id !== '')
  if (!id) return <Redirect to="/" replace />
  if (isAbsent) return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  return <Details navItemName={navItemName} contentPage={{ data: page, ...fetching }} />
}
