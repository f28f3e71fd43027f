/*
 * Gives the error boundary a logout that goes through the store, so it has to be rendered inside
 * the store's provider.
 */
import type { ReactNode } from 'react'
import { useDispatch } from 'react-redux'
import type { AppDispatch } from '@/helpers/store/types'
import { logout } from '../actions/logout'
import { ErrorBoundary } from '../components/ErrorBoundary/ErrorBoundary'

export const ErrorBoundaryContainer = ({ children }: { children: ReactNode }) => {
  const dispatch = useDispatch<AppDispatch>()
  return <ErrorBoundary logout={() => dispatch(logout())}>{children}</ErrorBoundary>
}
