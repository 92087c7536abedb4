import { humanizeCode, NO_VALUE } from '../format'
import { readyTexts } from '../i18n/readyTexts'
import { fieldTexts } from '../i18n/resources/en/kit.fields'
import { fill } from '../i18n/section'
import { isRecord } from '../isRecord'
import { choose, Declined } from '../ui/ask'
import { type Clash, isSame, merged } from './merged'

const LONGEST = 300

/** A value as people read it. */
function told(value: unknown): string {
  if (typeof value === 'boolean') return readyTexts(fieldTexts).clash[value ? 'yes' : 'no']
  const parts = Array.isArray(value) ? value : isRecord(value) ? Object.values(value) : null
  const text = parts ? parts.map(told).join(', ') : String(value ?? '').replace(/<[^>]+>/g, ' ')
  return text.trim().slice(0, LONGEST) || NO_VALUE
}

/** "startTime,endTime" gives "Start time, end time". */
const fieldName = (name: string) =>
  humanizeCode(
    name
      .replace(/[a-z](?=[A-Z])/g, '$& ')
      .replace(/[_ ]ids?\b/gi, '')
      .replaceAll(',', ', '),
  )

/** How the values of fields read that hold no words, such as the id of a service. */
type Words = Record<string, (value: unknown) => string | undefined>

interface Options<Values = Fields> {
  /** Fields that are one choice, such as a start and an end: what two people have made of them is never mixed. */
  together?: readonly (readonly (keyof Values & string)[])[]
  words?: Words
}

type Fields = Record<string, unknown>
type Settling = Pick<Options, 'words'> & { together?: readonly (readonly string[])[] }

/** Such fields as one text, which nothing goes into. */
function bound<Values extends object>(values: Values, { together = [] }: Options<Values>): Fields {
  const result = { ...values } as Fields
  for (const names of together) {
    const choice = JSON.stringify(names.map((name) => values[name] ?? null))
    for (const name of names) delete result[name]
    result[names.join()] = choice
  }
  return result
}

function unbound<Values extends object>(values: Fields, { together = [] }: Options<Values>): Values {
  const result = { ...values }
  for (const names of together) {
    const parts: unknown[] = JSON.parse(String(values[names.join()]))
    delete result[names.join()]
    for (const [index, name] of names.entries()) result[name] = parts[index]
  }
  return result as Values
}

/**
 * Gives what `merged` needs to settle the clashes between two people's values. Where there are any, the user has chosen: between
 * keeping all that was typed here, and all that the other has made of those places. Whoever leaves the question saves nothing.
 */
export async function settled(base: unknown, ours: unknown, theirs: unknown, { together, words }: Settling = {}) {
  const texts = readyTexts(fieldTexts).clash
  const lines: string[] = []
  merged(base, ours, theirs, (clash) => {
    const name = clash.path.at(-1) ?? ''
    const isBound = together?.some((names) => names.join() === name)
    const read = (value: unknown) =>
      (words?.[name] ?? told)(isBound ? JSON.parse(String(value)).flat() : value) || NO_VALUE
    const [theirs, ours] = [
      fill(texts.theirs, { value: read(clash.theirs) }),
      fill(texts.ours, { value: read(clash.ours) }),
    ]
    lines.push(`${fieldName(name)}\n${theirs}\n${ours}`)
    return clash.ours
  })
  const isOurs =
    !lines.length ||
    (await choose({
      title: texts.title,
      text: lines.join('\n\n'),
      confirmLabel: texts.saveOurs,
      cancelLabel: texts.keepTheirs,
      isUnasked: true,
    }))
  if (isOurs === undefined) throw new Declined()
  return (clash: Clash) => (isOurs ? clash.ours : clash.theirs)
}

/**
 * What a save of a loaded record sends: the record as it is stored by now, with only what was edited here laid over it. Where
 * somebody else has changed the same value, the user chooses. All three have the shape of the form.
 */
export async function joinEdits<Values extends object>(
  shown: Values,
  edited: Values,
  latest: Values | Promise<Values>,
  options: Options<Values> = {},
): Promise<Values> {
  const sides = [shown, edited, await latest].map((values) => bound(values, options)) as [Fields, Fields, Fields]
  return unbound(merged(...sides, await settled(...sides, options)), options)
}

/** For `findDone` of an edit: whether what is stored by now holds all that was edited. */
export function holdsEdits<Values extends object>(
  shown: Values,
  edited: Values,
  latest: Values,
  options: Options<Values> = {},
) {
  const [before, ours, theirs] = [shown, edited, latest].map((values) => bound(values, options))
  return isSame(theirs, merged(before, ours, theirs))
}
