export interface SystemBarStyle {
  statusBarColor: string
  statusBarIcons: 'light' | 'dark'
  navigationBarColor: string
}

/** The frame that the phone draws around the app. */
export interface SystemBars {
  setStyle(style: SystemBarStyle): Promise<void>
  keepPortrait(): Promise<void>
}

export class BrowserSystemBars implements SystemBars {
  style: SystemBarStyle | undefined

  async setStyle(style: SystemBarStyle): Promise<void> {
    this.style = style
  }

  /** Browsers turn a page only while it fills the screen, and computers never do. */
  async keepPortrait(): Promise<void> {
    const { orientation } = screen as unknown as { orientation: { lock(orientation: string): Promise<void> } }
    await orientation.lock('portrait').catch(() => {})
  }
}
