import { ThemeProvider } from '@mui/material/styles'
import type { OpenQuestion } from './ask'
import { ConfirmDialog } from './ConfirmDialog'

export function QuestionDialog({ question: { text, answer, theme, ...question } }: { question: OpenQuestion }) {
  const dialog = (
    <ConfirmDialog open {...question} onConfirm={() => answer(true)} onClose={() => answer(false)}>
      {text}
    </ConfirmDialog>
  )
  return theme ? <ThemeProvider theme={theme}>{dialog}</ThemeProvider> : dialog
}
