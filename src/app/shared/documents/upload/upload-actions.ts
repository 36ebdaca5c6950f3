import type { ActionSheetButton } from '@ionic/angular';
import { cameraOutline, closeOutline, documentOutline, eyeOutline, imagesOutline, trashOutline } from 'ionicons/icons';
import type { ValueOf } from '#core/common/values/value-of';

export const UploadAction = {
  Preview: 'preview',
  DesktopUpload: 'desktop-upload',
  Files: 'files',
  Camera: 'camera',
  Gallery: 'gallery',
  Remove: 'remove',
  Cancel: 'cancel',
} as const;
export type UploadAction = ValueOf<typeof UploadAction>;

const buttons: Record<UploadAction, { text: string; icon: string; role?: string }> = {
  preview: { text: 'tk.general.uploadFileComponent.viewOption', icon: eyeOutline },
  'desktop-upload': { text: 'tk.uploadFile', icon: documentOutline },
  files: { text: 'tk.uploadFile', icon: documentOutline },
  camera: { text: 'picturesource.camera', icon: cameraOutline },
  gallery: { text: 'picturesource.gallery', icon: imagesOutline },
  remove: { text: 'tk.delete', icon: trashOutline, role: 'destructive' },
  cancel: { text: 'tk.cancel', icon: closeOutline, role: 'cancel' },
};

/** The entries of a menu whose choice is the action. */
export function uploadButtons(
  actions: readonly UploadAction[],
  translate: (key: string) => string,
): ActionSheetButton<UploadAction>[] {
  return actions.map((action) => ({ ...buttons[action], text: translate(buttons[action].text), data: action }));
}
