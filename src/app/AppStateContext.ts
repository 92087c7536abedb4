/*
 * Shares the application's state; without a provider, readers get empty strings and a setter that
 * does nothing.
 */
import { createContext } from 'react'
import type { AppState } from './routes/entries'

export const AppStateContext = createContext<AppState>({ token: '', setToken: () => undefined, slugOverride: '' })
