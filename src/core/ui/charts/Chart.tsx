/*
 * Shows one set of figures twice: as a drawing hidden from assistive technology, and as a visually
 * hidden table that a screen reader reads instead. Both take the same categories, series and
 * `format`, so they must be passed on together. Without categories an empty state replaces both.
 */
import Box from '@mui/material/Box'
import visuallyHidden from '@mui/utils/visuallyHidden'
import { lazy, Suspense } from 'react'
import { formatNumber } from '../../format'
import { useReadyTexts } from '../../i18n/readyTexts'
import { listTexts } from '../../i18n/resources/en/kit.lists'
import { EmptyState } from '../EmptyState'
import { LoadingRows } from '../LoadingRows'
import type { ChartData } from './ThemedChart'

/**
 * `lazy` needs a default export, so the named one is wrapped. It stands at module level because a
 * lazy component created during render would be a new type each time and lose its state.
 */
const ThemedChart = lazy(async () => ({ default: (await import('./ThemedChart')).ThemedChart }))

/**
 * `format` and `height` are required by `ThemedChart` but optional here, since `Chart` fills in
 * their defaults.
 */
interface Props extends Omit<ChartData, 'format' | 'height'>, Partial<Pick<ChartData, 'format' | 'height'>> {
  label: string
  /** What the categories are, such as "Week". */
  categoryLabel: string
  emptyText?: string
}

/** A line or bar chart, with the same figures as a table for those who cannot see it. Its code loads when first shown. */
export function Chart({ label, categoryLabel, emptyText, format = formatNumber, height = 280, ...data }: Props) {
  const { noDataInRange } = useReadyTexts(listTexts)
  // Returns before `ThemedChart` is rendered, so an empty chart does not load the drawing code.
  // The hook above has to stay ahead of this return.
  if (!data.categories.length) return <EmptyState>{emptyText ?? noDataInRange}</EmptyState>
  return (
    <Box component="figure" aria-label={label} sx={{ m: 0, minWidth: 0, position: 'relative' }}>
      <Suspense fallback={<LoadingRows rows={1} height={height} />}>
        <div aria-hidden dir="ltr">
          <ThemedChart {...data} format={format} height={height} />
        </div>
      </Suspense>
      <div style={visuallyHidden}>
        <table>
          <thead>
            <tr>
              <th scope="col">{categoryLabel}</th>
              {data.series.map((series) => (
                <th key={series.label} scope="col">
                  {series.label}
                </th>
              ))}
            </tr>
          </thead>
          <tbody>
            {data.categories.map((category, index) => (
              <tr key={index}>
                <th scope="row">{category}</th>
                {data.series.map((series) => (
                  <td key={series.label}>{format(series.values[index] ?? 0)}</td>
                ))}
              </tr>
            ))}
          </tbody>
        </table>
      </div>
    </Box>
  )
}
