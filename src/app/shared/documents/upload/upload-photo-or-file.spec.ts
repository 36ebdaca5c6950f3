import { type ComponentFixture, TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { StorageKey } from '#core/common/app/storage-keys';
import { ActionSheetService } from '#core/feedback/action-sheet-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { CameraService } from '#shared/phone/camera-service';
import { FileService } from '#shared/phone/file-service';
import { UploadAction } from './upload-actions';
import { UploadPhotoOrFileComponent } from './upload-photo-or-file';
import { buildUploadedFileInfo } from './uploaded-file-info';

const alertOk = vi.fn();
const openActionSheet = vi.fn();
const pickFiles = vi.fn();
const capturePhoto = vi.fn();
const written = vi.fn();
const changed = vi.fn();
const dialog = document.createElement('input');
let fixture: ComponentFixture<UploadPhotoOrFileComponent>;
let control: UploadPhotoOrFileComponent;

function open(platform: string): void {
  vi.clearAllMocks();
  localStorage.setItem(StorageKey.platform, platform);
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      { provide: ActionSheetService, useValue: { openActionSheet } },
      { provide: BrxAlertService, useValue: { alertOk } },
      { provide: BrxModalService, useValue: {} },
      { provide: CameraService, useValue: { capturePhoto } },
    ],
  });
  TestBed.inject(FileService).pickFiles = pickFiles;
  fixture = TestBed.createComponent(UploadPhotoOrFileComponent);
  control = fixture.componentInstance;
  control.registerOnChange(written);
  control.onFileChanged.subscribe(changed);
}

beforeEach(() => (URL.createObjectURL = () => 'blob:file'));
afterEach(() => localStorage.clear());

const fileOf = (size: number, type = 'image/png') => new File([new Uint8Array(size)], 'scan.png', { type });

describe('in a browser', () => {
  beforeEach(() => open('web'));

  it.each([
    ['a large one', fileOf(10 * 1024 * 1024), 'upload.fileSizeTooBigPicture'],
    ['an empty one', fileOf(0), 'upload.fileSizeTooBigPicture'],
    ['one of another kind', fileOf(5, 'text/html'), 'upload.wrongType'],
  ])('a file is refused with a reason: %s', async (_, file, reason) => {
    await control.onWebChangeFile(file);
    expect(alertOk).toHaveBeenCalledExactlyOnceWith(reason);
    expect([written.mock.calls.length, changed.mock.calls.length, control.state()]).toEqual([0, 1, 'empty']);
  });

  it('a file waits for its upload, and the former one comes back when that fails', async () => {
    fixture.componentRef.setInput('uploadedFile', buildUploadedFileInfo(null, 'https://host/old.png?token=1'));
    expect(control.state()).toBe('uploaded');
    const file = fileOf(5);
    await control.onWebChangeFile(file);
    expect(written).toHaveBeenCalledWith({ url: 'blob:file', blob: file });
    expect([control.state(), control.uploadingFileName()]).toEqual(['uploading', 'scan.png']);
    control.writeValue(null);
    expect([control.state(), control.storedFile()?.fileName]).toEqual(['uploaded', 'old.png']);
  });

  it('a file that is taken back leaves the stored one, unless that can go with it', async () => {
    fixture.componentRef.setInput('uploadedFile', buildUploadedFileInfo(null, 'https://host/old.png'));
    fixture.componentRef.setInput('removable', false);
    await control.onWebChangeFile(fileOf(5));
    control.resetState();
    expect(written).toHaveBeenLastCalledWith(null);
    expect([control.state(), control.storedFile()?.fileName]).toEqual(['uploaded', 'old.png']);
    fixture.componentRef.setInput('removable', true);
    control.resetState();
    expect([control.state(), control.storedFile()]).toEqual(['empty', null]);
  });

  it('the dialog opens at once, ready for the same file', async () => {
    const click = vi.spyOn(dialog, 'click').mockReturnValue();
    await control.openFileActionSheet(dialog);
    expect(click).toHaveBeenCalled();
    expect(openActionSheet).not.toHaveBeenCalled();
  });

  it('the dialog for another file opens with the press, while the menu is still there', () => {
    const click = vi.spyOn(dialog, 'click').mockReturnValue();
    openActionSheet.mockReturnValue(new Promise(() => {}));
    void control.openContextualMenu(dialog);
    const [{ buttons }] = openActionSheet.mock.lastCall!;
    buttons.find(({ data }: { data: string }) => data === UploadAction.DesktopUpload).handler();
    expect(click).toHaveBeenCalled();
  });
});

describe('in the partner bank’s app', () => {
  beforeEach(() => open('ravola-mobile'));

  it('people choose between camera and gallery, and may leave it', async () => {
    fixture.componentRef.setInput('handleFilePicker', false);
    openActionSheet.mockResolvedValue({});
    await control.openFileActionSheet(dialog);
    const [{ buttons }] = openActionSheet.mock.lastCall!;
    expect(buttons.map(({ data }: { data: string }) => data)).toEqual(['camera', 'gallery', 'cancel']);
    expect(changed).not.toHaveBeenCalled();
  });

  it('a picked document is named after its kind', async () => {
    pickFiles.mockResolvedValue({ files: [{ mimeType: 'application/pdf', data: 'aGk=' }] });
    await control.handleActionSheet(UploadAction.Files);
    expect(written.mock.lastCall![0].blob).toMatchObject({ name: 'file.pdf', size: 2, type: 'application/pdf' });
  });

  it('a camera that fails says so and changes nothing', async () => {
    vi.spyOn(console, 'error').mockReturnValueOnce();
    capturePhoto.mockRejectedValue(new Error('Received invalid status for camera: NOK'));
    await control.handleActionSheet(UploadAction.Camera);
    expect(alertOk).toHaveBeenCalledWith('upload.notRead');
    expect(written).not.toHaveBeenCalled();
  });
});
