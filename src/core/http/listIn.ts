import { isRecord } from '../isRecord'

/** The list of an answer that is either the list or holds it under one of these keys. */
export function listIn<Item>(body: unknown, ...keys: string[]): Item[] {
  const list = isRecord(body) ? keys.map((key) => body[key]).find(Array.isArray) : body
  return Array.isArray(list) ? list : []
}
