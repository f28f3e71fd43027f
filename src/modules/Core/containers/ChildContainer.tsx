import { Child } from '../components/Child/Child'
import { useServices } from './useServices'

export const ChildContainer = () => <Child services={useServices()} />
