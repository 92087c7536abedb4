import MyLocation from '@mui/icons-material/MyLocation'
import type { ReactNode } from 'react'
import { IconAction } from '@/core/ui/IconAction'
import { FoldedSection } from '@/core/ui/layout/FoldedSection'
import { showCards } from '../operations/view'
import type { CardName } from '../state/builderState'
import { useBuilder, useBuilderState } from '../state/useBuilder'

interface Props {
  name: CardName
  id: string
  title: string
  description?: string
  actions?: ReactNode
  onOpen?: () => void
  /** A card that opens and closes with this one. */
  along?: CardName
  /** Keeps the body while the card is closed: for one that holds typed text which the draft does not. */
  keepsBody?: boolean
  children: ReactNode
}

export const useIsCardOpen = (name: CardName) => useBuilderState(({ openCards }) => Boolean(openCards[name]))

/** A card of the side panel. A closed one has no body, so that it costs nothing while the manager types. */
export function BuilderCard({ name, onOpen, along = name, keepsBody, children, ...card }: Props) {
  const builder = useBuilder()
  const isOpen = useIsCardOpen(name)

  function toggle(opens: boolean) {
    showCards(builder, { [name]: opens, [along]: opens })
    if (opens) onOpen?.()
  }

  return (
    <FoldedSection {...card} open={isOpen} onToggle={toggle}>
      {(isOpen || keepsBody) && children}
    </FoldedSection>
  )
}

export const LocateButton = ({ label, onClick }: { label: string; onClick: () => void }) => (
  <IconAction label={label} onClick={onClick}>
    <MyLocation fontSize="small" />
  </IconAction>
)
