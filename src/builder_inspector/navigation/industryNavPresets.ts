/*
 * Holds the nav styles offered as cards for lines of business. They set variant, letter case,
 * colors and shadow only; sizes and spacing are filled in by `normalizeNavStyle` when a card is
 * drawn or applied.
 */
import { type NavPreset, navColors } from './navChoices'

/**
 * Names serve as React keys and must differ. The color pairs stand for rest, pointer and open
 * page, each as ground, then text. Most shadows repeat the resting ground in decimal, as '#c85d7c'
 * is 200,93,124, so a new ground needs a new shadow too.
 */
export const industryNavPresets: readonly NavPreset[] = [
  {
    name: 'Medspa Blush',
    style: {
      variant: 'underline',
      text_transform: 'uppercase',
      ...navColors(['#c85d7c', '#4a2331'], ['#b74b6c', '#4a2331'], ['rgba(255,255,255,0.26)', '#8f4058']),
      shadow: '0 14px 28px rgba(200,93,124,0.18)',
    },
  },
  {
    name: 'Champagne Luxe',
    style: {
      variant: 'ghost',
      text_transform: 'none',
      ...navColors(['#b98a50', '#4f3422'], ['#a17643', '#4f3422'], ['rgba(255,255,255,0.28)', '#8f693d']),
      shadow: '0 12px 24px rgba(185,138,80,0.18)',
    },
  },
  {
    name: 'Forest Calm',
    style: {
      variant: 'pill',
      text_transform: 'none',
      ...navColors(['#4f8b72', '#f7fdf9'], ['#44785f', '#f7fdf9'], ['rgba(255,255,255,0.32)', '#315b49']),
      shadow: '0 12px 24px rgba(79,139,114,0.18)',
    },
  },
  {
    name: 'Ocean Clean',
    style: {
      variant: 'pill',
      text_transform: 'none',
      ...navColors(['#2e8ca6', '#f7fbfd'], ['#24758b', '#f7fbfd'], ['rgba(255,255,255,0.32)', '#215f73']),
      shadow: '0 12px 24px rgba(46,140,166,0.18)',
    },
  },
  {
    name: 'Modern Noir',
    style: {
      variant: 'button',
      text_transform: 'none',
      ...navColors(['#d1a257', '#18171a'], ['#bc914c', '#18171a'], ['rgba(255,255,255,0.18)', '#f5efe3']),
      shadow: '0 14px 28px rgba(0,0,0,0.26)',
    },
  },
  {
    name: 'Minimal Corporate',
    style: {
      variant: 'link',
      text_transform: 'none',
      ...navColors(['#475569', '#1f2937'], ['#334155', '#111827'], ['rgba(71,85,105,0.12)', '#334155']),
      shadow: 'none',
    },
  },
]
