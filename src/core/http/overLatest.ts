import { isRecord } from '../isRecord'

type Fields = Record<string, unknown>

const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b)

/** Two people may change one list of ids: whom the one takes out stays out when the other adds somebody. */
const idsOver = <Id>(latest: Id[], shown: Id[], edited: Id[]): Id[] => [
  ...edited.filter((id) => latest.includes(id) || !shown.includes(id)),
  ...latest.filter((id) => !edited.includes(id) && !shown.includes(id)),
]

/**
 * The same for a choice in which nothing chosen stands for all: that is chosen by somebody, and never what is left of two
 * people's changes.
 */
export function choiceOver<Id>(latest: Id[], shown: Id[], edited: Id[]): Id[] {
  if (isSame(shown, edited)) return latest
  const both = idsOver(latest, shown, edited)
  return latest.length && edited.length && both.length ? both : edited
}

/** Several people write into one field of notes: what one has added stays when another saves. */
export function notesOver(latest: string, shown: string, edited: string) {
  if (edited === shown || edited === latest) return latest
  if (latest === shown) return edited
  const rest = edited.startsWith(shown) ? edited.slice(shown.length) : ''
  const added = /^\s/.test(rest) ? rest.trim() : edited
  // After a lost answer it may be there already.
  return `\n${latest}\n`.includes(`\n${added}\n`) ? latest : `${latest}\n${added}`.trim()
}

/** "ada@salon.test, desk@salon.test" */
const entriesOf = (text: unknown) =>
  String(text ?? '')
    .split(',')
    .map((entry) => entry.trim())
    .filter(Boolean)

/** Texts in which each line says something of its own. */
const linesOf = (text: unknown) => String(text ?? '').split('\n')

function valueOver(name: string, latest: unknown, shown: unknown, edited: unknown) {
  if (isRecord(latest) && isRecord(shown) && isRecord(edited)) return layOver(latest, shown, edited)
  if (/notes?$/.test(name) && typeof edited === 'string')
    return notesOver(String(latest ?? ''), String(shown ?? ''), edited)
  if (/(_replies|knowledge)$/.test(name) && typeof edited === 'string')
    return idsOver(linesOf(latest), linesOf(shown), linesOf(edited)).join('\n')
  if (/_(emails|ips)$/.test(name) && typeof edited === 'string')
    return idsOver(entriesOf(latest), entriesOf(shown), entriesOf(edited)).join(', ')
  const isChoice = /(_ids|days)$/.test(name) && Array.isArray(latest) && Array.isArray(shown) && Array.isArray(edited)
  return isChoice ? idsOver(latest, shown, edited) : edited
}

/** Goes into nested records, so that two people may change two fields of one address. */
function layOver(latest: Fields, shown: Fields, edited: Fields): Fields {
  const result = { ...latest }
  for (const name of new Set([...Object.keys(shown), ...Object.keys(edited)])) {
    if (isSame(shown[name], edited[name])) continue
    if (name in edited) result[name] = valueOver(name, latest[name], shown[name], edited[name])
    else delete result[name]
  }
  return result
}

/** The latest record with only what was edited laid over it. */
export const withEdits = <Values extends object>(latest: Values, shown: Values, edited: Values): Values =>
  layOver(latest as Fields, shown as Fields, edited as Fields) as Values

/**
 * What a save of a loaded record sends: the record as it is stored by now, with only what was edited laid over it. All
 * else stays as others have left it. Read it in the shape that the form has.
 */
export const overLatest = async <Values extends object>(
  shown: Values,
  edited: Values,
  readLatest: () => Promise<Values>,
): Promise<Values> => withEdits(await readLatest(), shown, edited)
