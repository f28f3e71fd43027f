import { Component, type ReactNode } from 'react'

/** One broken state must not take the others off the page. */
export class StateBoundary extends Component<{ children: ReactNode }, { error?: string }> {
  override state: { error?: string } = {}

  static getDerivedStateFromError(error: unknown) {
    return { error: String(error) }
  }

  override render() {
    return this.state.error ? <pre role="alert">{this.state.error}</pre> : this.props.children
  }
}
