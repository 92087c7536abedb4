const CONTROLS = 'a[href], button:enabled, input:enabled, select:enabled, textarea:enabled, [tabindex="0"]'
const TITLES = 'h1, h2, h3, h4, h5, h6'
/** What stands in another row or dialog does not take a button's place. */
const BOUNDARY = 'tr, li, [role="row"], [role="dialog"], form, section, main, body'
/** Further out, a control has nothing to do with the one that is gone. */
const NEAR = 4
const REMEMBERED = 12

interface Place {
  control: Element
  /** From the innermost to the body, as they were when the control got the focus. */
  around: Element[]
  /** Which control of its parent it is. */
  index: number
}

/** The latest first. Behind a control of a dialog comes what opened the dialog. */
let trail: Place[] = []
/** What holds the focus while the control that had it is asleep. */
let standIn: Element | null = null

const isThere = (element: Element) => element.isConnected

/** Wakes with the control that had the focus, whatever it waited for. */
const sleep =
  typeof MutationObserver === 'undefined'
    ? null
    : new MutationObserver(() => trail[0]?.control.matches(CONTROLS) && restoreLostFocus())

function remember({ target }: FocusEvent) {
  if (!(target instanceof Element) || !target.matches(CONTROLS)) return
  const around: Element[] = []
  for (let box = target.parentElement; box; box = box.parentElement) around.push(box)
  const index = [...(around[0]?.querySelectorAll(CONTROLS) ?? [])].indexOf(target)
  trail = [{ control: target, around, index }, ...trail.filter(({ control }) => control !== target)].slice(
    0,
    REMEMBERED,
  )
  standIn = null
  sleep?.disconnect()
  sleep?.observe(target, { attributeFilter: ['disabled'] })
}

/** Also to what is no control, such as a title. */
export function focus(element: Element) {
  if (!element.matches('[tabindex], a, button, input, select, textarea')) element.setAttribute('tabindex', '-1')
  ;(element as HTMLElement).focus({ preventScroll: true })
}

/** What has come in the place of a control that is gone. */
function successorOf({ around, index }: Place): Element | undefined {
  const boundary = around.findIndex((box) => box.matches(BOUNDARY))
  const box = around.slice(0, Math.min(boundary + 1, NEAR)).find(isThere)
  const controls = [...(box?.querySelectorAll(CONTROLS) ?? [])]
  return controls[Math.min(index, controls.length - 1)]
}

/** The table that a row was in, else the title of the part of the page. */
function placeOf({ around }: Place): Element | undefined {
  for (const box of around.filter(isThere)) {
    const place = box.matches('[tabindex]') ? box : box.querySelector(TITLES)
    if (place) return place
  }
}

const wasInClosedDialog = ({ around }: Place) => around.some((box) => box.matches('[role="dialog"]') && !isThere(box))

/**
 * A control that is disabled while its request runs, or gone with its row or dialog, drops the focus. This gives it back:
 * to the control, to what took its place, to what opened the dialog, or to the title of the place, unless the user has
 * moved on.
 */
export function restoreLostFocus() {
  const [last] = trail
  const active = document.activeElement
  if (!last || active === last.control) return
  // A dialog takes a dropped focus itself. What was given it on purpose, such as an alert, does not stand around the control.
  if (active !== standIn && !active?.contains(last.around.find(isThere) ?? null)) return
  const place = trail.find((candidate) => isThere(candidate.control) || !wasInClosedDialog(candidate))
  if (!place) return
  if (place.control.matches(CONTROLS) && isThere(place.control)) return focus(place.control)
  const next = (!isThere(place.control) && successorOf(place)) || placeOf(place)
  if (!next) return
  focus(next)
  standIn = next
}

/** The same where no request has ended: a row has gone, or a dialog has closed after the button that had opened it. */
export function replaceGoneFocus() {
  if (trail[0] && !isThere(trail[0].control)) restoreLostFocus()
}

/** Dialogs and menus stand in the body itself. Gives a function that ends the watch. */
export function watchClosingDialogs() {
  const watch = new MutationObserver(() => setTimeout(replaceGoneFocus))
  watch.observe(document.body, { childList: true })
  return () => watch.disconnect()
}

if (typeof document !== 'undefined') document.addEventListener('focusin', remember)
