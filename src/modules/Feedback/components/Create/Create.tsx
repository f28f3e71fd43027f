/*
 * Lets the user put feedback together in two steps. First a sentence with two blanks asks for the
 * type and the category; once both are chosen, a form for the date, subject and comment appears
 * with the submit button. The component keeps no copy of the draft: it reads `draft` and reports
 * each change through `onChange`. `useRequiredFields` stands between the form and `onSend`, and
 * supplies the errors and the alert that are shown.
 */
import { Card } from '@/components/atoms/Card/Card'
import { MessageIllustration } from '@/components/atoms/Illustrations/MessageIllustration'
import { TitleTag } from '@/components/atoms/Title/Title'
import { FillInTheBlanks } from '@/components/molecules/FillInTheBlanks/FillInTheBlanks'
import { BottomBarType } from '@/components/organisms/ActionsBar/types'
import { Form } from '@/components/organisms/Form/Form'
import { getSubmitAction } from '@/components/organisms/Form/getSubmitAction'
import { useRequiredFields } from '@/components/organisms/Form/useRequiredFields'
import { Layout } from '@/components/templates/Layout/Layout'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import { EMOJI_CODE_POINTS } from '@/helpers/constants/emojiCodePoints'
import type { LangProps } from '@/helpers/languages/types'
import { SiteChangeNotice } from '@/modules/Sites/context/SiteChangeNotice'
import { SwitchSiteContainer } from '@/modules/Sites/context/SwitchSiteContainer'
import { pagePaths } from '../../config'
import { type FeedbackTypeName, feedbackTypes } from '../../config/feedbackTypes'
import { withLang } from '../../context/withLang'
import type { FeedbackDraft } from '../../types/FeedbackDraft'
import { DateChoice } from '../DateChoice/DateChoice'
import { getRequestAction } from '../getRequestAction'
import { MessageFields } from '../MessageFields/MessageFields'

interface CreateProps {
  /**
   * Each category is both the value and the label of its option, so it is shown untranslated.
   */
  categories: string[]
  draft: FeedbackDraft
  /** The user has gone to another site since the category was chosen. */
  isSiteNew?: boolean
  /**
   * Gets only the field that has changed, such as `{ category: 'Cleaning' }`, so the owner must
   * merge it into the draft.
   */
  onChange: (changes: FeedbackDraft) => void
  isSending: boolean
  onSend: () => void
  /** Where something can be asked for, if the site has such a place. */
  requestPath?: string
}

/**
 * Because the `Record` covers every type name, a new feedback type does not compile until it has
 * an emoji here.
 */
const emojis: Record<FeedbackTypeName, number> = {
  'Compliment type': EMOJI_CODE_POINTS.party,
  'Feedback type': EMOJI_CODE_POINTS.speech,
  'Complaint type': EMOJI_CODE_POINTS.confused,
}

const View = ({
  categories,
  draft,
  isSiteNew,
  onChange,
  isSending,
  onSend,
  requestPath,
  label,
  languageCode,
}: CreateProps & LangProps<'Feedback', 'Create'>) => {
  const { type, category, feedbackDate, subject, comment } = draft
  const { isValid, getError, goOn, alert } = useRequiredFields({
    checks: {
      // Spaces alone do not count: `'  '` is trimmed to an empty text, which is false. A missing
      // subject is false as well.
      Subject: () => Boolean(subject?.trim()),
      Comment: () => Boolean(comment?.trim()),
    },
    onNext: onSend,
    label,
  })
  // `Object.keys` is typed as `string[]`, hence the cast. The order of the keys in `feedbackTypes`
  // is the order of the options.
  const types = Object.keys(feedbackTypes) as FeedbackTypeName[]
  // One filled blank is not enough: with a type but no category, neither the form nor the submit
  // button is there.
  const isChosen = type !== undefined && category !== undefined
  // The two actions exclude each other. The request action is offered only while no type is
  // chosen, and the submit action needs a type. Where a condition fails, `&&` leaves `false` or
  // `undefined` in the list, and the filter takes these out.
  const actions = [
    !type && requestPath && getRequestAction(requestPath, label),
    isChosen && getSubmitAction(label('submit'), { isValid, isSubmitting: isSending }, goOn),
  ].filter(action => typeof action === 'object')

  // With a type but no category `actions` is empty, and the bottom bar is left out rather than
  // shown without buttons. In the sentence, blank 0 is the type and blank 1 the category;
  // `options`, `selectedOptions` and `handleChange` all rely on this order. The form and the
  // submit button share `goOn`, so submitting with the Enter key passes the same checks.
  return (
    <TitledPage title={label('Feedback')} hasBackLink={false}>
      <Layout
        topContent={
          <>
            {isSiteNew && <SiteChangeNotice inheritStyle="mb-L" />}
            <SwitchSiteContainer
              sentence={label('Ref: Switch site component intro sentence')}
              redirectTo={pagePaths.Create}
            />
          </>
        }
        sideImage={<MessageIllustration />}
        bottomBar={actions.length ? { type: BottomBarType.ACTIONS_BAR, actions } : undefined}
      >
        <Card className="mb-L" overTitle={{ tag: TitleTag.H2, children: label('Ref: All Ears') }}>
          <FillInTheBlanks
            sentence={label('Ref: Fill-in-the-blank sentence')}
            options={[
              types.map(value => ({
                value,
                label: label(value, { replace: { emoji: String.fromCodePoint(emojis[value]) } }),
              })),
              categories.map(value => ({ value, label: value })),
            ]}
            selectedOptions={{ 0: type, 1: category }}
            handleChange={(blank, value) =>
              onChange(blank === 0 ? { type: value as FeedbackTypeName } : { category: value })
            }
          />
        </Card>
        {isChosen && (
          <Card overTitle={{ tag: TitleTag.H2, children: label('Ref: Provide Description') }}>
            <Form onSubmit={goOn}>
              <DateChoice
                caption={label('Date of your experience')}
                value={feedbackDate}
                onChange={value => onChange({ feedbackDate: value })}
                label={label}
                languageCode={languageCode}
              />
              <MessageFields
                draft={draft}
                placeholder={label('Ref: Describe issue')}
                getError={getError}
                onChange={onChange}
                label={label}
              />
            </Form>
          </Card>
        )}
        {alert}
      </Layout>
    </TitledPage>
  )
}

/** Feedback about the user's site: a sentence that says what it is, and what there is to tell. */
export const Create = withLang(['Create'])(View)
