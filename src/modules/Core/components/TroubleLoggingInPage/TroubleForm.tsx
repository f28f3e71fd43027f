/*
 * Lets somebody who cannot log in describe the trouble and sends it to support. The configuration
 * decides which fields appear, which are required and whether the report goes out as feedback or
 * as a support email. What is typed is kept in troubleDraft on the way, and forgotten once a
 * sending has succeeded. A chosen geography is also passed on to the store at once, without
 * waiting for the submit.
 */
import { useEffect, useState } from 'react'
import { useForm } from 'react-hook-form'
import { Card } from '@/components/atoms/Card/Card'
import { useLostAnswer } from '@/components/hooks/useLostAnswer'
import { Notification, NotificationLook } from '@/components/molecules/Notification/Notification'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { BottomBarPosition, BottomBarType } from '@/components/organisms/ActionsBar/types'
import { Form } from '@/components/organisms/Form/Form'
import { FormFieldWrapper } from '@/components/organisms/Form/FormFieldWrapper'
import { getSubmitAction } from '@/components/organisms/Form/getSubmitAction'
import { Layout } from '@/components/templates/Layout/Layout'
import { MainWidth } from '@/components/templates/Layout/MainWidth'
import { getFailureText } from '@/helpers/errors/getFailureText'
import type { ApiResult } from '@/helpers/fetch/types'
import { getFormDefaultValues } from '@/helpers/forms/getFormDefaultValues'
import { trimFormValues } from '@/helpers/forms/trimFormValues'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { Geography } from '@/helpers/store/sharedReducer'
import { pagePaths } from '../../config/pagePaths'
import {
  type TroubleField,
  troubleFields,
  troubleLoggingInConfig,
} from '../../config/troubleLoggingInConfig'
import { troubleDraft } from '../../helpers/troubleDraft'
import { TroubleInput, type TroubleValues } from './TroubleInput'
import { writeReport } from './writeReport'

type Send<Content> = (content: Content) => Promise<ApiResult<unknown>>

export interface TroubleFormProps {
  /** Of the user, as far as the back end has told it. */
  preferredLanguage: string
  /**
   * The first value of the email field, unless a draft holds another.
   */
  username: string
  geographies: Geography[]
  currentGeoCode: string | undefined
  dispatchSetGeography: (geoCode: string) => void
  dispatchCreateFeedback: Send<{ title: string; comment: string }>
  /**
   * Gets the trimmed fields as they are, whereas feedback gets them written into one comment.
   */
  dispatchCreateSupportEmail: Send<TroubleValues>
}

/** Starts with what is known when it is first shown. */
export const TroubleForm = ({
  preferredLanguage,
  username,
  geographies,
  currentGeoCode = '',
  dispatchSetGeography,
  dispatchCreateFeedback,
  dispatchCreateSupportEmail,
  label,
}: TroubleFormProps & LangProps<'Core', 'TroubleLoggingInPage'>) => {
  // Keeps the whole result and not just a flag, since mayHaveArrived picks the message to show.
  const [failure, setFailure] = useState<ApiResult<unknown>>()
  const { formFields, submitAsFeedback } = troubleLoggingInConfig()
  // A field without anything to choose could never be filled in.
  const shownFields = troubleFields.filter(name => name !== 'geography' || geographies.length > 0)
  // Later entries win: a draft overrides the username as email, and the current geography
  // overrides the one in the draft. With 'A' in the draft and 'B' as currentGeoCode, 'B' is passed
  // on. These defaults count for the first render, so a later change of the props does not refill
  // the fields.
  const { control, formState, handleSubmit, watch } = useForm<TroubleValues>({
    mode: 'onChange',
    defaultValues: getFormDefaultValues<TroubleField, string>(formFields, {
      email: username,
      ...troubleDraft.read(),
      geography: currentGeoCode,
    }),
  })

  // Given a callback, watch calls it on changes without rendering anew, and returns a
  // subscription. Its unsubscribe is the cleanup of the effect, so the draft is no longer written
  // once the form is gone.
  useEffect(() => watch(troubleDraft.keep).unsubscribe, [watch])

  useLostAnswer(formState.isSubmitting)

  const submit = handleSubmit(async entered => {
    setFailure(undefined)
    // Read before the wait, to be compared with the path when the answer is there.
    const { pathname } = appHistory.location
    const values = trimFormValues(entered)
    const result = await (submitAsFeedback
      ? dispatchCreateFeedback({
          // For the service desk, whatever language the user speaks.
          title: 'I have trouble logging in',
          comment: writeReport(values, { languageCode: preferredLanguage, label }),
        })
      : dispatchCreateSupportEmail(values))
    // Comes before the check of the path, so that the draft also goes when the user has moved on
    // meanwhile. After a failure it stays for another try.
    if (result.ok) troubleDraft.forget()
    // They may be logging in by now.
    if (appHistory.location.pathname !== pathname) result.ok || tellFailure(result)
    else if (result.ok) appHistory.push(pagePaths.TroubleLoggingInFormSuccessPage)
    else setFailure(result)
  })

  // Choosing the geography that is already current dispatches nothing.
  const chooseGeography = (geoCode: string) => {
    if (geoCode !== currentGeoCode) dispatchSetGeography(geoCode)
  }

  return (
    <Layout
      mainWidth={MainWidth.WIDE}
      bottomBar={{
        type: BottomBarType.ACTIONS_BAR,
        position: BottomBarPosition.STATIC,
        topContent: failure && (
          <Notification look={NotificationLook.ERROR}>
            {label(failure.mayHaveArrived ? 'Ref: May have arrived' : getFailureText())}
          </Notification>
        ),
        actions: [getSubmitAction(label('submit', capitalize), formState, submit)],
      }}
    >
      <Card>
        <Form onSubmit={submit}>
          {shownFields.map(name => {
            // The configuration may leave a field out; then there is no entry and nothing is drawn
            // for it.
            const field = formFields[name]
            return (
              field && (
                <FormFieldWrapper key={name}>
                  <TroubleInput
                    name={name}
                    required={field.required}
                    control={control}
                    geographies={geographies}
                    onGeographyChange={chooseGeography}
                    label={label}
                  />
                </FormFieldWrapper>
              )
            )
          })}
        </Form>
      </Card>
    </Layout>
  )
}
