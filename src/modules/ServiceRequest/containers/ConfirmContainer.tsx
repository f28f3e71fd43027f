/*
 * Connects the confirmation of a new request with the store and sends it. On submit the draft is
 * cut down to what this site asks for and goes to submitRequest, which hands its result to lead.
 * As the user may be anywhere by then, lead goes by the current path to choose between the next
 * step of the tunnel, a notice on this page and a toast. The category has to be read before its
 * name can be shown and sent.
 */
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
import { tellUnsaved } from '@/modules/Core/context/tellUnsaved'
import { submitRequest } from '../actions/submitRequest'
import { Confirm } from '../components/Confirm/Confirm'
import { defaultSR } from '../config/defaultSR'
import { getServiceRequestConfirmationConfigurations } from '../config/getServiceRequestConfirmationConfigurations'
import { withLang } from '../context/withLang'
import { renderAffectedPersonName } from '../helpers/renderAffectedPersonName'
import { useCategories } from './useCategories'
import type { useNewRequest } from './useNewRequest'

interface ConfirmContainerProps {
  setupOptions: SetupOptions
  /** All pages of the request lie below it. */
  path: string
  request: ReturnType<typeof useNewRequest>
  /**
   * Absent where the request has no page for the place; keeping the place is not offered then,
   * either.
   */
  pathToLocate?: string
  pathToDescribe: string
  pathToPeople?: string
  goToNext: GoToNext
  /** The back end did not take them together. */
  areFilesTooLarge: boolean
  /**
   * Called with the files that were refused, or without any to take an earlier refusal back.
   */
  onFilesTooLarge: (files?: AttachedFile[]) => void
}

const Container = ({
  setupOptions,
  path,
  request: { draft, change },
  pathToLocate,
  pathToDescribe,
  pathToPeople,
  goToNext,
  areFilesTooLarge,
  onFilesTooLarge,
  label,
}: ConfirmContainerProps & LangProps<'ServiceRequest', 'Failed'>) => {
  const dispatch = useDispatch<AppDispatch>()
  const user = useSelector(({ Core }: RootState) => Core.user)
  const categories = useCategories(draft.site)
  // Compared by path, so that a request sent from another path does not make this page busy. It
  // also holds when the page is opened again during sending.
  const isSending = useRunning(submitRequest).some(other => other.path === path)

  const { displayCategory } = getServiceRequestConfirmationConfigurations(setupOptions)
  // True both while the categories are being read and after that has failed; hasFailed tells the
  // two apart further down.
  const isCategoryUnread = displayCategory && !categories.data
  const type = categories.data?.find(({ id }) => id === draft.category)
  // If no type has the draft's id, the id itself serves as the key of the text: 'Cleaning' without
  // a matching type gives the text for 'Cleaning'. As long as the types are unread it is
  // undefined, so that a bare id is not taken for a name.
  const category =
    displayCategory && !isCategoryUnread
      ? label(runtimeKey(type?.name ?? draft.category))
      : undefined
  // Needs both a page for the place and a location in the draft. It governs whether the choice is
  // offered as well as whether it is sent, so a box ticked earlier has no effect without a
  // location.
  const canKeepPlace = pathToLocate !== undefined && draft.myLocation !== undefined
  const isPersonAsked = readSetupOption('enableAffectedPerson', setupOptions).isActive

  // Can run long after the click, when this page is no longer shown. The draft and label it uses
  // are those of the render in which the request was submitted.
  const lead = ({ ok = false, responseStatus, mayHaveArrived }: ApiResult<unknown>) => {
    // Read when the result is there, not when sending starts.
    const { pathname } = appHistory.location
    const areTooLarge = responseStatus === 413
    // Files that are too large do not lead to the failure step; they are handed back so that the
    // user can change them and try again. Another result moves the tunnel on if one of its pages
    // is still open. The slash keeps a path that merely begins alike from matching: '/a/newer' is
    // not below '/a/new'.
    if (areTooLarge) onFilesTooLarge(draft.attachments)
    else if (pathname.startsWith(`${path}/`)) return goToNext(ok)
    // This page says it itself.
    if (ok || (areTooLarge && pathname === `${path}/confirm`)) return
    // Two cases get here: a failure after the user has left the pages of the request, and files
    // that are too large while the confirmation is not open. In the second the text about the
    // files wins over this one.
    const failure = mayHaveArrived ? 'Ref: Request may have arrived' : getFailureText('Ref: Body')
    const message = label(areTooLarge ? 'Ref: Files too large' : failure)
    showToast('error', message, ErrorFilledIcon)
  }
  // The category's name also goes into the description, on a line before the user's own words:
  // with 'Cleaning' and 'Wet floor' the first line is the label, a colon and 'Cleaning', the
  // second 'Wet floor'. Without a name the description is sent as written.
  const submit = () => {
    // Takes back the refusal of an earlier try, which says nothing about the files sent now.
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
        // The phone number has a callback of its own, so that failing to save it is reported
        // separately from the result of the request.
        onNumberUnsaved: result => tellUnsaved(result, label('phone_number', { end: 'colon' })),
      }),
    )
  }

  // If nobody has been picked, the label of raisedFor is empty and the user's own name is shown.
  // The page counts as busy while the categories are being read, since the description would lack
  // the name until then. A failure ends this wait and offers onReadAgain in its place.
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
      pathToPeople={pathToPeople}
      onPlaceKept={
        canKeepPlace ? isKept => change({ isPreferredLocationCheckboxChecked: isKept }) : undefined
      }
      onChange={change}
      isSending={isSending || (isCategoryUnread && !categories.hasFailed)}
      areFilesTooLarge={areFilesTooLarge}
      // The service desk goes by the name of the category.
      onReadAgain={isCategoryUnread && categories.hasFailed ? categories.onRetry : undefined}
      onSubmit={submit}
    />
  )
}

export const ConfirmContainer = withLang(['Failed'])(Container)
