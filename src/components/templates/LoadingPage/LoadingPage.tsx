/*
 * Shows the loader in a frame while something is awaited.
 */
import clsx from 'clsx'
import { memo } from 'react'
import { Loader } from '@/components/atoms/Loader/Loader'
import { Framed } from '../DefaultPage/Framed'
import styles from './LoadingPage.module.css'

/**
 * Without props, `memo` spares it the renders of its parent.
 */
export const LoadingPage = memo(() => (
  <Framed>
    <div className={clsx('loading', styles.loadingPage)}>
      <Loader />
    </div>
  </Framed>
))
