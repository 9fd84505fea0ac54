import { useState } from 'react'
import { SharedContainerRadius } from '@/app/shared/presentation/widgets/shared_container_radius'
import { CustomShimmer, ShimmerShape } from '@/app/shared/presentation/widgets/shimmer/custom_shimmer'
import { SharedTabsSwitchButtons, TabSelected } from '@/app/shared/presentation/widgets/tabs/shared_tabs_switch_buttons'
import { CustomWeSlide } from '@/app/shared/presentation/widgets/we_slide/custom_we_slide'
import { WeSlidePositionController } from '@/app/shared/presentation/widgets/we_slide/we_slide_position_controller'
import styles from '../kit.module.css'

export default function TabsAndPanels() {
  const [selected, setSelected] = useState(TabSelected.left)
  return (
    <div className={styles.column}>
      <SharedTabsSwitchButtons
        leftLabel="Disponibles"
        rightLabel="No disponibles"
        selected={selected}
        selectedColor="#0066cc"
        onTapLeft={() => setSelected(TabSelected.left)}
        onTapRight={() => setSelected(TabSelected.right)}
      />
      <SharedContainerRadius outerColor="#6a9eb8" innerColor="#f6f6fb">
        <p style={{ padding: 30 }}>Un panel con esquinas redondas</p>
      </SharedContainerRadius>
      <CustomShimmer>
        <div className={styles.column}>
          <ShimmerShape width={100} height={22} />
          <ShimmerShape width="100%" height={75} borderRadius={16} />
          <ShimmerShape width={171} height={18} />
        </div>
      </CustomShimmer>
      <Slide />
    </div>
  )
}

/** Rises while its list is scrolled, as the panels of the home page do. */
function Slide() {
  const [controller] = useState(() => new WeSlidePositionController())
  return (
    <div style={{ height: 500 }}>
      <CustomWeSlide
        controller={controller}
        minHeight={250}
        maxHeight={450}
        backgroundColor="#0066cc"
        fadeFactor={0.5}
        header={<h3 style={{ height: 280, padding: 30, color: 'white' }}>Detrás del panel</h3>}
        panel={
          <ol
            className={styles.list}
            onScroll={({ currentTarget }) => controller.moveTo(Math.min(1, currentTarget.scrollTop / 100))}
          >
            {Array.from({ length: 30 }, (_, index) => (
              <li key={index}>Comercio</li>
            ))}
          </ol>
        }
      />
    </div>
  )
}
