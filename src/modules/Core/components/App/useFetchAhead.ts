import { useEffect } from 'react'
import { onDemandSearchableSelect } from '@/components/atoms/Select/onDemandSearchableSelect'
import { onDemandNavBar } from '@/components/organisms/NavigationBar/onDemandNavBar'
import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import { loadTexts } from '@/helpers/languages/texts'
import { getRootComponent } from '@/helpers/modules/getRootComponent'
import { getServingModule } from '@/helpers/modules/getServingModule'
import { moduleTables } from '@/helpers/modules/moduleTables'
import { coreServices } from '@/helpers/modules/serviceLists'
import { firstPaint } from '@/helpers/telemetry/firstPaint'
import { idleMoment } from '@/helpers/timers/idleMoment'
import type { SiteService } from '../../types/SiteService'
import { homePage, pages } from './pages'

const fetchAhead = async (services: SiteService[]) => {
  await firstPaint()
  await idleMoment()
  await Promise.all([moduleTables.loadConfigs(), loadTexts(getLanguageCode())])
  const offered = [...services, ...coreServices.map(name => ({ name }))]
  const modules = offered.map(service => getServingModule(service, 'code') ?? '')
  const files = [
    onDemandNavBar,
    homePage,
    ...modules.map(getRootComponent),
    // In the place of a field that is in use already, it would close what the user has just opened.
    onDemandSearchableSelect,
    ...pages.map(({ page }) => page),
  ]
  for (const file of new Set(files)) {
    await idleMoment()
    // Whoever opens the page asks again.
    await file?.load().catch(() => {})
  }
}

/** Loads what the user may open next, one file after another, while nothing else is going on. */
export const useFetchAhead = (services: SiteService[]) =>
  useEffect(() => {
    fetchAhead(services)
  }, [services])
