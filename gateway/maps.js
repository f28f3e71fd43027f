// What the app uses of the map script, over a town that doesn't exist.
{
  /** @typedef {{ lat: number, lng: number }} Place */
  /** @typedef {{ url: string, scaledSize?: { width: number, height: number } }} Icon */

  /** Where a place lies on a world that is one unit wide and high. */
  const project = (/** @type {Place} */ { lat, lng }) => {
    // This is the Mercator projection of web maps. Latitude 0 and longitude 0 give x 0.5 and y
    // 0.5; x grows to the east, y to the south. The poles have no finite y.
    const sine = Math.sin((lat * Math.PI) / 180)
    return { x: lng / 360 + 0.5, y: 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI) }
  }

  /** Middle and size. */
  const getRange = (/** @type {number[]} */ values) => {
    const [low, high] = [Math.min(...values), Math.max(...values)]
    return /** @type {const} */ ([(low + high) / 2, high - low])
  }

  // In pixels at any zoom. A block includes its street, so the coloured square is 96 - 9 = 87
  // wide.
  const block = 96
  const street = 9

  // The colour is computed from the block's coordinates alone, so a block keeps it through all
  // redraws; a random one would flicker while dragging. Values below 0.12 give green, those up to
  // 0.3 a darker beige.
  const getBlockColor = (/** @type {number} */ x, /** @type {number} */ y) => {
    const dice = Math.abs(Math.sin(x * 12.9898 + y * 78.233) * 43758.5453) % 1
    if (dice < 0.12) return '#cfe5c3'
    return dice < 0.3 ? '#ebe6dd' : '#f3f0ea'
  }

  // Only collects places; fitBounds works out their range. Returning itself lets calls of extend
  // be chained.
  class LatLngBounds {
    /** @type {Place[]} */
    places = []

    extend(/** @type {Place} */ place) {
      this.places.push(place)
      return this
    }
  }

  // The view is two values: middle, in units of the projected world, and zoom. Changes go through
  // show, which stores both and redraws, so canvas and markers stay in step.
  class TownMap {
    /** @type {Set<Marker>} */
    markers = new Set()
    canvas = document.createElement('canvas')

    /**
     * @param {HTMLElement} element
     * @param {{ center: Place, zoom: number }} options
     */
    constructor(element, { center, zoom }) {
      this.element = element
      this.middle = project(center)
      this.zoom = zoom
      Object.assign(element.style, {
        position: 'relative',
        overflow: 'hidden',
        touchAction: 'none',
      })
      Object.assign(this.canvas.style, { position: 'absolute', width: '100%', height: '100%' })
      element.replaceChildren(this.canvas, this.createControls())
      element.addEventListener('pointermove', ({ buttons, movementX, movementY }) => {
        // A pointer that merely hovers has no buttons pressed.
        if (!buttons) return
        const { x, y } = this.middle
        // Dividing by size turns pixels into world units: at zoom 0, 64 pixels are 64 / 256 =
        // 0.25. The minus makes the town follow the pointer.
        this.show({ x: x - movementX / this.size, y: y - movementY / this.size }, this.zoom)
      })
      // An observer also reports once when it starts, which brings the first drawing.
      new ResizeObserver(() => this.draw()).observe(element)
    }

    /** The world's, in pixels. */
    get size() {
      return 256 * 2 ** this.zoom
    }

    createControls() {
      const controls = document.createElement('div')
      controls.style.cssText = 'position: absolute; inset: auto 10px 24px auto; display: grid'
      for (const [sign, name, step] of /** @type {const} */ ([
        ['+', 'Zoom in', 1],
        ['−', 'Zoom out', -1],
      ])) {
        const button = document.createElement('button')
        button.textContent = sign
        button.ariaLabel = name
        button.style.cssText =
          'width: 40px; height: 40px; font-size: 24px; color: #444; background: #fff'
        button.onclick = () => this.setZoom(this.zoom + step)
        controls.append(button)
      }
      return controls
    }

    setZoom(/** @type {number} */ zoom) {
      this.show(this.middle, zoom)
    }

    panTo(/** @type {Place} */ center) {
      this.show(project(center), this.zoom)
    }

    fitBounds(/** @type {LatLngBounds} */ { places }) {
      const points = places.map(project)
      const [x, width] = getRange(points.map(({ x }) => x))
      const [y, height] = getRange(points.map(({ y }) => y))
      const { clientWidth, clientHeight } = this.element
      // The size that the world may have, in pixels, with one block left free on each side. An
      // element 704 wide and a range of 0.5 give 512 / 0.5 = 1024, so zoom 2 if the height allows
      // it. Rounding down keeps all places in view. A single place has no extent, the division
      // gives Infinity, and the limit of 21 applies.
      const room = Math.min((clientWidth - 2 * block) / width, (clientHeight - 2 * block) / height)
      this.show({ x, y }, Math.min(Math.floor(Math.log2(room / 256)), 21))
    }

    show(/** @type {{ x: number, y: number }} */ middle, /** @type {number} */ zoom) {
      this.middle = middle
      this.zoom = zoom
      this.draw()
    }

    draw() {
      const { clientWidth: width, clientHeight: height } = this.element
      const left = this.middle.x * this.size - width / 2
      const top = this.middle.y * this.size - height / 2
      // Markers are elements above the canvas, so they get their places even if there is no
      // drawing context.
      for (const marker of this.markers) marker.place(this.size, left, top)

      // Setting the size also clears the canvas and resets its transformation. Without that, scale
      // and translate would add up from one drawing to the next.
      Object.assign(this.canvas, {
        width: width * devicePixelRatio,
        height: height * devicePixelRatio,
      })
      const context = this.canvas.getContext('2d')
      if (!context) return
      context.scale(devicePixelRatio, devicePixelRatio)
      // From here on, coordinates are pixels of the world instead of the element, so streets and
      // rivers move along with the view.
      context.translate(-left, -top)
      context.fillStyle = '#fff'
      context.fillRect(left, top, width, height)
      // Starts with the block that the edge cuts: for left 100, that is block 1, which begins at
      // 96.
      for (let x = Math.floor(left / block); x * block < left + width; x += 1) {
        for (let y = Math.floor(top / block); y * block < top + height; y += 1) {
          context.fillStyle = getBlockColor(x, y)
          context.fillRect(x * block, y * block, block - street, block - street)
        }
      }
      this.drawRivers(context, left, top)
    }

    /**
     * @param {CanvasRenderingContext2D} context
     * @param {number} left
     * @param {number} top
     */
    drawRivers(context, left, top) {
      const { clientWidth: width, clientHeight: height } = this.element
      const distance = 7 * block
      context.strokeStyle = '#a9d3e8'
      context.lineWidth = 34
      // Rivers lie at multiples of 672 pixels. The loop goes one distance past the lower edge,
      // because a river swings up to 70 + 25 = 95 pixels upwards and may reach into view from
      // below.
      const first = Math.floor(top / distance) * distance
      for (let y = first; y < top + height + distance; y += distance) {
        context.beginPath()
        // The extra block on both sides keeps the ends of the line out of sight.
        for (let x = left - block; x < left + width + block; x += 8) {
          context.lineTo(x, y + 70 * Math.sin(x / 190) + 25 * Math.sin(x / 67))
        }
        context.stroke()
      }
    }
  }

  class Marker {
    element = document.createElement('button')
    image = document.createElement('img')
    point = { x: 0, y: 0 }
    /** @type {TownMap | null} */
    map = null

    constructor() {
      this.element.append(this.image)
      this.image.alt = ''
      // The translation puts the middle of the lower edge on the point, where a pin has its tip.
      this.element.style.cssText = 'position: absolute; translate: -50% -100%; line-height: 0'
    }

    /** @param {{ position: Place, icon: string | Icon, title?: string, clickable?: boolean }} options */
    setOptions({ position, icon, title = '', clickable = true }) {
      const { url, scaledSize } = typeof icon === 'string' ? { url: icon } : icon
      this.point = project(position)
      this.image.src = url
      if (scaledSize) Object.assign(this.image, scaledSize)
      this.element.title = title
      this.element.disabled = !clickable
      this.element.ariaHidden = `${!clickable}`
      // The new position shows only after a drawing. Before setMap there is no map, and the
      // options just wait.
      this.map?.draw()
    }

    /**
     * Leaves the old map before joining the new one, so that only one map places this marker. With
     * null, it is merely taken off.
     */
    setMap(/** @type {TownMap | null} */ map) {
      this.map?.markers.delete(this)
      this.element.remove()
      this.map = map
      map?.markers.add(this)
      map?.element.append(this.element)
      map?.draw()
    }

    addListener(/** @type {string} */ type, /** @type {() => void} */ listener) {
      this.element.addEventListener(type, listener)
      return { remove: () => this.element.removeEventListener(type, listener) }
    }

    place(/** @type {number} */ size, /** @type {number} */ left, /** @type {number} */ top) {
      // left and top are the view's corner in world pixels: x 0.5 at size 1024 with left 400 gives
      // 112px.
      this.element.style.left = `${this.point.x * size - left}px`
      this.element.style.top = `${this.point.y * size - top}px`
    }
  }

  // The globals have to exist before the callback runs, as it may create a map at once.
  Object.assign(window, { google: { maps: { Map: TownMap, Marker, LatLngBounds } } })
  // currentScript is set only while the script itself runs, so it can't be read later from a
  // listener.
  const { src } = /** @type {HTMLScriptElement} */ (document.currentScript)
  const callback = new URL(src).searchParams.get('callback') ?? ''
  Reflect.get(window, callback)()
}
