// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react'
import { beforeEach, expect, test } from 'vitest'
import { removeBought } from '../basket/cartStore'
import { useCheckoutDraft } from './checkoutDraft'
import { serviceLine } from './testLines'

/**
 * Has the three parts of a JWT, of which only the middle one holds data: the account's number as
 * sub.
 */
const tokenOf = (sub: number) => `head.${btoa(JSON.stringify({ sub }))}.signature`
/**
 * Writes straight to the storage, as another tab would, so no mounted hook is told.
 */
const signIn = (token: string) => localStorage.setItem('token', token)

// Drafts and tokens are kept in browser storage and would otherwise leak from one test into the
// next.
beforeEach(() => {
  localStorage.clear()
  sessionStorage.clear()
})

/** What the checkout shows for the name, after somebody has typed one and the page has loaded anew. */
function typedThenOpened(leave: () => void) {
  // The draft has to be stored before the unmount, as the second hook can find the name only
  // there.
  const typed = renderHook(() => useCheckoutDraft(null))
  act(() => typed.result.current.change({ name: 'Anna' }))
  typed.unmount()
  leave()
  return renderHook(() => useCheckoutDraft(null)).result.current.draft.name
}

test('what a client has typed is gone when another tab has signed out, or in as somebody else', () => {
  signIn(tokenOf(4))
  expect(typedThenOpened(() => undefined)).toBe('Anna')
  expect(typedThenOpened(() => signIn(tokenOf(5)))).toBe('')
  // The token of account 5 is still there from the line before, so this name was typed by a client
  // and not by a guest.
  expect(typedThenOpened(() => localStorage.removeItem('token'))).toBe('')
})

test('what a guest has typed stays theirs when they sign in', () => {
  expect(typedThenOpened(() => signIn(tokenOf(4)))).toBe('Anna')
})

test('the next guest at the device finds nobody’s name, also on the page that the browser had kept', () => {
  const buy = () => removeBought('sunrise-studio', [serviceLine({ id: '1' })])
  expect(typedThenOpened(buy)).toBe('')

  const kept = renderHook(() => useCheckoutDraft(null))
  act(() => kept.result.current.change({ name: 'Anna' }))
  // An event with persisted set is what a browser sends when it shows a page from its back/forward
  // cache, with its state intact.
  const comeBack = () => act(() => void window.dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true })))
  // Coming back without a purchase must keep the name; otherwise the last expectation would also
  // pass if each return cleared the draft.
  comeBack()
  expect(kept.result.current.draft.name).toBe('Anna')
  buy()
  comeBack()
  expect(kept.result.current.draft.name).toBe('')
})
