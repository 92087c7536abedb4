// @vitest-environment jsdom
import { act, renderHook } from '@testing-library/react'
import { beforeEach, expect, test } from 'vitest'
import { useCheckoutDraft } from './checkoutDraft'

const tokenOf = (sub: number) => `head.${btoa(JSON.stringify({ sub }))}.signature`
const signIn = (token: string) => localStorage.setItem('token', token)

beforeEach(() => {
  localStorage.clear()
  sessionStorage.clear()
})

/** What the checkout shows for the name, after somebody has typed one and the page has loaded anew. */
function typedThenOpened(leave: () => void) {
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
  expect(typedThenOpened(() => localStorage.removeItem('token'))).toBe('')
})

test('what a guest has typed stays theirs when they sign in', () => {
  expect(typedThenOpened(() => signIn(tokenOf(4)))).toBe('Anna')
})
