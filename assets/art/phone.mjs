// Draws the mark for Android: "npm run phone" writes its launcher icon, which is the splash's too, and its notifications' sign.
import { writeFileSync } from 'node:fs'
import { zuviDot, zuviLine } from './zuvi_mark.mjs'

const { x, y, radius } = zuviDot
const dot = `M${x - radius},${y}a${radius},${radius} 0,1 0,${2 * radius} 0a${radius},${radius} 0,1 0,${-2 * radius} 0`

/** Launchers cut their icons into any shape, so the mark lies within the inner half of theirs. */
function draw(name, size, room) {
  const drawing = `<?xml version="1.0" encoding="utf-8"?>
<vector xmlns:android="http://schemas.android.com/apk/res/android" android:width="${size}dp" android:height="${size}dp" android:viewportWidth="${72 + 2 * room}" android:viewportHeight="${72 + 2 * room}">
    <group android:translateX="${room}" android:translateY="${room}">
        <path android:pathData="${zuviLine.path}" android:strokeColor="#FFFFFF" android:strokeWidth="${zuviLine.width}" android:strokeLineCap="round" android:strokeLineJoin="round" />
        <path android:pathData="${dot}" android:fillColor="#FFFFFF" />
    </group>
</vector>
`
  writeFileSync(new URL(`../../android/app/src/main/res/drawable/${name}.xml`, import.meta.url), drawing)
}

draw('ic_mark', 108, 36)
draw('ic_notification', 24, 0)
