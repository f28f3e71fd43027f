/*
 * Puts one world into an HTML page of three lists. The accounts come from the sample users and are
 * the same for every world, so users that a test adds don't show up; mails and faults are read
 * anew on each call. Their texts pass through encode, so that a "<" in a mail is shown instead of
 * starting a tag.
 */
import { encode } from 'html-entities'
import { createPage } from './createPage.ts'
import { otherUsers, sampleUser } from './sampleUsers.ts'
import type { World } from './world.ts'

const accounts = Object.entries({ 'Has everything': sampleUser, ...otherUsers })

/** For developers: who can sign in, which mails were sent, which calls were wrong. */
export const createOverview = ({ name, mails, faults }: World) =>
  createPage(
    'Stand-in back end',
    `<h1>Stand-in back end</h1>
    <p>This is the world of <b>${encode(name)}</b>.</p>
    <h2>Accounts</h2>
    <table>${accounts
      .map(
        ([note, { context, password }]) =>
          `<tr><td>${note}<td><code>${context.email}</code><td><code>${password}</code>`,
      )
      .join('')}</table>
    <h2>Mails</h2>
    <ul>${mails
      .map(({ to, subject, text, link = '' }) => {
        const address = encode(link)
        return `<li>To ${encode(to)}: ${encode(subject)}<br>${encode(text)} <a href="${address}">${address}</a>`
      })
      .join('')}</ul>
    <h2>Wrong calls</h2>
    <ul>${faults.map(({ call, reason }) => `<li><code>${encode(call)}</code> ${encode(reason)}`).join('')}</ul>`,
  )
