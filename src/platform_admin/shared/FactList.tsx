/*
 * Lists a record's fields as labelled values, in the order of the object's keys.
 */
import Box from '@mui/material/Box'
import { NO_VALUE, withWords } from '@/core/format'
import { Fact, Facts } from '@/core/ui/Facts'

interface Props {
  /** Values by their labels. */
  facts: Record<string, string | number | false | null | undefined>
  /**
   * Stands in for null, undefined, false and ''. The number 0 is a real value and is shown as "0".
   */
  placeholder?: string
}

/** A record's fields, the empty ones too. */
export const FactList = ({ facts, placeholder = NO_VALUE }: Props) => (
  <Box sx={{ typography: 'body2', '& dl': { gridTemplateColumns: 'minmax(0, 2fr) minmax(0, 3fr)' } }}>
    <Facts>
      {Object.entries(facts).map(([label, value]) => (
        <Fact key={label} label={label}>
          {value === 0 ? '0' : withWords(String(value || placeholder))}
        </Fact>
      ))}
    </Facts>
  </Box>
)
