import Box from '@mui/material/Box'
import { Fact, Facts } from '@/core/ui/Facts'
import { orDash, type Text } from './tenantRecord'

/** Values by their labels, as they came; a dash stands for an empty one. */
export const FactList = ({ facts }: { facts: Record<string, Text | number | undefined> }) => (
  <Box sx={{ typography: 'body2', '& dt': { minWidth: { sm: 150 } } }}>
    <Facts>
      {Object.entries(facts).map(([label, value]) => (
        <Fact key={label} label={label}>
          {orDash(String(value ?? ''))}
        </Fact>
      ))}
    </Facts>
  </Box>
)
