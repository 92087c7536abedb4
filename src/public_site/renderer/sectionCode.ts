import { type ComponentType, useEffect, useSyncExternalStore } from 'react'
import { isPlainMarkup } from '@/core/safety/plainMarkup'
import { loadHtmlCleaner } from '../kit/htmlCleaner'
import { HeroSection } from '../sections/hero/HeroSection'
import { reduceStyleToTextAlign } from '../shared/richText'
import type { SiteSection } from '../shared/siteRecords'
import { sectionRenderers } from './sectionRenderers'
import { UnavailableSection } from './UnavailableSection'

type Renderer = ComponentType<Record<string, unknown>>

const HTML_CLEANER = 'HTML cleaner'

// Nearly every site opens with a hero, so its code comes with the page's.
const arrived = new Map([['hero', HeroSection as Renderer]])
const asked = new Set(arrived.keys())
const watchers = new Set<() => void>()

async function fetchCode(name: string): Promise<Renderer> {
  if (name !== HTML_CLEANER) return (await sectionRenderers[name]?.()) as Renderer
  await loadHtmlCleaner()
  return () => null
}

async function load(name: string) {
  if (asked.has(name)) return
  asked.add(name)
  try {
    arrived.set(name, await fetchCode(name))
  } catch (failure) {
    console.error(`The code for "${name}" could not be loaded.`, failure)
    arrived.set(name, UnavailableSection)
  }
  for (const watcher of watchers) watcher()
}

function needsCleaner({ props }: SiteSection): boolean {
  // Quotes are escaped in JSON, more than once where a list is stored as text.
  const texts = JSON.stringify(props ?? {}).replace(/\\+"/g, '"')
  return !isPlainMarkup(reduceStyleToTextAlign(texts))
}

const codeOf = (section: SiteSection) => [section.type, ...(needsCleaner(section) ? [HTML_CLEANER] : [])]

/** Asks for everything that the sections need, all at once. */
function loadSectionCode(sections: readonly SiteSection[]) {
  for (const name of sections.flatMap(codeOf)) void load(name)
}

/** How many sections a visitor sees first. Their code does not share the line with that of the others. */
const FIRST_VIEW = 2
/** A head start for the first view's paint and pictures, too short for anybody to have scrolled past it. */
const HEAD_START_MS = 250

function watch(watcher: () => void) {
  watchers.add(watcher)
  return () => void watchers.delete(watcher)
}

/** The renderers of the leading sections that can be drawn now: a page fills from the top, and nothing shown moves. */
export function useReadyRenderers(sections: readonly SiteSection[]): Renderer[] {
  const needs = sections.map(codeOf)
  // Only the code of these sections counts: the builder's canvas has a renderer for each of its frames.
  useSyncExternalStore(watch, () => needs.flat().filter((name) => arrived.has(name)).length)
  loadSectionCode(sections.slice(0, FIRST_VIEW))
  const ready: Renderer[] = []
  for (const names of needs) {
    const [renderer, ...further] = names.map((name) => arrived.get(name))
    if (!renderer || further.includes(undefined)) break
    ready.push(further.includes(UnavailableSection) ? UnavailableSection : renderer)
  }
  const isFirstViewShown = ready.length >= Math.min(FIRST_VIEW, sections.length)
  useEffect(() => {
    if (!isFirstViewShown) return
    const timer = setTimeout(() => loadSectionCode(sections), HEAD_START_MS)
    return () => clearTimeout(timer)
  }, [isFirstViewShown, sections])
  return ready
}
