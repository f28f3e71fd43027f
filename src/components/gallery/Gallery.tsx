/*
 * Draws the gallery page from three query parameters: brand, show and state. They are read once as
 * the module loads, so every link is a plain page load with a changed query. With a state given,
 * the header goes away and the state stands alone.
 */
import { Suspense } from 'react'
import { ToastContainer } from 'react-toastify'
import { ToastLayer } from '../molecules/Toast/ToastLayer'
import { brandThemes } from './brandThemes'
import { ComponentStates } from './ComponentStates'
import { entries } from './entries'
import styles from './Gallery.module.css'
import { StateBoundary } from './StateBoundary'

const query = new URLSearchParams(window.location.search)
/**
 * Missing or empty means all components, which is how the "All" link works: it sets show to an
 * empty string.
 */
const show = query.get('show')
const state = query.get('state')

// A template brings a main element of its own.
const Main = state ? 'div' : 'main'

/**
 * Keeps the other parameters: on ?show=Title, the link for Pale leads to ?show=Title&brand=Pale.
 */
const linkTo = (changes: Record<string, string>) =>
  `?${new URLSearchParams({ ...Object.fromEntries(query), ...changes })}`

/**
 * Loading starts here and not in the component, so that each render passes on the same promises.
 */
const shown = Object.entries(entries)
  .filter(([name]) => !show || name === show)
  .map(([name, load]) => ({ name, entry: load() }))

export const Gallery = () => (
  <>
    {!state && (
      <header className={styles.header}>
        <nav aria-label="Themes">
          {Object.keys(brandThemes).map(brand => (
            <a key={brand} href={linkTo({ brand })}>
              {brand}
            </a>
          ))}
        </nav>
        <nav aria-label="Components">
          {show && <a href={linkTo({ show: '' })}>All</a>}
          {Object.keys(entries).map(name => (
            <a key={name} href={linkTo({ show: name })}>
              {name}
            </a>
          ))}
        </nav>
      </header>
    )}
    <Main className={state ? undefined : styles.main}>
      {shown.map(({ name, entry }) => (
        <StateBoundary key={name}>
          <Suspense>
            <ComponentStates entry={entry} only={state} />
          </Suspense>
        </StateBoundary>
      ))}
    </Main>
    <ToastLayer>
      <ToastContainer />
    </ToastLayer>
  </>
)
