import { expect, test, vi } from 'vitest'
import type { SiteService } from '../types/SiteService'
import { buildServices, completeServices } from './buildServices'

vi.mock('../config/services', () => ({
  serviceConfiguration: ['Faq', 'Menu', 'Shop'],
  defaultServices: [{ name: 'Menu' }, { name: 'Shop' }, { name: 'Hidden' }],
}))

test('a build shows only its own choice of services, and adds those that a site lacks', () => {
  const offered = ['Shop', 'Stay', 'Faq'].map(name => ({ name }) as SiteService)
  expect(completeServices(offered).map(({ name }) => name)).toEqual(['Shop', 'Faq', 'Menu'])
  expect(buildServices.map(({ name }) => name)).toEqual(['Menu', 'Shop'])
})
