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
  failure?: { error: unknown; errorId: string; canStartAnew: boolean }
}

/** As the telemetry service counts. */
const severeError = 3

/** Shows a way out in place of a page that broke, and reports it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  static getDerivedStateFromError = (error: unknown): ErrorBoundaryState => ({
    failure: { error, errorId: crypto.randomUUID(), canStartAnew: rescue.canStartAnew() },
  })

  override state: ErrorBoundaryState = {}

  override componentDidCatch(error: Error, info: ErrorInfo) {
    telemetry.trackException(
      { exception: error, severityLevel: severeError },
      { ...info, error_id: this.state.failure?.errorId },
    )
    if (this.state.failure?.canStartAnew) rescue.startAnew(error)
  }

  leave = async () => {
    await AppCache.flush()
    await this.props.logout()
    this.setState({ failure: undefined })
    appHistory.push(pagePaths.Login)
  }

  override render() {
    const { failure } = this.state
    if (!failure) return this.props.children
    if (failure.canStartAnew) return null
    return (
      <ErrorReport message={String(failure.error)} errorId={failure.errorId} leave={this.leave} />
    )
  }
}
