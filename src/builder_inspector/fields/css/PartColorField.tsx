import { inspectorTexts } from '@/core/i18n/resources/en/manager.visualBuilder.inspector'
import { useTexts } from '@/core/i18n/useTexts'
import { ColorField } from '../ColorField'
import { SliderField } from '../SliderField'
import { readColor } from './readColor'

interface Props<Value> {
  value: Value
  onChange: (value: Value) => void
}

/** The color inside a shadow or gradient. Half a color would make the whole value unreadable, so it is not reported. */
export function PartColorField({ label, value, onChange }: Props<string> & { label: string }) {
  function report(text: string) {
    const color = readColor(text)
    if (color) onChange(color.hex)
  }
  return <ColorField label={label} value={value} onChange={report} />
}

export function OpacitySlider({ label, ...slider }: Props<number> & { label?: string }) {
  const { opacity } = useTexts(inspectorTexts).css
  return <SliderField {...slider} label={label ?? opacity} caption={opacity} step={0.05} />
}
