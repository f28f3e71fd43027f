/*
 * Starts at an address that matches neither route, so the fallback below "/shop" redirects to
 * "/shop", whose own route redirects again; "Soups" shows up only if both steps happen.
 */
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { Redirect, Route } from 'wouter'
import { appHistory } from './appHistory'
import { ModuleRoutes } from './ModuleRoutes'

test('an address that leads nowhere ends at the first page, also where that one leads on', async () => {
  appHistory.replace('/shop/1/2/3')
  const page = await render(
    <ModuleRoutes modulePath="/shop">
      <Route path="/shop">
        <Redirect to="/shop/products" replace />
      </Route>
      <Route path="/shop/products">Soups</Route>
    </ModuleRoutes>,
  )
  await expect.element(page.getByText('Soups')).toBeVisible()
})
