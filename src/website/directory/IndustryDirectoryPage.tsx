/*
 * Shows the public directory of businesses with a filter by industry. Choosing an industry changes
 * the key of `directoryQuery`; until the new answer is in, the previous one stays as `data`, and
 * `ofIndustry` narrows it so that the page reacts at once. `useSitePreviews` fetches the pictures
 * in passes, and cards find theirs by slug. `isLoading` and `isAnswered` hold back the empty
 * messages until there is an answer.
 */
import StorefrontOutlined from '@mui/icons-material/StorefrontOutlined'
import Alert from '@mui/material/Alert'
import Box from '@mui/material/Box'
import Chip from '@mui/material/Chip'
import CircularProgress from '@mui/material/CircularProgress'
import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { EmptyState } from '@/core/ui/EmptyState'
import { FailureAlert } from '@/core/ui/FailureAlert'
import { SelectField } from '@/core/ui/form/SelectField'
import { JsonLd } from '@/core/ui/JsonLd'
import { Row } from '@/core/ui/layout/Row'
import { SeoHead } from '@/core/ui/SeoHead'
import { EnglishOnly } from '@/marketing/shared/blocks/EnglishOnly'
import { MarketingSection } from '@/marketing/shared/blocks/MarketingSection'
import { SectionHeader } from '@/marketing/shared/blocks/SectionHeader'
import { professionOptions } from '@/recruiting/shared/professions'
import { CompanyCard } from './CompanyCard'
import { directoryQuery, useSitePreviews } from './directoryQueries'
import { ALL_INDUSTRIES, directorySchema, industryDirectorySeo, ofIndustry, pageOrigin } from './industryDirectory'

const FILTERS = [{ value: ALL_INDUSTRIES, label: 'All industries' }, ...professionOptions]

/**
 * `minmax(0, 1fr)` lets a column get narrower than its content, so a long unbroken name cannot
 * widen the grid.
 */
const gridSx = {
  display: 'grid',
  gap: 3,
  m: 0,
  p: 0,
  listStyle: 'none',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', sm: 'repeat(2, minmax(0, 1fr))', md: 'repeat(3, minmax(0, 1fr))' },
}

/** The businesses whose sites run on the platform, by industry. */
export function IndustryDirectoryPage() {
  // The initializer runs on the first render, so `SeoHead` gets the same values whatever the
  // filter is.
  const [seo] = useState(() => industryDirectorySeo(pageOrigin()))
  const [industry, setIndustry] = useState(ALL_INDUSTRIES)
  const directory = useQuery(directoryQuery(industry))
  const companies = directory.data ?? []
  // Needed while the previous answer is kept: after a change from all industries to Barbershop,
  // `companies` still holds the whole list, and this keeps the others off the page.
  const shown = ofIndustry(companies, industry)
  // Works from `companies`, not `shown`, so a change of filter does not drop businesses from the
  // passes while the old answer stands. A slug with no answer yet gives `undefined`, which the
  // card reads as loading.
  const previews = useSitePreviews(companies)
  // With the previous list as placeholder the query is not pending, so `isFetching` has to cover a
  // change of industry. `isPending` covers a first load that is paused offline, when nothing is
  // being fetched.
  const isLoading = directory.isPending || directory.isFetching
  // The messages about an empty directory wait for this, so neither a running nor a failed request
  // is reported as having no businesses.
  const isAnswered = !isLoading && !directory.error

  return (
    <EnglishOnly>
      <SeoHead {...seo} />
      <JsonLd data={directorySchema(pageOrigin(), shown.length ? shown : companies)} />
      <MarketingSection sx={{ minHeight: '80vh' }}>
        <Row justify="between" sx={{ gap: 2 }}>
          <SectionHeader
            level="h1"
            align="start"
            title="Browse by Industry"
            subtitle="Pick an industry to find businesses that use Korvanta for booking, payroll, and commerce."
          />
          <Row sx={{ color: 'primary.text', fontWeight: 600 }}>
            <StorefrontOutlined />
            Live industry directory
          </Row>
        </Row>
        <Row sx={{ gap: 2 }}>
          <SelectField
            label="Industry"
            value={industry}
            onChange={setIndustry}
            options={FILTERS}
            sx={{ flex: '1 1 240px' }}
          />
          <Chip role="status" label={`${shown.length} businesses`} />
        </Row>
        <FailureAlert
          of={directory}
          fallback="We couldn’t load the directory right now. Please try again shortly."
          words="fixed"
          onRetry={directory.refetch}
        />
        {isAnswered && !companies.length && <Alert severity="info">No businesses found for this industry yet.</Alert>}
        {isAnswered && !shown.length && (
          <EmptyState title="No businesses yet for this industry.">
            Managers can set their industry in Settings → Profession to appear here.
          </EmptyState>
        )}
        {isLoading && !shown.length && (
          <Row role="status">
            <CircularProgress size={18} aria-hidden />
            Loading directory…
          </Row>
        )}
        {shown.length > 0 && (
          <Box component="ul" aria-label="Businesses" sx={gridSx}>
            {shown.map((company) => (
              <CompanyCard key={company.slug} company={company} preview={previews.get(company.slug)} />
            ))}
          </Box>
        )}
      </MarketingSection>
    </EnglishOnly>
  )
}
