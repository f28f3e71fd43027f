import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { showToast } from './showToast'

const Failure = withModuleLang()(({ label }: LangProps) => label('Something went wrong'))

/** For what has failed without a place of its own on the page. */
export const tellFailure = () => showToast('error', <Failure />, ErrorFilledIcon)
