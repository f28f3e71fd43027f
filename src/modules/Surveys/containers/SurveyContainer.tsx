/*
 * Shows one survey by the id in the address, takes the answers and sends them. The survey comes
 * from the store, where useFetch has it loaded, and ends up as an external page, as an error page
 * or as a form. Each change goes to the store as a draft and comes back from there as a prop, so
 * the form can be left and opened again. On sending, the answers are matched with the questions,
 * noted as unsent, posted, and cleared once they have arrived.
 */
import { useDispatch, useSelector } from 'react-redux'
import { useParams } from 'wouter'
import { useHistoryState } from 'wouter/use-browser-location'
import { useLostAnswer } from '@/components/hooks/useLostAnswer'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { getBrandConfig } from '@/helpers/brand/getBrandConfig'
import { QUESTION_TYPES } from '@/helpers/constants/QUESTION_TYPES'
import { useSiteId } from '@/helpers/core/useSiteId'
import { APP_ERRORS } from '@/helpers/errors/appErrors'
import type { ApiResult } from '@/helpers/fetch/types'
import { useFetch } from '@/helpers/fetch/useFetch'
import { useRunning } from '@/helpers/fetch/useRunning'
import { isExternalLink } from '@/helpers/links/isExternalLink'
import { appHistory } from '@/helpers/navigation/appHistory'
import { decodePart } from '@/helpers/navigation/decodePart'
import { findById } from '@/helpers/records/findById'
import { getOwn } from '@/helpers/records/getOwn'
import type { AppDispatch, AsyncAction, RootState } from '@/helpers/store/types'
import { pagePaths as corePaths } from '@/modules/Core/config/pagePaths'
import { GenericErrorPage } from '@/modules/Core/context/GenericErrorPage'
import { ExternalSurvey } from '../components/Survey/ExternalSurvey'
import { Survey } from '../components/Survey/Survey'
import { pagePaths } from '../config'
import { type MatchedAnswer, matchAnswers } from '../helpers/matchAnswers'
import { getSurvey, getSurveys, postSurvey } from '../slice'
import type { GivenAnswer } from '../types/GivenAnswer'
import type { SurveyResponse } from '../types/SurveyResponse'

/** One brand has all that it knows of a survey in the list, the others in the survey itself. */
const loadSurvey = ({ id, siteId }: { id: string; siteId: string }) =>
  getBrandConfig<() => AsyncAction<ApiResult<unknown>>>({
    default: () => getSurvey({ id }),
    rudozuzer: () => getSurveys({ siteId }),
  })()

const { SINGLE_CHOICE, MULTIPLE_CHOICES } = QUESTION_TYPES

/** The answers as they are sent. That all choices were taken back is an answer, an emptied field is none. */
const getQuestionResponses = (answers: MatchedAnswer[]): SurveyResponse[] =>
  answers
    .filter(
      ({ question, text, chosen }) =>
        text || chosen.length || question.questionType === MULTIPLE_CHOICES,
    )
    .map(({ question: { id, questionText, questionType }, chosen, text }) => ({
      question: { id, name: questionText, type: questionType },
      ...(questionType === SINGLE_CHOICE && { answer: chosen[0] }),
      response: text,
    }))

/** A changed answer keeps its place among the others. */
const putAnswer = (answers: GivenAnswer[], answer: GivenAnswer) => {
  // The place matters because the request follows it: with answers to 4, 2 and 10, a new text for
  // 4 gives 4, 2, 10 again and not 2, 10, 4.
  const isSame = ({ questionId }: GivenAnswer) => questionId === answer.questionId
  return answers.some(isSame)
    ? answers.map(given => (isSame(given) ? answer : given))
    : [...answers, answer]
}

export const SurveyContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const addressId = decodePart(useParams().id ?? '')
  const state = useHistoryState<{ surveyUrl?: string } | null>()
  const siteId = useSiteId()
  const running = useRunning(postSurvey)
  useLostAnswer(running.length > 0)
  const surveys = useSelector(({ Surveys }: RootState) => Surveys)
  const { isAnswered, isAbsent, ...fetching } = useFetch(
    loadSurvey,
    { id: addressId, siteId },
    siteId !== '',
  )
  // The state is optional until its reducer has joined the store. The hooks have to stay above
  // this return, since React needs the same ones at each render.
  if (!surveys) return null

  const known = findById(surveys.data, addressId)
  // Drafts and unsent answers are looked up by the id of the record; the one from the address
  // serves only while no record is found.
  const { id = addressId, name = '', surveyUrl, questions = [] } = known ?? {}
  // The survey's own address goes before the one in the history state. One that isExternalLink
  // refuses is passed over, such as "javascript:alert()".
  const url = [surveyUrl, state?.surveyUrl].find(to => isExternalLink({ to }))
  if (url) return <ExternalSurvey url={url} />
  const isEmpty = questions.length === 0
  // Having no questions is not enough by itself, as a survey known only from the list has none
  // either while its details are loading.
  if (isAbsent || (isAnswered && isEmpty)) {
    return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  }

  // The draft goes first, being what was written last. Even an empty draft hides the unsent
  // answers, because ?? passes over only null and undefined.
  const answers = getOwn(surveys.drafts, id) ?? getOwn(surveys.unsent, id) ?? []
  const submit = async () => {
    // Remembered before the wait, to tell afterwards whether the person has gone to another page.
    const { pathname } = appHistory.location
    const questionResponses = getQuestionResponses(matchAnswers(questions, answers))
    // Noted before the request starts, so the answers outlast a failure.
    dispatch({ type: 'SURVEY_POSTING', id, answers })
    const { ok = false, mayHaveArrived } = await dispatch(
      postSurvey({ survey: { id, name }, questionResponses }),
    )
    // Has to come before the check of the path, as the answers are done with on whatever page the
    // person is now.
    if (ok) dispatch({ type: 'SURVEY_POSTED', id })
    if (appHistory.location.pathname !== pathname) {
      // Whoever is back in the list sees that it is done, and doesn't answer it again.
      return ok ? dispatch(getSurveys({ siteId })) : tellFailure({ mayHaveArrived })
    }
    // Replacing takes the sent form out of the history, whereas the failure page is pushed so that
    // going back leads to the form and its answers.
    if (ok) appHistory.replace(pagePaths.Success)
    else appHistory.push(corePaths.GenericFailurePage, { mayHaveArrived })
  }

  // The key makes React build a new form for another survey, so nothing typed in one shows up in
  // the next. Only a posting of this very survey counts as its own.
  return (
    <Survey
      key={id}
      survey={{ data: isEmpty ? undefined : { name, questions }, ...fetching }}
      answers={answers}
      onAnswer={answer =>
        dispatch({ type: 'SURVEY_CHANGED', id, answers: putAnswer(answers, answer) })
      }
      isPosting={running.some(({ survey }) => survey.id === id)}
      onSubmit={submit}
    />
  )
}
