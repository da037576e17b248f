const COLOURS = ['#2f6f8f', '#8f4a2f', '#3f7a4a'];

const draw = (colour: string, index: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="400"><rect width="600" height="400" fill="${colour}"/><circle cx="${150 * (index + 1)}" cy="200" r="110" fill="#fff" fill-opacity=".3"/></svg>`;

export const pictures = COLOURS.map(
  (colour, index) => `data:image/svg+xml,${encodeURIComponent(draw(colour, index))}`,
);

/** Films a canvas for a moment, so that the player has something to play. */
export async function recordFilm(): Promise<string> {
  const canvas = document.createElement('canvas');
  const pen = canvas.getContext('2d')!;
  const recorder = new MediaRecorder(canvas.captureStream(30), { mimeType: 'video/webm' });
  const recorded = new Promise<Blob>(resolve => {
    recorder.ondataavailable = ({ data }) => resolve(data);
  });
  recorder.start();
  for (let frame = 0; frame < 60; frame += 1) {
    pen.fillStyle = `hsl(${frame * 6} 60% 45%)`;
    pen.fillRect(0, 0, canvas.width, canvas.height);
    await new Promise(requestAnimationFrame);
  }
  recorder.stop();
  return URL.createObjectURL(await recorded);
}
