import { makeAutoObservable, observableRef } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import type { RequestSettings } from '@/core/api/http';
import { showError } from '@/core/banner';
import { config } from '@/core/config';
import { LoadingState, type Languages } from '@/core/enums';
import { errorBodyOf, showFailure } from '@/core/failure';
import type { Id } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import { load } from '@/core/operation';
import { PaginatedEntity } from '@/core/PaginatedEntity';
import { PersistedRecord } from '@/core/persistence';
import { isText, type StaticText } from '@/core/texts';

const TEXTS_TIMEOUT = 100_000;
/** For somebody who waits with a finger on the button. */
const NEXT_TEXTS_TIMEOUT = 10_000;
const HOME_CARDS_INITIAL_PAGE_SIZE = 50;
const HOME_CARDS_SCROLL_PAGE_SIZE = 50;

/** A card of the home feed, kept as the server sends it. */
type HomeCard = Record<string, unknown>;

export interface GalleryItem {
  imageURL: string;
  /** Only videos have one; their picture is the cover. */
  videoURL?: string;
}

/** Whose pictures the gallery shows, by the names in the request; all of the club's without any. */
type GalleryFilter = Record<string, Id | undefined>;

/**
 * The server's texts, from which the translation table is built, the feed of home cards and the
 * club's gallery.
 */
class HomeStore {
  StaticText: StaticText[] | undefined = undefined;
  /** Whether the translation table of the current language is installed. */
  languageState = LoadingState.IDLE;
  /** The last page of the feed. */
  homeObservable: HomeCard[] = [];
  homeList = this.buildHomeList();
  gallery: GalleryItem[][] = [];
  galleryLoading = false;
  galleryFailed = false;
  /** The filter whose pictures are held, and that of the last request. */
  private heldFilter: string | undefined = undefined;
  private askedFilter = '';
  /** How often the texts were let go of, by which late answers in the old language are told. */
  private textResets = 0;
  /** Those with which the app starts in another language. */
  private nextTexts: StaticText[] = [];

  constructor() {
    // Hundreds of texts that are only ever replaced together.
    makeAutoObservable(this, { StaticText: observableRef }, { autoBind: true });
  }

  /** Takes up what the phone has kept of the feed. */
  startFromStorage(): void {
    this.homeList = this.buildHomeList();
  }

  async getLanguage(): Promise<StaticText[]> {
    const { textResets } = this;
    try {
      const data = await askForTexts({ timeout: TEXTS_TIMEOUT });
      if (textResets === this.textResets) this.StaticText = data;
      return data;
    } catch (failure) {
      // Without texts there are no words for a failure that the server doesn't explain.
      showError(errorBodyOf(failure)?.message);
      throw failure;
    }
  }

  /** Before a change of language, after which the line may be gone. */
  async prepareTexts(language: Languages): Promise<void> {
    const headers = { 'Accept-Language': language };
    this.nextTexts = await askForTexts({ headers, timeout: NEXT_TEXTS_TIMEOUT });
  }

  /** Lets go of the texts before the language changes; the next start asks for those that it lacks. */
  resetStaticText(): Promise<void> {
    this.textResets += 1;
    const { nextTexts } = this;
    this.nextTexts = [];
    return homeRecord.clearStoreObservable('StaticText', nextTexts);
  }

  async getList(size: number, page: number): Promise<HomeCard[]> {
    try {
      const { data } = await Connections.tavrosaAxios.httpGet<Body<HomeCard[]>>(Endpoints.getHome, {
        params: { size, page, ...(!memberStore.isLoggedIn && { privacy: 'public' }) },
      });
      this.homeObservable = data;
      return data;
    } catch (failure) {
      showFailure(failure);
      throw failure;
    }
  }

  clearHomeTiles(): Promise<void> {
    return homeRecord.clearStoreObservable('homeObservable', []);
  }

  /** The pictures, unless they are others than those asked for last. */
  get askedGallery(): GalleryItem[][] | undefined {
    return this.heldFilter === this.askedFilter ? this.gallery : undefined;
  }

  getAllGalleries(filter: GalleryFilter = {}): Promise<void> {
    const asked = JSON.stringify(filter);
    this.askedFilter = asked;
    this.galleryFailed = false;
    return load(
      this,
      'galleryLoading',
      () =>
        Connections.tavrosaAxios.httpGet<Body<GalleryItem[]>>(Endpoints.getGallery, {
          params: filter,
        }),
      ({ data }) => {
        this.gallery = this.convertToRowsOfThree(data);
        this.heldFilter = asked;
      },
      failure => {
        this.galleryFailed = true;
        showError(errorBodyOf(failure)?.message);
      },
    );
  }

  convertToRowsOfThree<T>(items: T[]): T[][] {
    return Array.from({ length: Math.ceil(items.length / 3) }, (_, row) =>
      items.slice(row * 3, row * 3 + 3),
    );
  }

  private buildHomeList(): PaginatedEntity<HomeCard> {
    return new PaginatedEntity({
      fetchData: (size, page) => this.getList(size, page),
      initialPageSize: HOME_CARDS_INITIAL_PAGE_SIZE,
      pageSize: HOME_CARDS_SCROLL_PAGE_SIZE,
      dataObservable: this.homeObservable,
    });
  }
}

async function askForTexts(settings: RequestSettings): Promise<StaticText[]> {
  const { data } = await Connections.tavrosaAxios.httpGet<Body<StaticText[]>>(
    `${config.STATIC_TEXT_SERVER_URL}/api/v1/staticText`,
    settings,
  );
  if (!listOf(data).some(isText)) throw new Error('There are no texts');
  return data;
}

export const homeStore = new HomeStore();
export const homeRecord = new PersistedRecord('home', homeStore, ['StaticText', 'homeObservable']);
