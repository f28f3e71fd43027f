/**
 * Starts the app anew where its host has another release by now: what this one hasn't loaded yet is
 * gone for good. It doesn't come that far once the service worker has all files.
 */
export const followRelease = async () => {
  const script = document.querySelector('script[type=module][src]')?.getAttribute('src')
  const answer = await fetch(window.location.href, { cache: 'no-cache' })
  if (answer.ok && script && !(await answer.text()).includes(script)) window.location.reload()
}
