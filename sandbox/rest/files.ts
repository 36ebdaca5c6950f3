import type { RestHandlers } from './handlers';

export const files: RestHandlers = {
  userTemporaryFilesUploadFile: ({ file }, call) => {
    const fileUrl = call.keep(file);
    return { id: fileUrl.split('/').at(-1)!, fileUrl };
  },
};
