import CheckCircleOutlined from '@mui/icons-material/CheckCircleOutlined'
import { styled } from '@mui/material/styles'
import type { ReactNode } from 'react'

const Row = styled('li')(({ theme }) => ({
  ...theme.typography.body2,
  display: 'grid',
  gridTemplateColumns: '32px minmax(0, 1fr)',
  alignItems: 'start',
  color: `var(--soft-text, ${theme.palette.text.secondary})`,
  textAlign: 'start',
  overflowWrap: 'break-word',
  '& > svg': {
    marginTop: 2,
    fontSize: 20,
    color: `var(--check-color, var(--accent-text, ${theme.palette.primary.text}))`,
  },
}))

/** A row of a `PlainList`, led by the check or by an icon of its own. */
export const CheckListItem = ({ text, icon }: { text: ReactNode; icon?: ReactNode }) => (
  <Row>
    {icon ?? <CheckCircleOutlined />}
    <div>{text}</div>
  </Row>
)

export const PlainList = styled('ul')({ display: 'grid', gap: 10, margin: 0, padding: 0, listStyle: 'none' })

/** Short claims, each behind a check; nothing for an empty list. */
export function CheckList({ items, icon }: { items?: readonly string[]; icon?: ReactNode }) {
  if (!items?.length) return null
  return (
    <PlainList>
      {items.map((text) => (
        <CheckListItem key={text} text={text} icon={icon} />
      ))}
    </PlainList>
  )
}
