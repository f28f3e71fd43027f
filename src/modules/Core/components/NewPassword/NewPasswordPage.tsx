/*
 * Shows a form for a new password and hands the confirmed value to `onSubmit`. `useForm` holds the
 * state, `NewPasswordFields` reaches it through `FormProvider`, and the button and the form's
 * submit event share one handler. A mismatch ends there, with an error on the form and no call to
 * the parent.
 */
import type { ReactNode } from 'react'
import { FormProvider, useForm } from 'react-hook-form'
import { Card } from '@/components/atoms/Card/Card'
import { BottomBarType } from '@/components/organisms/ActionsBar/types'
import { Form } from '@/components/organisms/Form/Form'
import { getSubmitAction } from '@/components/organisms/Form/getSubmitAction'
import { Layout } from '@/components/templates/Layout/Layout'
import { MainWidth } from '@/components/templates/Layout/MainWidth'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import { trimFormValues } from '@/helpers/forms/trimFormValues'
import type { Label } from '@/helpers/languages/types'
import { isConfirmed } from './isConfirmed'
import type { NewPassword } from './NewPassword'
import { NewPasswordFields } from './NewPasswordFields'

interface NewPasswordPageProps {
  title: string
  /** What messages call the password. */
  name?: string
  /** The text of the button. */
  action: string
  /**
   * Gets the password alone; the confirmation stays within the form.
   */
  onSubmit: (password: string) => Promise<unknown>
  label: Label
  /** Stands above the form. */
  children?: ReactNode
}

/** Asks somebody for a new password who can't go on without one. */
export const NewPasswordPage = ({
  title,
  name,
  action,
  onSubmit,
  label,
  children,
}: NewPasswordPageProps) => {
  // Validates at each change, so the `formState` given to the button keeps up with the typing.
  const form = useForm<NewPassword>({
    mode: 'onChange',
    defaultValues: { password: '', confirmPassword: '' },
  })
  // The required rules have passed by the time this callback runs. Comparison and `onSubmit` both
  // use the values from `trimFormValues`, so what is sent is what was compared. Awaiting the
  // promise keeps the form submitting until it settles.
  const submit = form.handleSubmit(async entered => {
    const values = trimFormValues(entered)
    if (isConfirmed(values, form.setError, label)) await onSubmit(values.password)
  })

  return (
    <TitledPage title={title} hasBackLink={false} withNavBar={false}>
      <Layout
        mainWidth={MainWidth.WIDE}
        bottomBar={{
          type: BottomBarType.ACTIONS_BAR,
          actions: [getSubmitAction(action, form.formState, submit)],
        }}
      >
        {children}
        <Card>
          <Form onSubmit={submit}>
            <FormProvider {...form}>
              <NewPasswordFields name={name} label={label} />
            </FormProvider>
          </Form>
        </Card>
      </Layout>
    </TitledPage>
  )
}
