/*
 * Connects the review form to the address, the store and the back end. The path tells what is
 * reviewed and also identifies the stored review: opening a path either resumes its review or
 * begins a new one. The survey is fetched for the site and the kind of subject, edits are
 * dispatched to the reducer, and submitting gathers the stored answers into one request. What
 * happens afterwards depends on the result and on whether the author is still on the same path.
 */
import { useEffect, useEffectEvent } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useParams } from 'wouter'
import { useLostAnswer } from '@/components/hooks/useLostAnswer'
import { tellFailure } from '@/components/molecules/Toast/tellFailure'
import { useSiteId } from '@/helpers/core/useSiteId'
import { useFetch } from '@/helpers/fetch/useFetch'
import { useRunning } from '@/helpers/fetch/useRunning'
import { moduleManager } from '@/helpers/modules/moduleManager'
import { PATH_REVIEW_TYPES } from '@/helpers/modules/paths/PATH_REVIEW_TYPES'
import { SERVICE } from '@/helpers/modules/service'
import { appHistory } from '@/helpers/navigation/appHistory'
import { decodePart } from '@/helpers/navigation/decodePart'
import { findSiteOf } from '@/helpers/siteItems/findSiteOf'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { pagePaths as corePaths } from '@/modules/Core/config/pagePaths'
import { ReviewForm } from '../components/ReviewForm/ReviewForm'
import { pagePaths } from '../config'
import { getAnswer } from '../helpers/getAnswer'
import { getSurveyReviewQuestions, submitSurvey } from '../slice'
import type { Answer } from '../types/ReviewState'
import type { ReviewQuestion, ReviewSurvey } from '../types/ReviewSurvey'
import { SURVEY_TYPES } from '../types/SURVEY_TYPES'

/** A dish has numbers, a place has none. */
const toNumber = (part?: string) => (part && Number.isFinite(Number(part)) ? Number(part) : null)

/** The answers as they are sent, in the order of their questions' ids. */
const getQuestionResponses = (questions: ReviewQuestion[], answers: Record<number, Answer>) =>
  questions
    .flatMap(question => {
      const { surveyQuestionId, questionType } = question
      // Falls back on the initial answer, so an untouched slider is sent as '5'.
      const answer = getAnswer(question, answers)
      // An empty array makes flatMap drop the question, which happens where there is no field to
      // answer in. Numbers are sent as strings.
      return answer === undefined ? [] : { surveyQuestionId, questionType, answer: `${answer}` }
    })
    .sort((one, other) => one.surveyQuestionId - other.surveyQuestionId)

export const ReviewFormContainer = () => {
  const dispatch = useDispatch<AppDispatch>()
  const { reviewType, facilityId: part = '', menuId, foodItemId } = useParams()
  // The part may be percent-encoded: '%7B1%7D' becomes '{1}', which is the form used for the
  // lookup and the request.
  const facilityId = decodePart(part)
  const path = appHistory.location.pathname
  const userSiteId = useSiteId()
  const profileEmail = useSelector(({ Core }: RootState) => Core.user.email ?? '')
  const facility = useSelector(({ Facilities }: RootState) => Facilities?.data[facilityId])
  const facilitySiteId = useSelector(({ Facilities }: RootState) =>
    findSiteOf(facilityId, userSiteId, Facilities?.list),
  )
  const review = useSelector(({ Review }: RootState) => Review)
  // Once a review of this path is open, its stored site wins, so a user who changes site meanwhile
  // still sends to the first one. An empty stored site falls back on the facility's.
  const siteId = (review?.path === path && review.siteId) || facilitySiteId
  const running = useRunning(submitSurvey)
  useLostAnswer(running.length > 0)

  const isDish = reviewType === PATH_REVIEW_TYPES.MENU_ITEM
  // Whatever is not a dish counts as a place, including unknown review types.
  const surveyType = isDish ? SURVEY_TYPES.FOOD_ITEM : SURVEY_TYPES.OUTLET
  // Not kept in the store: the last questions may have been about something else.
  const survey = useFetch(getSurveyReviewQuestions, { siteId, surveyType }, siteId !== '')

  // An effect event reads the latest siteId without making it a dependency; otherwise each change
  // of site would open the review again.
  const open = useEffectEvent((path: string) => dispatch({ type: 'REVIEW_OPENED', path, siteId }))
  useEffect(() => {
    open(path)
  }, [path])
  useEffect(() => {
    moduleManager.getApi(SERVICE.FACILITY, 'loadFacilities')()
  }, [])
  // The hooks above have to run on each render, so this return must stay below them.
  if (!review) return null

  const subject = { facilityId, menuId: toNumber(menuId), foodItemId: toNumber(foodItemId) }
  // The survey's own type is preferred; the one derived from the path fills in where it is absent.
  const submit = async ({ surveyId, surveyType: type = surveyType, questions }: ReviewSurvey) => {
    // Clears the notice about missing information left by an earlier attempt.
    dispatch({ type: 'SUBMITTING_REVIEW_QUESTIONS_STARTED' })
    const { ok, responseStatus, mayHaveArrived } = await dispatch(
      submitSurvey({
        surveyId,
        surveyType: type,
        siteId,
        ...subject,
        questionResponses: getQuestionResponses(questions, review.answers),
        contacts: { email: review.email },
      }),
    )
    // Dispatched even if the author has moved on. The path lets the reducer ignore a result that
    // belongs to another review.
    dispatch({
      type: 'SUBMITTING_REVIEW_QUESTIONS_FINISHED',
      path,
      isError: !ok,
      isIncomplete: responseStatus === 400,
    })
    // Someone who has gone elsewhere is not navigated away; a failure is still reported to them, a
    // success is not.
    if (appHistory.location.pathname !== path) return ok || tellFailure({ mayHaveArrived })
    // Replacing the entry keeps the sent form out of the way back. The query goes along because
    // the thank-you page reads its return button from it. On failure the error page is pushed
    // instead, so that going back leads to the form.
    if (ok) appHistory.replace(pagePaths.SubmitSuccess + appHistory.location.search)
    else appHistory.push(corePaths.GenericErrorPage, { mayHaveArrived })
  }

  return (
    <ReviewForm
      subject={isDish ? undefined : facility?.title}
      survey={{ ...survey, data: survey.answer }}
      review={review}
      isSubmitting={running.some(
        other => other.facilityId === facilityId && other.foodItemId === subject.foodItemId,
      )}
      onAnswer={(questionId, answer) => dispatch({ type: 'UPDATE_FORM', questionId, answer })}
      onEmailChange={email => dispatch({ type: 'UPDATE_EMAIL', email })}
      onToggleAnonymous={isAnonymous => {
        // Both values change together: turning anonymity on empties the address, so none is sent,
        // and turning it off fills in the one from the profile.
        dispatch({ type: 'TOGGLE_ANONYMOUS', isAnonymous })
        dispatch({ type: 'UPDATE_EMAIL', email: isAnonymous ? '' : profileEmail })
      }}
      onSubmit={submit}
    />
  )
}
