// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { embedQuery, readEmbedState, withEmbedQuery } from './embed'

const record = () => JSON.parse(sessionStorage.getItem('korvanta_embed') ?? 'null')
const plain = { isEmbed: false, primary: '#1976d2', text: 'light' }

test('an embedded page passes its colours on to the next one, and the first other page forgets them', () => {
  const red = { isEmbed: true, primary: '#c00', text: 'dark' }
  // The query parser decodes `%2523c00` once, to `%23c00`; `readEmbedState` turns the rest into
  // "#".
  expect(readEmbedState('?embed=1&primary=%2523c00&text=DARK')).toEqual(red)
  // Without colours in the address they come from the record that the read before left behind.
  expect(readEmbedState('?embed=1')).toEqual(red)
  expect(record()).toEqual(red)
  expect(readEmbedState('?page=home')).toEqual(plain)
  expect(record()).toBeNull()
  // The record is gone by now, so an empty `primary` falls back to the default colour.
  expect(readEmbedState('?embed=1&primary=')).toEqual({ ...plain, isEmbed: true })
})

test('only the value 1 embeds a page, whatever the tab remembers', () => {
  for (const search of ['', '?embed=0', '?embed', '?embed=true&primary=%23c00']) {
    // Stored anew in each round, because the read that follows removes it.
    sessionStorage.setItem('korvanta_embed', '{"isEmbed":true,"primary":"#c00"}')
    expect(readEmbedState(search)).toEqual(plain)
  }
  sessionStorage.setItem('korvanta_embed', 'unreadable')
  expect(readEmbedState('?embed=1')).toEqual({ ...plain, isEmbed: true })
})

test('links inside an embedded page keep its parameters', () => {
  const embedded = { ...plain, isEmbed: true }
  expect(withEmbedQuery('?a=1', embedded)).toBe('a=1&embed=1&primary=%231976d2&text=light')
  // `set` overwrites a parameter where it stands, so `primary` stays first; `text` is new and goes
  // to the end.
  expect(withEmbedQuery('primary=red&embed=0', embedded)).toBe('primary=%231976d2&embed=1&text=light')
  expect(withEmbedQuery('?a=1', plain)).toBe('a=1')
  // The order is that of `embedQueryKeys`, not of the address; the empty `primary` and the foreign
  // `a` drop out.
  expect(embedQuery('?text=dark&a=1&mode=modal&embed=1&primary=')).toBe('?embed=1&mode=modal&text=dark')
  expect(embedQuery('?a=1')).toBe('')
})
