import { useDispatch, useSelector } from 'react-redux'
import { ErrorFilledIcon } from '@/components/atoms/Icons/ErrorFilledIcon'
import type { AttachedFile } from '@/components/molecules/Attachments/AttachedFile'
import { showToast } from '@/components/molecules/Toast/showToast'
import type { GoToNext } from '@/components/organisms/Tunnel/TunnelStep'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { ApiResult } from '@/helpers/fetch/types'
import { useRunning } from '@/helpers/fetch/useRunning'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { LangProps } from '@/helpers/languages/types'
import { readSetupOption } from '@/helpers/modules/readSetupOption'
import type { SetupOptions } from '@/helpers/modules/withSetupOptions'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { submitRequest } from '../actions/submitRequest'
import { Confirm } from '../components/Confirm/Confirm'
import { defaultSR } from '../config/defaultSR'
import { getServiceRequestConfirmationConfigurations } from '../config/getServiceRequestConfirmationConfigurations'
import { withLang } from '../context/withLang'
import { renderAffectedPersonName } from '../helpers/renderAffectedPersonName'
import type { useNewRequest } from './useNewRequest'

interface ConfirmContainerProps {
  setupOptions: SetupOptions
  /** All pages of the request lie below it. */
  path: string
  request: ReturnType<typeof useNewRequest>
  pathToLocate?: string
  pathToDescribe: string
  goToNext: GoToNext
  /** The back end did not take them together. */
  areFilesTooLarge: boolean
  onFilesTooLarge: (files?: AttachedFile[]) => void
}

const Container = ({
  setupOptions,
  path,
  request: { draft, change },
  pathToLocate,
  pathToDescribe,
  goToNext,
  areFilesTooLarge,
  onFilesTooLarge,
  label,
}: ConfirmContainerProps & LangProps<'ServiceRequest', 'Failed'>) => {
  const dispatch = useDispatch<AppDispatch>()
  const user = useSelector(({ Core }: RootState) => Core.user)
  const types = useSelector(({ ServiceRequest }: RootState) => ServiceRequest?.requestTypes)
  const isSending = useRunning(submitRequest).some(other => other.path === path)

  const { displayCategory } = getServiceRequestConfirmationConfigurations(setupOptions)
  const type = types?.find(({ id }) => id === draft.category)
  const category = displayCategory ? label(runtimeKey(type?.name ?? draft.category)) : undefined
  const canKeepPlace = pathToLocate !== undefined && draft.myLocation !== undefined
  const isPersonAsked = readSetupOption('enableAffectedPerson', setupOptions).isActive

  const lead = ({ ok = false, responseStatus, mayHaveArrived }: ApiResult<unknown>) => {
    const isHere = appHistory.location.pathname.startsWith(`${path}/`)
    if (isHere && responseStatus === 413) return onFilesTooLarge(draft.attachments)
    if (isHere) return goToNext(ok)
    if (ok) return
    const message = label(
      mayHaveArrived ? 'Ref: Request may have arrived' : getFailureText('Ref: Body'),
    )
    showToast('error', message, ErrorFilledIcon)
  }
  const submit = () => {
    onFilesTooLarge()
    dispatch(
      submitRequest({
        path,
        // What another site has asked for before is nothing to this one.
        draft: {
          ...draft,
          category: displayCategory ? draft.category : '',
          raisedFor: isPersonAsked ? draft.raisedFor : defaultSR.raisedFor,
        },
        description: category
          ? `${label('Ref: Request category')}: ${category}\n${draft.description}`
          : draft.description,
        isPlaceKept: canKeepPlace && draft.isPreferredLocationCheckboxChecked,
        onEnd: lead,
      }),
    )
  }

  return (
    <Confirm
      draft={draft}
      category={category}
      affectedPerson={
        isPersonAsked
          ? draft.raisedFor.label ||
            renderAffectedPersonName({ ...user, isCurrentUser: true }, label)
          : undefined
      }
      pathToLocate={pathToLocate}
      pathToDescribe={pathToDescribe}
      onPlaceKept={
        canKeepPlace ? isKept => change({ isPreferredLocationCheckboxChecked: isKept }) : undefined
      }
      onChange={change}
      isSending={isSending}
      areFilesTooLarge={areFilesTooLarge}
      onSubmit={submit}
    />
  )
}

export const ConfirmContainer = withLang(['Failed'])(Container)
