import { EquipmentType, VehicleType } from '#core/common/work/job-kinds';
import type { Glyph } from '#design-system/icon/glyphs';

interface Kind<Type, IconName> {
  readonly type: Type;
  readonly icon: IconName;
  /** Key of its name. */
  readonly translationKey: string;
}
/** `icon` is a pictogram. */
export type VehicleKind = Kind<VehicleType, Glyph>;
/** `icon` is the name of a picture in assets/images. */
export type EquipmentKind = Kind<EquipmentType, string>;

export const vehicleCatalogue: readonly VehicleKind[] = [
  { type: VehicleType.Car, icon: 'car', translationKey: 'vehicles.car' },
  { type: VehicleType.Motor, icon: 'motorcycle', translationKey: 'vehicles.motor' },
  { type: VehicleType.Bike, icon: 'bicycle', translationKey: 'vehicles.bike' },
  { type: VehicleType.Scooter, icon: 'moped', translationKey: 'vehicles.scooter' },
];
export const equipmentCatalogue: readonly EquipmentKind[] = [
  { type: EquipmentType.Laptop, icon: 'equipment-laptop', translationKey: 'equipment.laptop' },
  { type: EquipmentType.Tablet, icon: 'equipment-tablet', translationKey: 'equipment.tablet' },
  { type: EquipmentType.Camera, icon: 'equipment-camera', translationKey: 'equipment.camera' },
  { type: EquipmentType.VideoCamera, icon: 'equipment-video-camera', translationKey: 'equipment.videoCamera' },
  { type: EquipmentType.SafetyShoes, icon: 'equipment-safety-shoes', translationKey: 'equipment.safetyShoes' },
  { type: EquipmentType.Headset, icon: 'equipment-headset', translationKey: 'equipment.headset' },
];
