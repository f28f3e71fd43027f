/*
 * Shows the page that follows a deletion, with the props from `useLogout`.
 */
import { DeletionSuccess } from '../components/DeletionSuccess/DeletionSuccess'
import { useLogout } from './useLogout'

const DeletionSuccessContainer = () => <DeletionSuccess {...useLogout()} />

export default DeletionSuccessContainer
