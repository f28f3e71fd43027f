/** For `label`: why a call has failed, where the reason isn't the back end's own. */
export const getFailureText = () =>
  navigator.onLine ? 'Something went wrong' : 'No internet connection'
