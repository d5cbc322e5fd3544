// Stand-in for the video vendor's browser client: the same API, built on WebRTC.
(() => {
  const platform = new URL(document.currentScript.src).origin;
  const newId = () => crypto.randomUUID();

  // Tests run both sides of several calls on one machine, so their pictures are small.
  const picture = navigator.webdriver
    ? { width: 160, height: 120, frameRate: 5 }
    : { width: 640, height: 480, frameRate: 20 };

  class Emitter {
    #listeners = [];

    on(name, listener) {
      this.#listeners.push([name, listener]);
    }

    emit(name, event) {
      for (const [wanted, listener] of this.#listeners)
        if (wanted === name) listener({ type: name, ...event });
    }
  }

  /** The local description with all ICE candidates, so that one message is enough. */
  async function describe(connection) {
    await connection.setLocalDescription();
    while (connection.iceGatheringState !== 'complete') {
      await new Promise((changed) => {
        connection.addEventListener('icegatheringstatechange', changed, { once: true });
      });
    }
    return connection.localDescription;
  }

  function playerOf(media, muted) {
    const element = document.createElement('video');
    Object.assign(element, { autoplay: true, playsInline: true, muted, srcObject: media });
    return element;
  }

  class Publisher extends Emitter {
    streamId = newId();
    senders = new Set();
    media = new MediaStream();

    constructor({ name = '', facingMode = 'user', publishAudio = true, publishVideo = true, ...sources }) {
      super();
      Object.assign(this, { name, facingMode, hasAudio: publishAudio, hasVideo: publishVideo, sources });
    }

    async open() {
      const { audioSource, videoSource } = this.sources;
      if (videoSource instanceof MediaStreamTrack) this.media = new MediaStream([videoSource]);
      else {
        this.media = await navigator.mediaDevices.getUserMedia({
          audio: audioSource !== false,
          video: { facingMode: this.facingMode, ...picture },
        });
      }
      if (this.isOver) return this.destroy();
      this.publishAudio(this.hasAudio);
      this.publishVideo(this.hasVideo);
      this.element = playerOf(this.media, true);
      this.emit('videoElementCreated', { element: this.element });
    }

    publishAudio(isOn) {
      this.#set('hasAudio', isOn, this.media.getAudioTracks());
    }

    publishVideo(isOn) {
      this.#set('hasVideo', isOn, this.media.getVideoTracks());
    }

    #set(property, isOn, tracks) {
      this[property] = isOn;
      for (const track of tracks) track.enabled = isOn;
      this.emit('change', { changedProperty: property, newValue: isOn });
    }

    /** Switches to the other camera. Stops the current one first, because many phones can open only one at a time. */
    async cycleVideo() {
      const [old] = this.media.getVideoTracks();
      old.stop();
      this.facingMode = this.facingMode === 'user' ? 'environment' : 'user';
      const fresh = await navigator.mediaDevices.getUserMedia({
        video: { facingMode: this.facingMode, ...picture },
      });
      const [track] = fresh.getVideoTracks();
      track.enabled = this.hasVideo;
      this.media.removeTrack(old);
      this.media.addTrack(track);
      for (const sender of this.senders) if (sender.track?.kind === 'video') await sender.replaceTrack(track);
    }

    get stream() {
      const { streamId, name, hasAudio, hasVideo } = this;
      const { width = 640, height = 480 } = this.media.getVideoTracks()[0]?.getSettings() ?? {};
      return { streamId, name, hasAudio, hasVideo, videoDimensions: { width, height } };
    }

    destroy() {
      this.isOver = true;
      for (const track of this.media.getTracks()) track.stop();
      this.emit('destroyed');
    }
  }

  class Session extends Emitter {
    #connections = new Map();
    #subscribers = new Map();
    #streams = new Map();

    constructor(id) {
      super();
      this.sessionId = id;
    }

    connect(token, done = () => {}) {
      const socket = new WebSocket(
        `${platform.replace('http', 'ws')}/video/${this.sessionId}?token=${token}`,
      );
      this.#socket = socket;
      socket.onmessage = ({ data }) => {
        const message = JSON.parse(data);
        if (message.kind === 'welcome') {
          this.isConnected = true;
          done();
          this.emit('sessionConnected');
        }
        this.#handle(message);
      };
      socket.onclose = () => {
        if (this.isConnected) this.#end('networkDisconnected');
        else done({ name: 'OT_CONNECT_FAILED', message: 'The platform does not let this caller in.' });
      };
      addEventListener('offline', this.#onOffline);
    }

    #socket;
    #onOffline = () => this.#end('networkDisconnected');
    #send = (message) =>
      this.#socket?.readyState === WebSocket.OPEN && this.#socket.send(JSON.stringify(message));

    async #handle({ kind, stream, streams, streamId, changedProperty, newValue, from, data, page }) {
      if (kind === 'welcome') for (const each of streams) this.#add(each);
      if (kind === 'streamCreated') this.#add(stream);
      if (kind === 'streamPropertyChanged') {
        const changed = this.#streams.get(streamId);
        if (!changed) return;
        changed[changedProperty] = newValue;
        this.emit(kind, { stream: changed, changedProperty, newValue });
      }
      if (kind === 'streamDestroyed') this.#remove(streamId);
      if (kind === 'signal') await this.#negotiate(from, data);
      if (kind === 'stage') this.#draw(page);
    }

    #add(stream) {
      this.#streams.set(stream.streamId, stream);
      this.emit('streamCreated', { stream });
    }

    #remove(streamId) {
      const stream = this.#streams.get(streamId);
      if (!stream) return;
      this.#streams.delete(streamId);
      this.emit('streamDestroyed', { stream, reason: 'clientDisconnected' });
    }

    publish(publisher, done = () => {}) {
      this.publisher = publisher;
      const announce = () => this.#send({ kind: 'publish', stream: publisher.stream });
      publisher.on('change', (change) => this.#send({ ...change, kind: 'change' }));
      publisher.on('destroyed', () => this.#send({ kind: 'unpublish' }));
      if (publisher.element) announce();
      else publisher.on('videoElementCreated', announce);
      done();
      return publisher;
    }

    subscribe(stream, _target, _properties, done = () => {}) {
      const subscriber = Object.assign(new Emitter(), { id: newId(), stream });
      this.#subscribers.set(subscriber.id, subscriber);
      this.#requestOffer(subscriber);
      done();
      return subscriber;
    }

    unsubscribe({ id }) {
      this.#subscribers.delete(id);
      this.#connections.get(id)?.close();
      this.#connections.delete(id);
    }

    #requestOffer({ id, stream }) {
      this.#send({ kind: 'signal', to: stream.owner, data: { id, wantsOffer: true } });
    }

    /** The publisher sends an offer to each subscriber who asks for its stream. */
    async #negotiate(from, { id, wantsOffer, offer, answer }) {
      const reply = (data) => this.#send({ kind: 'signal', to: from, data: { id, ...data } });
      if (wantsOffer && this.publisher) {
        const connection = this.#connect(id);
        const { media, senders } = this.publisher;
        for (const track of media.getTracks()) senders.add(connection.addTrack(track, media));
        reply({ offer: await describe(connection) });
      }
      if (answer) await this.#connections.get(id)?.setRemoteDescription(answer);
      const subscriber = this.#subscribers.get(id);
      if (!offer || !subscriber) return;
      const connection = this.#connect(id);
      const media = new MediaStream();
      connection.ontrack = ({ track }) => media.addTrack(track);
      connection.onconnectionstatechange = () => {
        if (connection.connectionState === 'failed') this.#requestOffer(subscriber);
      };
      await connection.setRemoteDescription(offer);
      reply({ answer: await describe(connection) });
      subscriber.emit('videoElementCreated', { element: playerOf(media, false) });
    }

    #connect(id) {
      this.#connections.get(id)?.close();
      const connection = new RTCPeerConnection();
      this.#connections.set(id, connection);
      return connection;
    }

    /** Opens the page that draws the automatic professional, in an invisible frame. */
    #draw(page) {
      if (this.#page === page) return;
      this.#page = page;
      this.#frame?.remove();
      if (!page) return;
      this.#frame = document.createElement('iframe');
      Object.assign(this.#frame, {
        src: platform + page,
        title: 'Professional',
        tabIndex: -1,
        ariaHidden: true,
      });
      this.#frame.style.cssText =
        'position:fixed;width:1px;height:1px;border:0;opacity:0;pointer-events:none';
      document.body.append(this.#frame);
    }

    #page = null;
    #frame;

    disconnect() {
      this.#end('clientDisconnected');
    }

    #end(reason) {
      if (this.isOver) return;
      this.isOver = true;
      removeEventListener('offline', this.#onOffline);
      this.#socket?.close();
      this.#frame?.remove();
      for (const connection of this.#connections.values()) connection.close();
      for (const streamId of [...this.#streams.keys()]) this.#remove(streamId);
      this.emit('sessionDisconnected', { reason });
    }
  }

  window.OT = {
    initSession: (_key, id) => new Session(id),
    initPublisher(_target, properties, done = () => {}) {
      const publisher = new Publisher(properties);
      publisher.open().then(() => done(), done);
      return publisher;
    },
  };
})();
