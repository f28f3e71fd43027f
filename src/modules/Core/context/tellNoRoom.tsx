import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import { showToast } from '@/components/molecules/Toast/showToast'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'

const NoRoom = withModuleLang()(({ label }: LangProps) => label('Ref: No room'))

/** For what is not begun, because the device could not keep it. */
export const tellNoRoom = () => showToast('error', <NoRoom />, ErrorFilledIcon)
