/** The call whose beginning or end each action tells. */
export const lockActions = {
  FEEDBACK_POSTING: { createFeedback: true },
  FEEDBACK_POSTED: { createFeedback: false },
  GET_FEEDBACK_TYPES_REQUEST: { getFeedbackTypes: true },
  GET_FEEDBACK_TYPES_SUCCESS: { getFeedbackTypes: false },
  GET_FEEDBACK_TYPES_FAILURE: { getFeedbackTypes: false },
  GET_SERVICE_TYPES_REQUEST: { getServiceTypes: true },
  GET_SERVICE_TYPES_SUCCESS: { getServiceTypes: false },
  GET_SERVICE_TYPES_FAILURE: { getServiceTypes: false },
  GET_AREA_TYPES_REQUEST: { getAreaTypes: true },
  GET_AREA_TYPES_SUCCESS: { getAreaTypes: false },
  GET_AREA_TYPES_FAILURE: { getAreaTypes: false },
  GET_SUBJECT_TYPES_REQUEST: { getSubjectTypes: true },
  GET_SUBJECT_TYPES_SUCCESS: { getSubjectTypes: false },
  GET_SUBJECT_TYPES_FAILURE: { getSubjectTypes: false },
}
