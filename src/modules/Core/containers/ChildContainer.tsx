import { useState } from 'react'
import { Child } from '../components/Child/Child'
import { useServices } from './useServices'

export const ChildContainer = () => {
  const { data, ...fetching } = useServices()
  // While those of another site come, the page stays open: somebody may be at work there.
  const [known, setKnown] = useState(data)
  if (data && data !== known) setKnown(data)
  return <Child services={{ data: data ?? known, ...fetching }} />
}
