import { Component, type ComponentType, type ReactNode } from 'react'
import type { OnDemand } from '@/helpers/modules/onDemand'
import { useOnDemand } from '@/helpers/modules/useOnDemand'
import { telemetry } from '@/helpers/telemetry/telemetry'
import styles from './HomePage.module.css'

/** One broken widget must not take the others off the page. */
class WidgetBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true })

  override state = { hasFailed: false }

  override componentDidCatch(exception: Error) {
    telemetry.trackException({ exception })
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children
  }
}

/** What a module shows on the home page. One that can't be loaded is simply not there. */
export const Widget = ({ file }: { file: OnDemand<ComponentType> }) => {
  const { value: View, hasFailed } = useOnDemand(file)
  return (
    <div className={styles.widget}>
      <WidgetBoundary>{View ? <View /> : !hasFailed && <div className="loading" />}</WidgetBoundary>
    </div>
  )
}
