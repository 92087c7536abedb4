import { isRecord } from '../isRecord'

type Fields = Record<string, unknown>

const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b)

/** Goes into nested records, so that two people may change two fields of one address. */
function layOver(latest: Fields, shown: Fields, edited: Fields): Fields {
  const result = { ...latest }
  for (const name of new Set([...Object.keys(shown), ...Object.keys(edited)])) {
    const [stored, before, after] = [latest[name], shown[name], edited[name]]
    if (isSame(before, after)) continue
    if (!(name in edited)) delete result[name]
    else result[name] = isRecord(stored) && isRecord(before) && isRecord(after) ? layOver(stored, before, after) : after
  }
  return result
}

/**
 * What a save of a loaded record sends: the record as it is stored by now, with only what was edited laid over it. All
 * else stays as others have left it. Read it in the shape that the form has.
 */
export const overLatest = async <Values extends object>(
  shown: Values,
  edited: Values,
  readLatest: () => Promise<Values>,
): Promise<Values> => layOver((await readLatest()) as Fields, shown as Fields, edited as Fields) as Values
