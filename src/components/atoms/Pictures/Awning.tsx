const getStripes = (start: number) =>
  Array.from({ length: 11 }, (_, index) => `M${start + 48 * index}-200h24v216a12 12 0 0 1-24 0z`)

/** Where things are sold. It goes on to both sides. */
export const Awning = ({ color }: { color: 'primary' | 'secondary' }) => (
  <>
    <path className={`illustration_${color}`} d={getStripes(-192).join('')} />
    <path className="illustration_white" d={getStripes(-216).join('')} />
  </>
)
