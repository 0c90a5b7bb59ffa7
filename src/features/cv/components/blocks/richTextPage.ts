/**
 * The page of the rich-text editor. It loads nothing, and no markup inside it can run: its policy allows the one script below.
 * Messages go both ways as JSON, see RichTextEditor. Old phones open it with the browser of their time.
 */
export const richTextPage = `<!doctype html>
<html lang="vi">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src https: http:; font-src data:; style-src 'unsafe-inline'; script-src 'nonce-editor'">
<style>
  html, body { height: 100%; margin: 0; -webkit-text-size-adjust: none; }
  main { box-sizing: border-box; min-height: 100%; padding: 4px 16px 16px; }
  #text {
    box-sizing: border-box; min-height: 100px; padding: 8px 12px; border: 1px solid #E6E7E8; border-radius: 4px; outline: 0;
    font: 16px/24px Inter, system-ui, -apple-system, Roboto, sans-serif; color: #263A4D; caret-color: #00b14f; overflow-wrap: anywhere;
  }
  #text:focus { border-color: #00b14f; }
  #text.empty::before { content: attr(data-placeholder); float: left; height: 0; color: #B3B8BD; pointer-events: none; }
  #text p { margin: 0 0 8px; }
  #text ul, #text ol { margin: 0 0 8px; padding-left: 24px; }
  #text img { max-width: 100%; }
</style>
<body>
<main><div id="text" contenteditable="true" role="textbox" aria-multiline="true" autocapitalize="sentences"></div></main>
<script nonce="editor">
  const text = document.getElementById('text');
  const actions = ['bold', 'italic', 'underline', 'justifyLeft', 'justifyCenter', 'justifyRight', 'justifyFull', 'insertUnorderedList', 'insertOrderedList'];
  const say = message => {
    const words = JSON.stringify(message);
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(words);
    else parent.postMessage(words, '*');
  };

  // Only text and its look may enter or leave. Unknown elements give way to what they hold.
  const dropped = 'script,style,iframe,frame,frameset,object,embed,applet,template,noscript,link,meta,base,title,form,input,button,select,textarea,svg,math,audio,video,canvas';
  const known = 'a,b,blockquote,br,code,div,em,font,h1,h2,h3,h4,h5,h6,hr,i,img,li,ol,p,pre,s,span,strike,strong,sub,sup,table,tbody,td,th,thead,tr,u,ul';
  const shape = ['text-align', 'font-weight', 'font-style', 'text-decoration-line'];
  const look = [...shape, 'color', 'background-color', 'font-size'];
  const isSafe = (name, value) =>
    name === 'href' ? /^(https?:\\/\\/|mailto:|tel:)/i.test(value) : name === 'src' ? /^https?:\\/\\//i.test(value) : ['align', 'alt', 'color', 'colspan', 'rowspan', 'start'].includes(name);
  function clean(parent, styles) {
    for (const node of [...parent.childNodes]) {
      if (node.nodeType === Node.TEXT_NODE) continue;
      if (node.nodeType !== Node.ELEMENT_NODE || node.matches(dropped)) { node.remove(); continue; }
      clean(node, styles);
      if (!node.matches(known)) { node.replaceWith(...node.childNodes); continue; }
      const style = styles.filter(name => node.style.getPropertyValue(name)).map(name => name + ': ' + node.style.getPropertyValue(name)).join('; ');
      for (const { name, value } of [...node.attributes]) if (!isSafe(name, value.trim())) node.removeAttribute(name);
      if (style) node.setAttribute('style', style);
    }
    return parent;
  }
  const parse = (html, styles) => clean(new DOMParser().parseFromString(html, 'text/html').body, styles);

  const isEmpty = () => !text.textContent.trim() && !text.querySelector('img, hr');
  const markEmpty = () => text.classList.toggle('empty', isEmpty() && !text.querySelector('li'));
  const read = () => (isEmpty() ? '' : clean(text.cloneNode(true), look).innerHTML);

  let isChanged = false;
  const tellText = () => isChanged && say({ html: read() });
  text.addEventListener('input', () => { isChanged = true; markEmpty(); tellText(); });
  text.addEventListener('focus', () => say({ focused: true }));
  text.addEventListener('blur', () => say({ focused: false }));
  text.addEventListener('drop', event => event.preventDefault());
  text.addEventListener('paste', event => {
    const html = event.clipboardData.getData('text/html');
    if (!html) return;
    event.preventDefault();
    document.execCommand('insertHTML', false, parse(html, shape).innerHTML);
  });

  let active = '';
  function tellActive() {
    const now = actions.filter(action => document.queryCommandState(action));
    if (active !== String(now)) say({ active: now });
    active = String(now);
  }
  document.addEventListener('selectionchange', tellActive);

  // The keyboard takes half of the page.
  addEventListener('resize', () => {
    const selection = getSelection();
    if (document.activeElement !== text || !selection.rangeCount) return;
    const { focusNode } = selection;
    const line = selection.getRangeAt(0).getClientRects()[0] || (focusNode.nodeType === Node.TEXT_NODE ? focusNode.parentNode : focusNode).getBoundingClientRect();
    if (line.bottom > innerHeight) scrollBy(0, line.bottom - innerHeight + 16);
  });

  function focusAtEnd() {
    text.focus();
    getSelection().selectAllChildren(text);
    getSelection().collapseToEnd();
  }
  // Below a short text is still the place to write. iPhones tell of a press only where something within the body waits for it.
  text.parentNode.addEventListener('click', event => text.contains(event.target) || focusAtEnd());

  const does = {
    open: ({ html, label, placeholder }) => {
      text.setAttribute('aria-label', label);
      text.dataset.placeholder = placeholder;
      text.textContent = '';
      text.append(...parse(html, look).childNodes);
      isChanged = false;
      markEmpty();
    },
    font: address => new FontFace('Inter', 'url(' + address + ')').load().then(face => document.fonts.add(face)),
    focus: focusAtEnd,
    blur: () => text.blur(),
    act: action => { document.execCommand(action); tellActive(); },
    give: () => { tellText(); say({ given: true }); },
  };
  window.receive = words => {
    const [name, detail] = JSON.parse(words);
    does[name](detail);
  };
  addEventListener('message', ({ source, data }) => source === parent && source !== window && receive(data));
  document.execCommand('styleWithCSS', false, false);
  document.execCommand('defaultParagraphSeparator', false, 'div');
  say({ ready: true });
</script>
`;
