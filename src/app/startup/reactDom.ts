// Lies in React's own chunk, so that React is set up as soon as that file is run: the shell page does so ahead of the rest.
import * as client from 'react-dom/client'

export const { createRoot } = client
