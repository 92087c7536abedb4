import { type Dispatch, type ReactNode, type SetStateAction, useState } from 'react'

interface Props<Value> {
  initial: Value
  children: (value: Value, change: Dispatch<SetStateAction<Value>>) => ReactNode
}

/** Holds the value of a controlled panel in a test, as the builder does in the application. */
export function TestHost<Value>({ initial, children }: Props<Value>) {
  return children(...useState(initial))
}
