import { useState } from 'react'
import { SharedUploadBtn } from '@/app/features/courier/presentation/widgets/details/shared_upload_btn'
import { SharedOptimizedImage } from '@/app/shared/presentation/widgets/images/shared_optimized_image'
import warning from '@/assets/icons/warning-grey.png'
import styles from '../kit.module.css'

const box = { width: 100, height: 100, circularProgressColor: 'var(--brand)' }

export default function Images() {
  const [states, setStates] = useState('')
  return (
    <div className={styles.row}>
      <SharedOptimizedImage {...box} url="/stand-in/media/item/empanadas.webp" label="Empanadas" />
      <SharedOptimizedImage
        {...box}
        url="/missing.webp"
        onLoadStateChanged={(state) => setStates((before) => `${before} ${state}`)}
        errorWidget={<img src={warning} alt="Sin foto" width={37} />}
      />
      <output>{states}</output>
      <SharedUploadBtn onPressed={() => {}} />
    </div>
  )
}
