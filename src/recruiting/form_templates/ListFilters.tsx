/*
 * Draws the status and profession filters shared by the templates list and the submissions list.
 * It keeps no state: each select reports only the property it changed, and the owner merges that
 * into the filter.
 */
import Chip from '@mui/material/Chip'
import type { ReactNode } from 'react'
import { type Option, SelectField } from '@/core/ui/form/SelectField'
import { FilterBar } from '@/core/ui/layout/FilterBar'
import { Row } from '@/core/ui/layout/Row'
import { professionChoices, professionName } from './companyProfession'

export interface ListFilter {
  status: string
  profession: string
}

/** What both lists know of professions. */
export interface KnownProfessions {
  /**
   * When empty, the chip naming the default is left out.
   */
  defaultKey: string
  /**
   * The current choice is added to these when the options are built, so it stays selectable even
   * when no loaded row uses it.
   */
  keysInUse: string[]
}

/**
 * With a profession chosen, the list may be empty only because of the filter, so the caller's
 * general text would mislead.
 */
export const emptyListText = ({ profession }: ListFilter, text: string) =>
  profession ? 'None for this profession.' : text

interface Props {
  filter: ListFilter
  onChange: (changes: Partial<ListFilter>) => void
  /**
   * Passed in, as the two lists differ in their statuses.
   */
  statuses: readonly Option[]
  professions: KnownProfessions
  /** Further chips. */
  children?: ReactNode
}

/** The filters of the templates and of the submissions. */
export const ListFilters = ({ filter, onChange, statuses, professions, children }: Props) => (
  <FilterBar>
    <SelectField label="Status" options={statuses} value={filter.status} onChange={(status) => onChange({ status })} />
    <SelectField
      label="Profession"
      options={[
        { value: '', label: 'All Professions' },
        ...professionChoices([...professions.keysInUse, filter.profession]),
      ]}
      value={filter.profession}
      onChange={(profession) => onChange({ profession })}
    />
    <Row sx={{ minHeight: 40 }}>
      {professions.defaultKey && <Chip size="small" label={`Default: ${professionName(professions.defaultKey)}`} />}
      {children}
    </Row>
  </FilterBar>
)
