/*
 * Catches errors thrown while its children render, sends them to telemetry and replaces the page
 * with a report. A failure in the state is what switches between the two. Before the report
 * appears, rescue may decide to start the app anew; then nothing is shown meanwhile. The user can
 * also ask for that, or log out, which clears the failure and renders the children again.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react'
import { AppCache } from '@/helpers/cache/AppCache'
import { appHistory } from '@/helpers/navigation/appHistory'
import { rescue } from '@/helpers/rescue/rescue'
import { telemetry } from '@/helpers/telemetry/telemetry'
import { pagePaths } from '../../config/pagePaths'
import { ErrorReport } from './ErrorReport'

interface ErrorBoundaryProps {
  logout: () => Promise<unknown>
  children: ReactNode
}

interface ErrorBoundaryState {
  failure?: { error: unknown; errorId: string; startsAnew: boolean }
}

/** As the telemetry service counts. */
const severeError = 3

/** Shows a way out in place of a page that broke, and reports it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  /**
   * The id is made here, once per failure, so that the screen and telemetry name the same one.
   * Whether to start anew is settled here too, as the next render already depends on it.
   */
  static getDerivedStateFromError = (error: unknown): ErrorBoundaryState => ({
    failure: { error, errorId: crypto.randomUUID(), startsAnew: rescue.canStartAnew() },
  })

  override state: ErrorBoundaryState = {}

  /**
   * Runs after the fallback is rendered, so the state already holds the id. The report goes out
   * before the app starts anew.
   */
  override componentDidCatch(error: Error, info: ErrorInfo) {
    telemetry.trackException(
      { exception: error, severityLevel: severeError },
      { ...info, error_id: this.state.failure?.errorId },
    )
    if (this.state.failure?.startsAnew) rescue.startAnew(error)
  }

  /** What the device has kept may be why the page broke. */
  startAnew = () => {
    const { failure } = this.state
    if (!failure) return
    // Takes the report away first, so that its buttons can't be used again during the start.
    this.setState({ failure: { ...failure, startsAnew: true } })
    rescue.startAnew(failure.error)
  }

  /**
   * The order matters: the cache is flushed and the user logged out before the children come back,
   * or they would render with what the last user left. If either step rejects, the failure and its
   * report stay.
   */
  leave = async () => {
    await AppCache.flush()
    await this.props.logout()
    this.setState({ failure: undefined })
    appHistory.push(pagePaths.Login)
  }

  override render() {
    const { failure } = this.state
    if (!failure) return this.props.children
    // Shows neither the broken page nor a report that would vanish a moment later.
    if (failure.startsAnew) return null
    return (
      <ErrorReport
        message={String(failure.error)}
        errorId={failure.errorId}
        startAnew={this.startAnew}
        leave={this.leave}
      />
    )
  }
}
