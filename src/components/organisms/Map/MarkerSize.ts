/** In pixels, unless the units say otherwise. The map script compares sizes by `equals`. */
export class MarkerSize {
  constructor(
    readonly width: number,
    readonly height: number,
    readonly widthUnit?: string,
    readonly heightUnit?: string,
  ) {}

  equals(other: MarkerSize | null) {
    return other?.width === this.width && other.height === this.height
  }
}
