import { useDispatch, useSelector } from 'react-redux'
import { useParams } from 'wouter'
import { useHistoryState } from 'wouter/use-browser-location'
import { useLostAnswer } from '@/components/hooks/useLostAnswer'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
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
import { getSurveyDetails } from '../config/getSurveyDetails'
import { getQuestionResponses } from '../helpers/getQuestionResponses'
import { matchAnswers } from '../helpers/matchAnswers'
import { putAnswer } from '../helpers/putAnswer'
import { getSurvey, getSurveys, postSurvey } from '../slice'

const loadSurvey = ({ id, siteId }: { id: string; siteId: string }) =>
  getSurveyDetails<AsyncAction<ApiResult<unknown>>>(
    () => getSurvey({ id }),
    () => getSurveys({ siteId }),
  )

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
  if (!surveys) return null

  const known = findById(surveys.data, addressId)
  const { id = addressId, name = '', surveyUrl, questions = [] } = known ?? {}
  const url = [surveyUrl, state?.surveyUrl].find(to => isExternalLink({ to }))
  if (url) return <ExternalSurvey url={url} />
  const isEmpty = questions.length === 0
  if (isAbsent || (isAnswered && isEmpty)) {
    return <GenericErrorPage errors={[APP_ERRORS.NOT_FOUND]} />
  }

  const answers = getOwn(surveys.drafts, id) ?? getOwn(surveys.unsent, id) ?? []
  const submit = async () => {
    const { pathname } = appHistory.location
    const questionResponses = getQuestionResponses(matchAnswers(questions, answers))
    dispatch({ type: 'SURVEY_POSTING', id, answers })
    const { ok = false, mayHaveArrived } = await dispatch(
      postSurvey({ survey: { id, name }, questionResponses }),
    )
    dispatch({ type: 'SURVEY_POSTED', id, isSent: ok })
    if (appHistory.location.pathname !== pathname) {
      // Whoever is back in the list sees that it is done, and doesn't answer it again.
      return ok ? dispatch(getSurveys({ siteId })) : tellFailure({ mayHaveArrived })
    }
    if (ok) appHistory.replace(pagePaths.Success)
    else appHistory.push(corePaths.GenericFailurePage, { mayHaveArrived })
  }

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
