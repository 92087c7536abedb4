/** The themes' faces behind the one that is downloaded, which would compete with the code for the line. */
const INSTALLED_FACES = '"Plus Jakarta Sans", "Poppins", "Roboto", sans-serif'

/**
 * The first date or amount that a page formats opens the browser's locale data, and its first text the system's fonts:
 * together a third of a second on a slow phone. Until the application's code has come, the processor has time for that.
 */
export function warmUp() {
  new Intl.DateTimeFormat().format()
  new Intl.NumberFormat(undefined, { style: 'currency', currency: 'USD' }).format(1)

  const sample = document.createElement('div')
  sample.style.cssText = `position:fixed;visibility:hidden;font-family:${INSTALLED_FACES}`
  sample.innerHTML = 'Aa <b>Aa</b> <input value="Aa">'
  document.documentElement.append(sample)
  sample.getBoundingClientRect()
  sample.remove()
}
