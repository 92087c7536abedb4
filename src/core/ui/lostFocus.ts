const CONTROLS = 'a[href], button:enabled, input:enabled, select:enabled, textarea:enabled, [tabindex="0"]'
/** What stands in another row or dialog does not take a button's place. */
const BOUNDARY = 'tr, li, [role="row"], [role="dialog"], form, section, main, body'

interface Place {
  control: Element
  /** From the innermost to the boundary, as they were when the control got the focus. */
  around: Element[]
  /** Which control of its parent it is. */
  index: number
}

let last: Place | undefined

function remember({ target }: FocusEvent) {
  if (!(target instanceof Element) || !target.matches(CONTROLS)) return
  const around: Element[] = []
  for (let box = target.parentElement; box; box = box.parentElement) {
    around.push(box)
    if (box.matches(BOUNDARY)) break
  }
  last = { control: target, around, index: [...(around[0]?.querySelectorAll(CONTROLS) ?? [])].indexOf(target) }
}

if (typeof document !== 'undefined') document.addEventListener('focusin', remember)

/**
 * A button that is disabled while its request runs, or replaced by the outcome, drops the focus. This gives it back, or to
 * the control that took the button's place, unless the user has moved on.
 */
export function restoreLostFocus() {
  if (!last) return
  const { control, around, index } = last
  const box = around.find((candidate) => candidate.isConnected)
  // A dialog takes a dropped focus itself. What was given it on purpose, such as an alert, does not stand around the control.
  if (!document.activeElement?.contains(box ?? null) || document.activeElement === control) return
  if (control.isConnected && control.matches(CONTROLS)) return focus(control)
  const controls = box ? [...box.querySelectorAll(CONTROLS)] : []
  if (!control.isConnected) focus(controls[Math.min(index, controls.length - 1)])
}

const focus = (control?: Element) => (control as HTMLElement | undefined)?.focus({ preventScroll: true })
