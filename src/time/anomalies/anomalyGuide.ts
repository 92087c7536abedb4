/*
 * Static help text for the anomaly dashboard, held as an ordered list of sections that carry a
 * title, a paragraph, bullet points or a mix of these. Nothing is computed here: weights and bands
 * are plain words.
 */
import type { GuideSection } from '@/core/ui/dialogs/HelpDrawer'

/**
 * By the weights and bands quoted below, a multi-IP day alone scores 20 and stays low, a new
 * device alone scores 30 and is medium, and a new device at a new location reaches 60, the lower
 * edge of high.
 */
export const anomalyGuide: GuideSection[] = [
  {
    text: 'This dashboard flags unusual clock-in/out behavior that may indicate time theft, buddy punching, off-site punches, device spoofing, VPN usage, or forgotten clock-outs.',
  },
  {
    title: 'How Korvanta detects anomalies',
    points: [
      'New device: a browser/device fingerprint not seen before.',
      'New location: timezone/IP region changes unexpectedly.',
      'Multi-IP same day: clock-in and clock-out from different IPs.',
      'Outside trusted network: punch from an IP not in the company’s trusted list.',
    ],
  },
  {
    title: 'Risk score (per event)',
    text: 'New device +30, New location +30, Multi-IP +20, Outside trusted +40. 0–20 low, 21–59 medium, 60+ high.',
  },
  { title: 'Top high-risk days', text: 'Shows days with the most anomalies and highest average risk.' },
  { title: 'Top offenders', text: 'Employees with repeated anomalies and latest anomaly timestamps.' },
  {
    title: 'What to do',
    points: [
      'Review the shift: check times and IPs.',
      'Ask the employee: confirm legitimacy.',
      'Update trusted IPs: add/remove office networks.',
      'Investigate repeats: high scores or repeated flags often indicate issues.',
    ],
  },
]
