import { douyin, type HostAudio } from "./host";

const newContext = () => douyin()?.createInnerAudioContext?.() ?? null;

/** Plays sounds with the host's own audio players: three for effects, two for music. */
export const douyinAudio = {
  isMute: false,
  isSoundMute: false,
  isBGMMute: false,
  audioIndex: 0,
  audioContexts: [] as (HostAudio | null)[],
  audioBGM: null as HostAudio | null,
  audioBGM1: null as HostAudio | null,

  playSound(url: string): void {
    if (this.isMute || this.isSoundMute) return;
    this.audioContexts[this.audioIndex] ??= newContext();
    play(this.audioContexts[this.audioIndex], { src: url });
  },

  playBGM(url: string, loop = true, autoplay = true): void {
    if (this.isMute || this.isBGMMute) return;
    this.audioBGM ??= newContext();
    play(this.audioBGM, { src: url, loop, autoplay });
  },

  playBGM1(url: string, loop = true, autoplay = true): void {
    if (this.isMute || this.isBGMMute) return;
    this.audioBGM1 ??= newContext();
    play(this.audioBGM1, { src: url, loop, autoplay });
  },

  BGM_Play(): void {
    this.audioBGM?.play();
  },

  BGM_Pause(): void {
    this.audioBGM?.pause();
  },

  BGM_Stop(): void {
    this.audioBGM?.stop();
  },

  BGM_Play1(): void {
    this.audioBGM1?.play();
  },

  BGM_Pause1(): void {
    this.audioBGM1?.pause();
  },

  onShow(): void {
    douyin()?.onShow?.(() => {
      console.log(" 监听小游戏回到前台的事件");
      if (!this.isMute && !this.isBGMMute) this.BGM_Play();
    });
  },
};

function play(context: HostAudio | null, settings: Partial<HostAudio>): void {
  if (context) Object.assign(context, settings).play();
}
