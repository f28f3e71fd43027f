/*
 * Checks how a page of another module gets the sites as a prop, names the current site and leads
 * to the choice with a way back.
 */
import { expect, test } from 'vitest'
import { page } from 'vitest/browser'
import { openModule } from '@/components/gallery/openModule'
import { fakeBackEnd, json } from '@/helpers/fetch/fakeBackEnd'
import { appHistory } from '@/helpers/navigation/appHistory'
import Sites from '../containers/Sites'
import { SwitchSiteContainer } from './SwitchSiteContainer'
import withSites from './withSites'

/**
 * The name stands in the sentence twice, as only the first placeholder is filled; the second one
 * stays as it is.
 */
const Page = withSites(({ sites }) => (
  <>
    {sites.length} sites
    <SwitchSiteContainer sentence="You are at {site name}. {site name}!" redirectTo="/surveys" />
  </>
))

const SurveysPage = () => (
  <Sites>
    <Page />
  </Sites>
)

test('a page of another module names the site, and is found again after the choice of another', async () => {
  // An empty list is the hard case for the count of calls, because useSites takes it as a reason
  // to fetch.
  const calls = fakeBackEnd({ 'GET /v4/sites/available-sites': json({ sites: [] }) })
  await openModule(SurveysPage, '/surveys')
  await expect
    .element(page.getByRole('paragraph'))
    .toHaveTextContent(
      'You are at Haldenvoss Campus. {site name}! Not on Haldenvoss Campus? Switch Site',
    )
  await page.getByRole('link', { name: 'Switch Site' }).click()
  expect(appHistory.location).toMatchObject({
    pathname: '/sites',
    state: { onSwitchSitePath: '/surveys' },
  })
  // That there are no sites is an answer, too.
  expect(calls).toHaveLength(1)
})
