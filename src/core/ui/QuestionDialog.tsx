import { ThemeProvider } from '@mui/material/styles'
import type { OpenQuestion } from './ask'
import { ConfirmDialog } from './ConfirmDialog'
import { useOpensAfterPaint } from './dialogs/useOpensAfterPaint'

export function QuestionDialog({ question: { text, answer, theme, ...question } }: { question: OpenQuestion }) {
  // With a panel that the same press opens: before it, the question would stand behind it.
  const isOpen = useOpensAfterPaint(true)
  const dialog = (
    <ConfirmDialog open={isOpen} {...question} onConfirm={() => answer(true)} onClose={() => answer(false)}>
      {text}
    </ConfirmDialog>
  )
  return theme ? <ThemeProvider theme={theme}>{dialog}</ThemeProvider> : dialog
}
