/** An address of the legacy protocol. */
export interface LegacyLocation {
  readonly id?: number;
  readonly name?: string | null;
  readonly street: string;
  readonly nr: string;
  readonly bus: string;
  readonly additionalInformation?: string;
  readonly zip: string;
  readonly city: string;
  readonly country: string;
  /** In radians; 0 when the place is not known. */
  readonly latitude: number;
  readonly longitude: number;
  /** In kilometres: how far around the address a candidate accepts work. */
  readonly radius?: number;
  /** "O" for the official address, "W" for one to leave from for work. */
  readonly kind?: string;
  /** The server still has to find out where a Dutch address is. */
  readonly getaddresscoords?: boolean;
}
