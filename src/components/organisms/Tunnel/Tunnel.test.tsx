/*
 * Runs a five-step flow against the real browser history and checks which step is on screen and
 * which path the history holds. Each test opens a path under `/create`, then clicks the buttons
 * that the steps render, follows a stepper link or moves the history itself. The steps share the
 * variable `hasPlace`, which decides whether `locate` applies, so a test that needs it sets it
 * before the flow opens or renders anew.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { render } from 'vitest-browser-react'
import { Route } from 'wouter'
import { appHistory } from '@/helpers/navigation/appHistory'
import { Tunnel, type TunnelProps } from './Tunnel'
import type { TunnelStep } from './TunnelStep'
import { TunnelStepper } from './TunnelStepper'

/**
 * `rest` is spread last, so it can replace any of the defaults as well as add the functions that
 * link the steps.
 */
const createStep = (id: string, rest: Partial<TunnelStep>): TunnelStep => ({
  id,
  path: `/create/${id}`,
  title: id,
  render: goToNext => (
    <>
      <h1>{id}</h1>
      <TunnelStepper />
      <button type="button" onClick={() => goToNext(true)}>
        Done
      </button>
      <button type="button" onClick={() => goToNext(false)}>
        Broken
      </button>
    </>
  ),
  ...rest,
})

/**
 * Read by `locate` at the moment it is asked, so a change takes effect without building the steps
 * again.
 */
let hasPlace = false
/**
 * `success` ends the flow by answering false, `failed` by having no `getNextStepId` at all.
 * `confirm`, asked without an outcome, answers `failed` and so still counts as a step that leads
 * on.
 */
const steps = [
  createStep('locate', { getApplicability: () => !hasPlace, getNextStepId: () => 'describe' }),
  createStep('describe', { getNextStepId: () => 'confirm' }),
  createStep('confirm', { getNextStepId: isSent => (isSent ? 'success' : 'failed') }),
  createStep('success', { getNextStepId: () => false }),
  createStep('failed', {}),
]

/**
 * The pattern matches `/create` itself and what lies below it, so going to `/home` also unmounts
 * the flow.
 */
const Flow = (props: Partial<TunnelProps>) => (
  <Route path="/create/*?">
    <Tunnel steps={steps} startStepId="locate" exitToPath="/home" {...props} />
  </Route>
)

/**
 * The path has to be in place before the first render, as `Tunnel` chooses its step from it then.
 */
const open = async (path: string, props: Partial<TunnelProps> = {}) => {
  appHistory.push(path)
  return render(<Flow {...props} />)
}

beforeEach(() => {
  hasPlace = false
})

test('starts at its first step, in the same history entry, and follows the history', async () => {
  const page = await open('/create')
  const entries = window.history.length
  await expect.element(page.getByRole('heading')).toHaveTextContent('locate')
  expect(appHistory.location.pathname).toBe('/create/locate')
  expect(window.history.length).toBe(entries)

  await page.getByText('Done').click()
  await expect.element(page.getByRole('heading')).toHaveTextContent('describe')
  appHistory.goBack()
  await expect.element(page.getByRole('heading')).toHaveTextContent('locate')
})

test('passes over what does not apply, but never takes the current step away', async () => {
  hasPlace = true
  const page = await open('/create')
  await expect.element(page.getByRole('heading')).toHaveTextContent('describe')
  expect(appHistory.location.pathname).toBe('/create/describe')

  hasPlace = false
  appHistory.push('/create/locate')
  await expect.element(page.getByRole('heading')).toHaveTextContent('locate')
  // `locate` no longer applies, and the copied array brings new props. The path is the same,
  // though, so the choice that `Tunnel` holds in its state stands.
  hasPlace = true
  await page.rerender(<Flow steps={[...steps]} />)
  await expect.element(page.getByRole('heading')).toHaveTextContent('locate')
})

test('a flow without a step that applies ends at once, and is not met again on the way back', async () => {
  hasPlace = true
  appHistory.push('/before')
  // Only `locate` is left. It does not apply, and its next id `describe` is not in the list, so no
  // step is chosen. The redirect to `/home` replaces the entry of `/create`, which is why going
  // back leads to `/before`.
  await open('/create', { steps: steps.slice(0, 1) })
  await vi.waitFor(() => expect(appHistory.location.pathname).toBe('/home'))
  appHistory.goBack()
  await vi.waitFor(() => expect(appHistory.location.pathname).toBe('/before'))
})

test.each([
  ['Done', 'success'],
  ['Broken', 'failed'],
])('"%s" leads from the last step to "%s", and from there out of the flow', async (button, id) => {
  const page = await open('/create/confirm')
  await page.getByText(button).click()
  await expect.element(page.getByRole('heading')).toHaveTextContent(id)
  await page.getByText(button).click()
  await vi.waitFor(() => expect(appHistory.location.pathname).toBe('/home'))
})

test('lists the steps that lead on, with links back to the completed ones', async () => {
  const page = await open('/create/describe')
  const items = page.getByRole('listitem')
  await expect.element(items.nth(2)).toHaveTextContent('3confirm')
  // `locate`, `describe` and `confirm` are listed. `elements()` does not wait, so this relies on
  // the awaited check before it.
  expect(items.elements()).toHaveLength(3)
  await expect.element(items.nth(1)).toHaveAttribute('aria-current', 'step')
  expect(page.getByRole('link').elements()).toHaveLength(1)

  await page.getByRole('link', { name: 'locate' }).click()
  await expect.element(page.getByRole('heading')).toHaveTextContent('locate')
})

test('shows no steps when they are hidden', async () => {
  const page = await open('/create/describe', { hideStepper: true })
  // Wait for the page first: a count of zero would also hold before anything is rendered.
  await expect.element(page.getByRole('heading')).toBeVisible()
  expect(page.getByRole('listitem').elements()).toHaveLength(0)
})
