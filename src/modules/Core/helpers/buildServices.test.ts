/*
 * Checks how the configured services of a build combine with those that a site offers. The
 * settings are written first and the module is imported afterwards, because buildServices is
 * worked out once, when its module loads.
 */
import { expect, test } from 'vitest'
import { settings } from '@/helpers/settings/settings'
import type { SiteService } from '../types/SiteService'

test('a build shows only its own choice of services, and adds those that a site lacks', async () => {
  const navigation = { name: 'Menu', isEnabled: true, orderIndex: 1 }
  settings.SERVICES = JSON.stringify({
    serviceConfiguration: ['Faq', 'Menu', 'Shop'],
    defaultServices: [
      { id: '1', name: 'Menu', navigation },
      'damaged',
      { id: '2', name: 'Shop' },
      { id: '3', name: 'Hidden', navigation },
    ],
  })
  const { buildServices, completeServices } = await import('./buildServices')

  const offered = ['Shop', 'Stay', 'Faq'].map(name => ({ name }) as SiteService)
  // Stay is not in the configuration and drops out. Shop is offered already, so of the build's own
  // services only Menu is appended.
  expect(completeServices(offered).map(({ name }) => name)).toEqual(['Shop', 'Faq', 'Menu'])
  const shown = buildServices.map(service => [service.name, service.navigation.isEnabled])
  expect(shown).toEqual([
    ['Menu', true],
    ['Shop', false],
  ])
})
