import Box from '@mui/material/Box'
import { Fragment } from 'react'
import { formatMoney } from '@/core/money/formatMoney'
import { moneyWords } from '../common/visitMoney'
import type { LinkedVisit } from './linkedVisit'

interface AmountRow {
  label: string
  text: string
  isStrong?: boolean
}

type Nothing = false | 0 | '' | null | undefined

/** What something costs, line by line; without the rows that are not there. */
export const Amounts = ({ rows }: { rows: (AmountRow | Nothing)[] }) => (
  <Box component="dl" sx={{ display: 'grid', gridTemplateColumns: '1fr auto', columnGap: 2, rowGap: 0.75, m: 0 }}>
    {rows
      .filter((row) => !!row)
      .map(({ label, text, isStrong }, index) => {
        const sx = { m: 0, fontWeight: isStrong ? 700 : 400 }
        return (
          <Fragment key={index}>
            <Box component="dt" sx={sx}>
              <bdi>{label}</bdi>
            </Box>
            <Box component="dd" sx={{ ...sx, textAlign: 'end' }}>
              <bdi>{text}</bdi>
            </Box>
          </Fragment>
        )
      })}
  </Box>
)

/** What was paid for a visit that does not take place, and what of it came back; its fee may be due. */
export const MoneyBack = ({ visit: { ending, money }, currency }: { visit: LinkedVisit; currency: unknown }) =>
  ending &&
  Boolean(money.amount_paid || money.amount_refunded || money.amount_due) && (
    <Amounts rows={moneyWords(money, (amount) => formatMoney(amount, currency)).rows} />
  )
