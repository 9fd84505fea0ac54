import type { AnimationItem } from 'lottie-web'
import { useEffect, useEffectEvent, useRef } from 'react'

interface LottieAnimationProps {
  /** Fetches the file, `() => import('@/assets/lottie/zuvi.json')`. Another file needs another `key`. */
  load: () => Promise<{ default: object }>
  width?: number | string
  height?: number | string
  /** What a screen reader says; without it the animation is mere decoration. */
  label?: string
}

export const loadLottiePlayer = () => import('lottie-web/build/player/lottie_light')

/** Keeps its place while the player and the file are fetched, and rests out of sight and with reduced motion. */
export function LottieAnimation({ load, width, height, label }: LottieAnimationProps) {
  const box = useRef<HTMLDivElement>(null)
  const fetchFile = useEffectEvent(() => load())

  useEffect(() => {
    const container = box.current!
    const reducedMotion = matchMedia('(prefers-reduced-motion: reduce)')
    let animation: AnimationItem | undefined
    let inSight = false
    let closed = false
    const playOrRest = () => (inSight && !reducedMotion.matches ? animation?.play() : animation?.pause())
    const observer = new IntersectionObserver((entries) => {
      inSight = entries.at(-1)!.isIntersecting
      playOrRest()
    })

    async function start() {
      const [{ default: player }, file] = await Promise.all([loadLottiePlayer(), fetchFile()])
      if (closed) return
      // The player writes into what it is given, and the next animation gets the same object.
      const animationData = structuredClone(file.default)
      animation = player.loadAnimation({ container, renderer: 'svg', autoplay: false, animationData })
      observer.observe(container)
      reducedMotion.addEventListener('change', playOrRest)
    }
    // Without a connection the place stays empty: no message is worth an ornament.
    start().catch(() => {})

    return () => {
      closed = true
      observer.disconnect()
      reducedMotion.removeEventListener('change', playOrRest)
      animation?.destroy()
    }
  }, [])

  return (
    <div ref={box} style={{ width, height }} role={label ? 'img' : undefined} aria-label={label} aria-hidden={!label} />
  )
}
