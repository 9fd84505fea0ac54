import { useEffect, useRef, useState, type ReactNode } from 'react'

/** Where a value stands at a frame, and the handles of the curve on which it goes on to the next key. */
interface Key {
  t: number
  s: number[]
  o?: { x: number[]; y: number[] }
  i?: { x: number[]; y: number[] }
}
type Value = { a: 0; k: number | number[] } | { a: 1; k: Key[] }
type Shape =
  | { ty: 'gr'; it: Shape[] }
  | { ty: 'tr'; p?: Value; r?: Value; s?: Value; a?: Value }
  | { ty: 'el' | 'rc'; p: { k: number[] }; s: { k: number[] }; r?: { k: number } }
  | { ty: 'sh'; ks: { k: { v: number[][]; i: number[][]; o: number[][] } } }
  | { ty: 'fl' }

export interface Film {
  w: number
  h: number
  /** Frames a second, and in all. */
  fr: number
  op: number
  layers: { shapes: Shape[] }[]
}

interface ShapeFilmProps {
  film: Film
  width: number | string
  height: number | string
  color: string
  /** What a screen reader says; without it the film is mere decoration. */
  label?: string
}

/**
 * Plays a film of closed shapes that move, turn and stretch, all in one colour. The app's own mark is one. It shows while
 * the app starts, which the player for all films would hold up by its weight.
 */
export function ShapeFilm({ film, width, height, color, label }: ShapeFilmProps) {
  const { w, h, fr, op, layers } = film
  const picture = useRef<SVGSVGElement>(null)
  // Out of sight it would keep the phone drawing.
  const [isInSight, setIsInSight] = useState(false)
  useEffect(() => {
    const observer = new IntersectionObserver((entries) => setIsInSight(entries.at(-1)!.isIntersecting))
    observer.observe(picture.current!)
    return () => observer.disconnect()
  }, [])

  const draw = (shapes: readonly Shape[]): ReactNode => {
    const content = shapes.map((shape, index) => <g key={index}>{drawShape(shape)}</g>)
    const changes = shapes.find((shape) => shape.ty === 'tr')
    if (!changes) return content
    return changeOrder.reduce(
      (inner, name) => (
        <Changed value={changes[name]} toTransform={transforms[name]} frames={op} rate={fr} isMoving={isInSight}>
          {inner}
        </Changed>
      ),
      <>{content}</>,
    )
  }
  const drawShape = (shape: Shape): ReactNode => {
    if (shape.ty === 'gr') return draw(shape.it)
    if (shape.ty === 'sh') return <path d={outline(shape.ks.k)} />
    if (shape.ty !== 'el' && shape.ty !== 'rc') return null
    const [x = 0, y = 0] = shape.p.k
    const [width = 0, height = 0] = shape.s.k
    const radius = shape.ty === 'el' ? width / 2 : shape.r?.k
    return <rect x={x - width / 2} y={y - height / 2} width={width} height={height} rx={radius} />
  }
  return (
    <svg
      ref={picture}
      viewBox={`0 0 ${w} ${h}`}
      style={{ width, height }}
      fill={color}
      role={label ? 'img' : undefined}
      aria-label={label}
      aria-hidden={!label}
    >
      {draw(layers.flatMap(({ shapes }) => shapes))}
    </svg>
  )
}

/** What a group's changes do: its place, turn and stretch, and the point around which it is turned and stretched. */
const transforms = {
  p: ([x, y]: readonly number[]) => `translate(${x}px, ${y}px)`,
  r: ([angle]: readonly number[]) => `rotate(${angle}deg)`,
  s: ([x, y]: readonly number[]) => `scale(${x}%, ${y}%)`,
  a: ([x = 0, y = 0]: readonly number[]) => `translate(${-x}px, ${-y}px)`,
}
/** From the inner to the outer. */
const changeOrder = ['a', 's', 'r', 'p'] as const

interface ChangedProps {
  value: Value | undefined
  frames: number
  rate: number
  toTransform: (value: readonly number[]) => string
  isMoving: boolean
  children: ReactNode
}

function Changed({ value, frames, rate, toTransform, isMoving, children }: ChangedProps) {
  const group = useRef<SVGGElement>(null)
  useEffect(() => {
    if (!isMoving || value?.a !== 1 || matchMedia('(prefers-reduced-motion: reduce)').matches) return
    const steps = value.k.map(({ t, s, o, i }) => ({
      offset: t / frames,
      transform: toTransform(s),
      easing: o && i ? `cubic-bezier(${[o.x, o.y, i.x, i.y].join()})` : 'linear',
    }))
    // Before its first key and after its last one, a value rests.
    const rests = [{ ...steps[0]!, offset: 0, easing: 'linear' }, ...steps, { ...steps.at(-1)!, offset: 1 }]
    const animation = group.current!.animate(rests, { duration: (frames / rate) * 1000, iterations: Infinity })
    return () => animation.cancel()
  }, [value, toTransform, frames, rate, isMoving])
  if (!value) return children
  const first = value.a === 1 ? value.k[0]!.s : [value.k].flat()
  return (
    <g ref={group} style={{ transform: toTransform(first) }}>
      {children}
    </g>
  )
}

/** The curve through the points, each with its handles on the way in and out. */
function outline({ v: points, i: before, o: after }: { v: number[][]; i: number[][]; o: number[][] }): string {
  const add = (a: number[], b: number[]) => a.map((number, axis) => number + b[axis]!).join(' ')
  const curves = points.map((point, index) => {
    const next = (index + 1) % points.length
    return `C${add(point, after[index]!)} ${add(points[next]!, before[next]!)} ${points[next]!.join(' ')}`
  })
  return `M${points[0]!.join(' ')}${curves.join('')}Z`
}
