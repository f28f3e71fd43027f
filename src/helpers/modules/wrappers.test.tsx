/*
 * Draws the wrappers in a browser against a fake `Core` and fake module tables. It covers three
 * things: which module's context reaches a component, a file that arrives in the middle of a first
 * draw, and options read by name. `offer` has to run before a component is drawn, since the
 * wrappers look for the service in the store.
 */
import { type PropsWithChildren, useLayoutEffect } from 'react'
import { Provider } from 'react-redux'
import { expect, test } from 'vitest'
import { render } from 'vitest-browser-react'
import { nobody, provideFakeCore } from '@/helpers/core/provideFakeCore'
import { configureStore, store } from '@/helpers/store/store'
import { moduleTables, provideModules } from './moduleTables'
import { OnDemandView } from './OnDemandView'
import { onDemand } from './onDemand'
import { readSetupOption } from './readSetupOption'
import type { SetupOption } from './SiteService'
import type { ContextWrapper } from './types'
import { withModuleContext } from './withModuleContext'
import { type SetupOptions, withSetupOptions } from './withSetupOptions'

interface Rooms {
  rooms?: string
}

/**
 * Adds the wrapper's name to `ContextProps`, as a module would; without it `withModuleContext`
 * would not accept 'withRooms'.
 */
declare module './types' {
  interface ContextProps {
    /** For the tests of the wrappers. */
    withRooms: Rooms
  }
}

/**
 * Puts a single service into `Core.services.list`, where both `withModuleContext` and
 * `withSetupOptions` look for it.
 */
const offer = (name: string, ...setupOptions: SetupOption[]) => {
  const navigation = { name, isEnabled: true, orderIndex: 0 }
  const services = { list: [{ id: '1', name, navigation, setupOptions }] }
  provideFakeCore({ coreReducer: (state = { ...nobody, services }) => state })
  configureStore()
}

const withRooms: ContextWrapper<Rooms> = Page => props => <Page {...props} rooms="the lobby" />
const Root = ({ children }: PropsWithChildren) => <p>Module: {children}</p>
const root = onDemand(async () => ({ default: Root }))
const wrapper = onDemand(async () => ({ default: withRooms }))

/**
 * The default for `rooms` lets it be drawn without the wrapper, as `Taker` demands.
 */
const Meeting = ({ day, rooms = 'no room' }: Rooms & { day: string }) => `${day} in ${rooms}`

// "Module:" in the text proves that the root is around the component, "the lobby" that the wrapper
// was applied. An empty choice counts as none, so the first and last cases use `Facilities`; in
// the last one the tables are empty, which leaves the bare component with its default.
test.for<[what: string, modules: string[], chosen: string, text: string]>([
  ['of the module that serves', ['Facilities'], '', 'Module: Monday in the lobby'],
  [
    'of the usual module where the chosen one has none',
    ['Facilities'],
    'Faq',
    'Module: Monday in the lobby',
  ],
  ['or does without', [], '', 'Monday in no room'],
])('a page gets the context %s', async ([, modules, value, text]) => {
  provideModules({
    ...moduleTables,
    moduleFileMap: new Map(modules.map(id => [`./${id}/containers/${id}`, root])),
    contextWrapperMap: new Map(modules.map(id => [`./${id}/context/withRooms`, wrapper])),
  })
  offer('Facilities', { name: 'module', value })
  // The `true` is what lets the second case pass over `Faq`, which has no wrapper here.
  const MeetingInRoom = withModuleContext('Facilities', 'withRooms', true)(Meeting)
  const page = await render(<MeetingInRoom day="Monday" />)
  await expect.element(page.getByText(text, { exact: true })).toBeVisible()
})

const lobby = onDemand(async () => ({ default: () => 'The lobby' }))
const Earlier = () => {
  // Layout effects run after both siblings have been drawn but before the effect in which
  // `useOnDemand` decides whether to load. The view was thus drawn without a value that exists by
  // the time its effect runs. If the hook read the file afresh there, it would see nothing to do
  // and `Progress` would stay.
  useLayoutEffect(() => {
    lobby.value = () => 'The lobby'
  }, [])
  return null
}

test('a part shows itself also when its file came while it was being drawn', async () => {
  const page = await render(
    <>
      <Earlier />
      <OnDemandView file={lobby} props={{}} />
    </>,
  )
  await expect.element(page.getByText('The lobby')).toBeVisible()
})

const Switches = withSetupOptions('Faq', ({ setupOptions }: { setupOptions: SetupOptions }) =>
  ['search', 'print', 'share'].filter(name => readSetupOption(name, setupOptions).isActive).join(),
)

test('a module reads the options of its service, whatever their case', async () => {
  // 'Search' is found as 'SEARCH' and is on, 'Print' is off by its value 'false', and 'share' is
  // off because it is missing. The option with only a code gets no key at all.
  offer('Faq', { name: 'Search', value: 'true' }, { name: 'Print', value: 'false' }, { code: 'x' })
  const page = await render(
    <Provider store={store}>
      <Switches />
    </Provider>,
  )
  expect(page.container.textContent).toBe('search')
})
