import type { OcrPreviewData } from '#candidate/account/scan/ocr-validators';

/** Pictures of both sides, as somebody chose them. */
export interface IdentityUploadData {
  readonly front: string;
  readonly frontBlob: File;
  readonly back: string;
  readonly backBlob: File;
  /** The number of the kind of document, when the way there has settled it. */
  readonly idCardType?: number;
  readonly selectedNationality?: string;
}

/** What a scan read, once the person has checked it. */
export interface OcrIdentityData extends OcrPreviewData {
  readonly fullDocumentFrontImage?: string;
  readonly fullDocumentFrontImageBlob?: File;
  readonly fullDocumentBackImage?: string;
  readonly fullDocumentBackImageBlob?: File;
  readonly faceImage?: string;
  readonly mrzText: string;
  /** The country in three letters. */
  readonly cardIssuer: string;
  readonly idcardtype: number | null;
}

export type IdentityFlowResult =
  | { readonly type: 'cancel' }
  | { readonly type: 'upload-mobile' | 'upload-browser'; readonly data: IdentityUploadData }
  | { readonly type: 'id' | 'passport'; readonly data: OcrIdentityData };
