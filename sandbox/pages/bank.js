/* The partner bank's side of the conversation with the app in the frame. */
const frame = document.querySelector('iframe');
const log = document.querySelector('[role=log]');

const note = (direction, message) => {
  const line = document.createElement('li');
  line.textContent = `${direction} ${JSON.stringify(message)}`;
  log.prepend(line);
};

const send = (message) => {
  note('→', message);
  frame.contentWindow.postMessage(JSON.stringify(message), new URL(frame.src).origin);
};

const takePicture = () => {
  const canvas = Object.assign(document.createElement('canvas'), { width: 320, height: 240 });
  const pen = canvas.getContext('2d');
  pen.fillStyle = '#f0c48a';
  pen.fillRect(0, 0, canvas.width, canvas.height);
  return canvas.toDataURL('image/jpeg');
};

const answers = {
  getPicture: () => send({ api: 'getPicture', response: { code: 'OK', status: 'OK', imageData: takePicture() } }),
  close: () => frame.remove(),
};

addEventListener('message', ({ source, data }) => {
  if (source !== frame.contentWindow) return;
  const message = JSON.parse(data);
  note('←', message);
  answers[message.api]?.();
});

document.querySelector('#back').onclick = () => send({ api: 'back' });
document.querySelector('#planning').onclick = () => send({ api: 'navigate', data: { route: 'customer/job-manage' } });
