/** A landscape at some hour of the day, in place of a photograph. */
export const getSamplePicture = (hour: number) => {
  // Spreads neighbouring hours over the colour wheel: hour 8 gives 376 % 360 = 16, hour 9 gives
  // 63.
  const hue = (hour * 47) % 360
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120">
    <linearGradient id="a" x2="0" y2="1">
      <stop stop-color="hsl(${hue} 60% 78%)"/><stop offset="1" stop-color="hsl(${hue + 40} 70% 90%)"/>
    </linearGradient>
    <path fill="url(#a)" d="M0 0h120v120H0z"/>
    <circle cx="${30 + ((hour * 13) % 60)}" cy="38" r="13" fill="#fffbe8"/>
    <path fill="hsl(${hue + 20} 35% 55%)" d="M0 84 34 54l26 22 24-30 36 36v38H0z"/>
    <path fill="hsl(${hue + 10} 38% 38%)" d="M0 96c30-14 52 8 78-2s30-8 42-4v30H0z"/>
  </svg>`
  // The markup has to be encoded, because the # in its colours and in url(#a) would otherwise end
  // the address.
  return `data:image/svg+xml,${encodeURIComponent(svg)}`
}
