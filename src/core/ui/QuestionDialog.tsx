import type { OpenQuestion } from './ask'
import { ConfirmDialog } from './ConfirmDialog'

export const QuestionDialog = ({ question: { text, answer, ...question } }: { question: OpenQuestion }) => (
  <ConfirmDialog open {...question} onConfirm={() => answer(true)} onClose={() => answer(false)}>
    {text}
  </ConfirmDialog>
)
