// Stand-in for the script of the reCAPTCHA service. The platform fills in the outcome of this challenge.
(() => {
  const widget = document.querySelector('.g-recaptcha');
  const call = (callback, value) => window[widget?.dataset[callback]]?.(value);
  const pass = () => call('callback', '{{token}}');

  const askPatient = () => {
    const button = document.createElement('button');
    button.textContent = 'Não sou um robô';
    button.style.cssText = 'width: 100%; padding: 16px; font: 16px sans-serif';
    button.onclick = pass;
    widget.append(button);
  };

  const endings = {
    pass,
    ask: askPatient,
    expire: () => call('expiredCallback'),
    error: () => call('errorCallback'),
    silent: () => {},
  };

  window.grecaptcha = {
    ready: (start) => setTimeout(start),
    execute: () => setTimeout(endings['{{mode}}'], 100),
    reset: () => {},
  };
})();
