import { session } from './session'

/**
 * Gives what some work comes to, but only to the user for whom it was begun. After they have left,
 * whoever waits for it waits for ever: no action, message or way to a page that would come next can
 * reach the next user.
 */
export const forThisUser = <Value>(work: Promise<Value>) => {
  const { id } = session
  return new Promise<Value>((resolve, reject) => {
    work.then(
      value => id === session.id && resolve(value),
      error => id === session.id && reject(error),
    )
  })
}
