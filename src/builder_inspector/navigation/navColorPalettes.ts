import { type NavColors, navColors } from './navChoices'

/** Each is laid over the style, whose shape stays. */
export const navColorPalettes: readonly { name: string; colors: NavColors }[] = [
  {
    name: 'Sunset',
    colors: navColors(['#F97316', '#ffffff'], ['#EA580C', '#ffffff'], ['rgba(249,115,22,0.20)', '#C2410C']),
  },
  {
    name: 'Berry',
    colors: navColors(['#6C5CE7', '#ffffff'], ['#5A4AD1', '#ffffff'], ['rgba(108,92,231,0.18)', '#4C1D95']),
  },
  {
    name: 'Ocean',
    colors: navColors(['#0EA5E9', '#0F172A'], ['#0284C7', '#0F172A'], ['rgba(14,165,233,0.20)', '#0EA5E9']),
  },
  {
    name: 'Charcoal',
    colors: navColors(['#1F2937', '#F8FAFC'], ['#111827', '#F8FAFC'], ['rgba(15,23,42,0.25)', '#F8FAFC']),
  },
  {
    name: 'Forest',
    colors: navColors(['#047857', '#F0FDF4'], ['#065f46', '#F0FDF4'], ['rgba(4,120,87,0.24)', '#D1FAE5']),
  },
  {
    name: 'Rose',
    colors: navColors(['#F43F5E', '#FFFFFF'], ['#E11D48', '#FFFFFF'], ['rgba(244,63,94,0.22)', '#FCE7F3']),
  },
  {
    name: 'Slate',
    colors: navColors(['#334155', '#e2e8f0'], ['#1e293b', '#ffffff'], ['rgba(51,65,85,0.28)', '#e2e8f0']),
  },
]
