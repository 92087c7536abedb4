import type { NavColors } from './navChoices'

/** Each is laid over the style, whose shape stays. */
export const navColorPalettes: readonly { name: string; colors: NavColors }[] = [
  {
    name: 'Sunset',
    colors: {
      bg: '#F97316',
      bg_hover: '#EA580C',
      text: '#ffffff',
      text_hover: '#ffffff',
      active_bg: 'rgba(249,115,22,0.20)',
      active_text: '#C2410C',
    },
  },
  {
    name: 'Berry',
    colors: {
      bg: '#6C5CE7',
      bg_hover: '#5A4AD1',
      text: '#ffffff',
      text_hover: '#ffffff',
      active_bg: 'rgba(108,92,231,0.18)',
      active_text: '#4C1D95',
    },
  },
  {
    name: 'Ocean',
    colors: {
      bg: '#0EA5E9',
      bg_hover: '#0284C7',
      text: '#0F172A',
      text_hover: '#0F172A',
      active_bg: 'rgba(14,165,233,0.20)',
      active_text: '#0EA5E9',
    },
  },
  {
    name: 'Charcoal',
    colors: {
      bg: '#1F2937',
      bg_hover: '#111827',
      text: '#F8FAFC',
      text_hover: '#F8FAFC',
      active_bg: 'rgba(15,23,42,0.25)',
      active_text: '#F8FAFC',
    },
  },
  {
    name: 'Forest',
    colors: {
      bg: '#047857',
      bg_hover: '#065f46',
      text: '#F0FDF4',
      text_hover: '#F0FDF4',
      active_bg: 'rgba(4,120,87,0.24)',
      active_text: '#D1FAE5',
    },
  },
  {
    name: 'Rose',
    colors: {
      bg: '#F43F5E',
      bg_hover: '#E11D48',
      text: '#FFFFFF',
      text_hover: '#FFFFFF',
      active_bg: 'rgba(244,63,94,0.22)',
      active_text: '#FCE7F3',
    },
  },
  {
    name: 'Slate',
    colors: {
      bg: '#334155',
      bg_hover: '#1e293b',
      text: '#e2e8f0',
      text_hover: '#ffffff',
      active_bg: 'rgba(51,65,85,0.28)',
      active_text: '#e2e8f0',
    },
  },
]
