import { device } from '@/app/core/device/device'
import { wait } from '@/app/utils/time/wait'
import { ZuviLatLng } from '../data/models/zuvi_lat_lng'

/** How long the phone may look for its position before the customer is asked to choose a place. */
export const longestSearchMs = 10_000

/** How long a map may wait for it. */
const longestPauseMs = 1000

/** An answer within this time came from the phone and not from the customer: it has refused for good. */
const fastestAnswerMs = 500

/** Where the customer is, who may have to allow the phone to tell, be it in its settings. */
export async function findPosition(): Promise<ZuviLatLng | undefined> {
  return (await isAllowedByCustomer()) ? within(longestSearchMs, readPosition()) : undefined
}

/** Where the customer is as far as the phone knows it soon, without asking anybody. */
export async function findPositionSoon(): Promise<ZuviLatLng | undefined> {
  if (!(await isPositionAllowed())) return undefined
  return (await within(longestPauseMs, readPosition())) ?? readLastPosition()
}

/** The last known position will do, which is there at once. */
export async function findFirstPosition(): Promise<ZuviLatLng> {
  const last = await readLastPosition()
  const current = readPosition()
  if (!last) return current
  // The phone has looked for it, and knows it at the next start.
  current.catch(() => {})
  return last
}

export async function isPositionAllowed(): Promise<boolean> {
  return (await device.location.isServiceEnabled()) && device.location.isPermissionGranted()
}

export const readPosition = async () => new ZuviLatLng(await device.location.getCurrentPosition())

async function readLastPosition(): Promise<ZuviLatLng | undefined> {
  const last = await device.location.getLastKnownPosition()
  return last && new ZuviLatLng(last)
}

async function isAllowedByCustomer(): Promise<boolean> {
  const { location } = device
  if (!(await location.isServiceEnabled())) {
    await visitSettings(() => location.openLocationSettings())
    if (!(await location.isServiceEnabled())) return false
  }
  if (await location.isPermissionGranted()) return true
  const asked = performance.now()
  const answer = await location.requestPermission()
  if (answer === 'granted' || performance.now() - asked >= fastestAnswerMs) return answer === 'granted'
  await wait(fastestAnswerMs)
  await visitSettings(() => location.openAppSettings())
  return location.isPermissionGranted()
}

/** Resolves when the customer is back. */
async function visitSettings(open: () => Promise<void>): Promise<void> {
  const returned = new Promise<void>((resolve) => {
    const stop = device.lifecycle.listen((state) => {
      if (state !== 'resumed') return
      stop()
      resolve()
    })
  })
  await open()
  await Promise.race([returned, wait(longestSearchMs)])
  // Not every phone has such settings.
  if (device.lifecycle.state !== 'resumed') await returned
}

/** What comes later, or not at all, is not found. */
const within = <T>(ms: number, search: Promise<T>): Promise<T | undefined> =>
  Promise.race([search, wait(ms).then(() => undefined)]).catch(() => undefined)
