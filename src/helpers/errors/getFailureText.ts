/** For `label`: why a call has failed, where the reason isn't the back end's own. */
export const getFailureText = <Key extends string = 'Something went wrong'>(
  withNetwork = 'Something went wrong' as Key,
) => (navigator.onLine ? withNetwork : 'No internet connection')
