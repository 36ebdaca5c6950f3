interface ShowcaseTileOptions {
  titleColor?: string;
  /** Two colours with a comma between them, laid over the picture. */
  backgroundGradient?: string;
}

interface ShowcaseTileButtonOptions {
  /** Class names of one pictogram: a weight and a name. */
  buttonIcon?: string;
  /** Filled in the brand's colour in place of translucent white. */
  secondaryButton: boolean;
}

export interface ShowcaseTileConfig extends ShowcaseTileOptions, Partial<ShowcaseTileButtonOptions> {
  title: string;
  description: string;
  backgroundImageUrl: string;
  /** The label of the button; a tile without one has no button. */
  button?: string;
  clickFunction?: () => void;
}

export const defaultShowcaseTileOptions: ShowcaseTileOptions = {
  titleColor: undefined,
  backgroundGradient: undefined,
};

export const defaultShowcaseTileButtonOptions: ShowcaseTileButtonOptions = {
  buttonIcon: undefined,
  secondaryButton: false,
};
