import { encode } from 'html-entities'
import { createPage } from './createPage.ts'
import type { Received } from './readCall.ts'
import { findUser, type World } from './world.ts'

declare module './users.ts' {
  interface User {
    /** Where the provider sends the user after the sign-in. */
    callback?: { url: string; isMobile: boolean }
    /** Has signed in at the provider, and not used that yet. */
    isApproved?: boolean
  }
}

const createSignInPage = (username: string, error = '') =>
  createPage(
    'Nelts: sign in',
    `<h1>Nelts</h1>
    <p>Sign in with the account of your organisation.</p>
    <p role="alert">${error}</p>
    <form method="post" action="/idp/sign-in">
      <label>E-mail <input name="username" type="email" required value="${encode(username)}"></label>
      <label>Password <input name="password" type="password" required autofocus></label>
      <button>Sign in</button>
    </form>`,
  )

/** The organisation's own sign-in pages, which end by sending the browser back to the app. */
export const identityProvider = (world: World, { method, url, text }: Received) => {
  const form = new URLSearchParams(text)
  const username = form.get('username') ?? url.searchParams.get('username') ?? ''
  const user = findUser(world, username)

  // A phone waits for this address and then closes the browser view by itself.
  if (url.pathname === '/idp/token-idp' && user?.isApproved && user.callback) {
    if (user.callback.isMobile) return { html: createPage('Nelts', '<h1>You are signed in</h1>') }
    return { location: user.callback.url }
  }
  if (method !== 'POST') return { html: createSignInPage(username) }
  if (!user?.provider || user.password !== form.get('password')) {
    return { html: createSignInPage(username, 'The e-mail address or the password is wrong.') }
  }
  user.isApproved = true
  return { location: `/idp/token-idp?username=${encodeURIComponent(username)}` }
}
