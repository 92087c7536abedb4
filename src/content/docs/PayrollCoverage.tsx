/*
 * Shows what payroll covers in the United States and Canada, one card per country, and a last card
 * of known limitations. The content is held in constants in this module and wrapped in EnglishOnly
 * instead of being read from the translated texts. The list of states is the exception: it is
 * derived from the payroll code's own noIncomeTaxStates.
 */
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { CardGrid } from '@/marketing/shared/blocks/CardGrid'
import { PlainList } from '@/marketing/shared/blocks/CheckListItem'
import { EnglishOnly } from '@/marketing/shared/blocks/EnglishOnly'
import { MarketingCard } from '@/marketing/shared/blocks/MarketingCard'
import { BodyText } from '@/marketing/shared/blocks/SectionHeader'
import { TitledSection } from '@/marketing/shared/TitledSection'
import { noIncomeTaxStates } from '@/payroll/shared/payrollRegions'
import { anchorMargin } from './scrollToAnchor'

/**
 * Built once when the module loads, and used in both the supported list and the finalize line, so
 * the two cannot disagree. Entries A and B would read "A, B".
 */
const finalizeStates = [...noIncomeTaxStates].join(', ')

/**
 * The finalize line and the footnotes are optional, and the Canadian entry has neither. The
 * asterisks tie an item to its footnote by hand: two of them after local taxes lead to the
 * footnote with two. Moving or removing a footnote means changing the marks in the lists too.
 */
const countries = [
  {
    title: '🇺🇸 U.S. payroll coverage',
    summary:
      'The core federal items are calculated for every state. A payroll can be finalized only in the supported states, which have no income tax on wages.',
    supported: [
      'Federal income tax',
      `State withholding for the finalize states only: ${finalizeStates}*`,
      'FICA (Social Security and Medicare)',
      'FUTA and SUTA, reported for the employer without reducing net pay',
      'PTO and basic leave tracking',
      'Exports as PDF, CSV and XLSX',
      'W-2 generation and export',
    ],
    unsupported: [
      'Local or city income taxes**',
      'State disability and paid family programs***',
      'Workflows for wage garnishments and legal holds (a garnishment is a flat deduction)',
    ],
    finalize: `Full U.S. finalize support (2026): ${finalizeStates}.`,
    footnotes: [
      '* Other states have a raw preview only, and finalize is blocked.',
      '** Local levies may apply, and are not automated.',
      '*** Washington’s PFML and WA Cares programs are handled outside Korvanta.',
    ],
  },
  {
    title: '🇨🇦 Canadian payroll coverage',
    summary: 'Payroll is calculated by the CRA’s rules for every province but Québec.',
    supported: [
      'Federal and provincial income tax, outside Québec',
      'CPP',
      'EI',
      'Vacation pay and accrual',
      'Automatic statutory holiday pay',
      'Paid and unpaid leave tracking',
      'The Basic Personal Amount, with pro-rating and year-to-date tracking',
      'T4 generation and export',
      'ROE creation and export',
    ],
    unsupported: ['Québec payroll, with QPP and RQAP/QPIP'],
  },
]

/**
 * These repeat points from the country lists in shorter words, so a change in coverage has to be
 * made in both places.
 */
const limitations = [
  'U.S. local or city taxes',
  'Workflows for garnishments and legal holds',
  'Fringe benefit taxation',
  'Québec payroll',
]

/**
 * The footnotes are joined with line breaks into one caption, and pre-line is what makes those
 * breaks visible. The section sets anchorMargin itself, because it is not drawn through the
 * DocsSection wrapper.
 */
export const PayrollCoverage = () => (
  <EnglishOnly>
    <TitledSection id="payroll-coverage" title="Payroll coverage (2026)" sx={anchorMargin}>
      <CardGrid columns={{ md: 2 }}>
        {countries.map(({ title, summary, supported, unsupported, finalize, footnotes }) => (
          <MarketingCard key={title} title={title} body={summary}>
            <MarkedList heading="Supported" mark="✅" items={supported} />
            <MarkedList heading="Not supported / not automated" mark="❌" items={unsupported} />
            {finalize && <BodyText small>{finalize}</BodyText>}
            {footnotes && (
              <Typography variant="caption" sx={{ color: 'text.secondary', whiteSpace: 'pre-line' }}>
                {footnotes.join('\n')}
              </Typography>
            )}
          </MarketingCard>
        ))}
      </CardGrid>
      <MarketingCard title="⚠️ Known limitations">
        <MarkedList mark="❌" items={limitations} />
      </MarketingCard>
    </TitledSection>
  </EnglishOnly>
)

/**
 * The left padding of 3 is 24 pixels at MUI's default spacing, and the indent of -24 pulls the
 * first line back by as much, so the mark hangs and wrapped lines align after it. The heading may
 * be left out, as in the limitations card, whose title already says it. Items serve as keys and
 * must differ within a list.
 */
const MarkedList = ({ heading, mark, items }: { heading?: string; mark: string; items: string[] }) => (
  <Stack sx={{ gap: 1 }}>
    {heading && (
      <Typography component="h4" sx={{ fontWeight: 700 }}>
        {heading}
      </Typography>
    )}
    <PlainList sx={{ gap: 0.75 }}>
      {items.map((item) => (
        <Typography key={item} component="li" variant="body2" sx={{ pl: 3, textIndent: -24, color: 'text.secondary' }}>
          {mark} {item}
        </Typography>
      ))}
    </PlainList>
  </Stack>
)
