import Alert from '@mui/material/Alert'
import Button from '@mui/material/Button'
import { type ReactNode, useLayoutEffect } from 'react'
import { useReadyTexts } from '../i18n/readyTexts'
import { kitTexts } from '../i18n/resources/en/kit'
import type { MoneyProgress } from './useMoneyAction'

interface Props {
  action: Pick<MoneyProgress, 'markChecked' | 'shownBy'>
  /** What may have happened, and where to look. */
  children: ReactNode
}

/** Stands where a `useMoneyAction` is blocked by a request without an answer, and is the way to lift that block. */
export function NoAnswerAlert({ action: { markChecked, shownBy }, children }: Props) {
  const { noAnswer, haveChecked } = useReadyTexts(kitTexts)
  useLayoutEffect(() => shownBy?.(), [shownBy])
  return (
    <Alert severity="warning">
      {noAnswer} {children}
      {/* Under the text: beside it, the button would take half of a phone's width. */}
      <Button color="inherit" size="small" variant="outlined" sx={{ display: 'flex', mt: 1 }} onClick={markChecked}>
        {haveChecked}
      </Button>
    </Alert>
  )
}
