import { DeletionSuccess } from '../components/DeletionSuccess/DeletionSuccess'
import { useLogout } from './useLogout'

const DeletionSuccessContainer = () => <DeletionSuccess onLogout={useLogout()} />

export default DeletionSuccessContainer
