// What the app uses of the cookie-consent script.
{
  const panel = document.createElement('dialog')
  panel.ariaLabel = 'Privacy preference center'
  panel.style.cssText = 'max-width: 20rem; padding: 1.5rem'
  // A button in a form with the method "dialog" closes the dialog by itself, so saving needs no
  // listener and sends nothing.
  panel.innerHTML = `<form method="dialog">
    <p>Only the cookies without which this site doesn't work are in use.</p>
    <button>Save preferences</button>
  </form>`
  document.body.append(panel)

  window.Optanon = {
    ToggleInfoDisplay: () => (panel.open ? panel.close() : panel.showModal()),
  }
}
