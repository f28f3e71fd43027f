import { Slider, type SliderProps } from './Slider'

interface RangeValue {
  lower: number
  upper: number
}

type RangeProps = Omit<SliderProps, 'knobs' | 'onMove'> &
  (
    | { isDualKnobs?: false; value?: number; onChange: (value: number) => void }
    | { isDualKnobs: true; value: RangeValue; onChange: (value: RangeValue) => void }
  )

export const Range = (props: RangeProps) => {
  if (props.isDualKnobs) {
    const { isDualKnobs: _, value, onChange, ...slider } = props
    return (
      <Slider
        {...slider}
        knobs={[value.lower, value.upper]}
        onMove={knobs => onChange({ lower: Math.min(...knobs), upper: Math.max(...knobs) })}
      />
    )
  }
  const { isDualKnobs: _, value = 0, onChange, ...slider } = props
  return <Slider {...slider} knobs={[value]} onMove={([knob = 0]) => onChange(knob)} />
}
