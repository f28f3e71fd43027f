import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import styles from './Loader.module.css'

export const Loader = withModuleLang()(({ label }: LangProps) => (
  <span role="status" className={styles.loader}>
    <span className="sr-only">{label('Loading...')}</span>
  </span>
))
