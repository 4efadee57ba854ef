#include "engine/window.h"

#include <SDL.h>
#include <unistd.h>

#include <algorithm>
#include <chrono>
#include <map>
#include <stdexcept>
#include <thread>

#include "engine/device.h"
#include "engine/display.h"
#include "engine/engine.h"
#include "engine/frame_budget.h"
#include "engine/heap.h"
#include "engine/input.h"
#include "engine/laps.h"
#include "engine/memory_screen.h"
#include "engine/owned.h"
#include "engine/painter.h"
#include "engine/real_time.h"
#include "engine/ui/stage.h"
#include "engine/world/gpu_data.h"
#include "engine/world/gpu_renderer.h"

namespace {

using Clock = std::chrono::steady_clock;

const std::map<SDL_Keycode, Key> keys{{SDLK_ESCAPE, Key::Back},
                                      {SDLK_AC_BACK, Key::Back},
                                      {SDLK_RETURN, Key::Enter},
                                      {SDLK_KP_ENTER, Key::Enter},
                                      {SDLK_BACKSPACE, Key::Backspace},
                                      {SDLK_DELETE, Key::Delete},
                                      {SDLK_LEFT, Key::Left},
                                      {SDLK_RIGHT, Key::Right},
                                      {SDLK_HOME, Key::Home},
                                      {SDLK_END, Key::End},
                                      {SDLK_TAB, Key::Tab},
                                      {SDLK_F1, Key::F1},
                                      {SDLK_F2, Key::F2},
                                      {SDLK_F3, Key::F3},
                                      {SDLK_F4, Key::F4},
                                      {SDLK_F5, Key::F5},
                                      {SDLK_BACKQUOTE, Key::BackQuote},
                                      {SDLK_PAGEUP, Key::PageUp},
                                      {SDLK_PAGEDOWN, Key::PageDown},
                                      {SDLK_LSHIFT, Key::Shift},
                                      {SDLK_RSHIFT, Key::Shift},
                                      {SDLK_a, Key::A},
                                      {SDLK_g, Key::G},
                                      {SDLK_o, Key::O},
                                      {SDLK_p, Key::P},
                                      {SDLK_w, Key::W}};
const std::map<SDL_Keycode, Key> withControl{{SDLK_c, Key::Copy}, {SDLK_x, Key::Cut}, {SDLK_v, Key::Paste}};

// True for keys that repeat while they are held.
bool repeats(Key key) { return key == Key::Backspace || key == Key::Delete || key == Key::Left || key == Key::Right; }

constexpr double frameBudget = 0.005, noLimit = 3600;  // longest time that a frame waits for images and letters, in seconds

}  // namespace

struct Window::State {
  const Settings settings;
  bool isPhone = false;
  Owned<SDL_Window, SDL_DestroyWindow> window;
  Owned<SDL_Renderer, SDL_DestroyRenderer> gpuRenderer;
  std::unique_ptr<world::GpuRenderer> gpu;  // null if there is no GPU
  std::unique_ptr<MemoryScreen> memory;     // null if there is a GPU
  std::unique_ptr<Painter> painter;
  std::uint64_t drawn = 0, unseen = 0;
  bool lost = false;  // true if the window has lost its content; then the next frame redraws everything
  double trimmed = 0;
  std::vector<SDL_FingerID> fingers;  // a finger's number is its index in this list; the mouse has number 0, too
  const Node* typing = nullptr;       // the text field for which the keyboard was opened, or null
  double last = secondsSinceBoot();
  Clock::time_point next = Clock::now();

  // Data of holdsFrame(). Times are in seconds.
  bool held = false;      // true if the latest frame wasn't shown, because it was incomplete
  bool complete = false;  // true if the window shows a frame with all its images and letters
  double painted = 0;     // time of the latest frame
  double heldFor = 0;     // total of the latest delays; decreases while complete frames are shown

  explicit State(const Settings& settings);
  ~State() {
    engine().draw = nullptr;
    close();
    window.reset();
    SDL_QuitSubSystem(SDL_INIT_VIDEO);
  }

  SDL_Renderer& renderer() const { return memory ? memory->renderer() : *gpuRenderer; }
  void open(std::uint32_t flags = 0);
  void close();
  bool drawOnGpu();
  void drawInMemory();
  void drawInMemory(glm::ivec2 size);
  void resize();
  void takeEvents();
  void take(const SDL_Event& event);
  void takeWindow(std::uint8_t event);
  void takeKey(const SDL_KeyboardEvent& event);
  void takeFinger(const SDL_TouchFingerEvent& event);
  void showKeyboard();
  bool isHidden() const { return window && SDL_GetWindowFlags(window.get()) & (SDL_WINDOW_MINIMIZED | SDL_WINDOW_HIDDEN); }
  void sleepWhileHidden();
  void draw();
  bool holdsFrame();
  void trimHeapWhenIdle();
  void show();
  void paint(double budget);
  glm::vec2 pixelsPerPoint() const;      // SDL measures the window in points, which can be larger than pixels
  glm::vec2 pixels(int x, int y) const;  // converts a position in the window to pixels from the bottom left
};

// If SDL finds no display, it chooses a driver that shows nothing. Returns false for such a driver, unless it was chosen with the
// environment variable SDL_VIDEODRIVER.
static bool hasDisplay(std::string_view driver) {
  return getenv("SDL_VIDEODRIVER") || (driver != "offscreen" && driver != "dummy" && driver != "evdev");
}

Window::State::State(const Settings& settings) : settings(settings) {
  SDL_SetHint(SDL_HINT_RENDER_BATCHING, "1");
  SDL_SetHint(SDL_HINT_RENDER_DRIVER, "opengles2");  // the world's context can share the textures of this driver
  SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
  SDL_SetHint(SDL_HINT_ORIENTATIONS, "LandscapeLeft LandscapeRight");
  SDL_SetHint(SDL_HINT_ANDROID_TRAP_BACK_BUTTON, "1");  // otherwise Android's back key ends the game
  SDL_SetHint(SDL_HINT_IME_SHOW_UI, "1");
  SDL_SetHint(SDL_HINT_IME_SUPPORT_EXTENDED_TEXT, "1");  // otherwise SDL splits unfinished text after 10 Chinese letters
  if (settings.headless) {
    SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");  // otherwise SDL catches the signals that end the program
    SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
  }
  const bool usesGpu =
      settings.draw.value_or(settings.headless ? Settings::Draw::Memory : Settings::Draw::Gpu) == Settings::Draw::Gpu;
  if (!settings.headless || usesGpu) SDL_InitSubSystem(SDL_INIT_VIDEO);
  isPhone = !settings.headless && device().hasScreenKeyboard();
  if (!usesGpu || !drawOnGpu()) drawInMemory();
  display().resize(painter->size());
  engine().draw = [this] { draw(); };
}

void Window::State::open(std::uint32_t flags) {
  const char* const driver = SDL_GetCurrentVideoDriver();
  if (isPhone) flags |= SDL_WINDOW_FULLSCREEN_DESKTOP;  // hides the bars of the system
  if (driver && (settings.headless || hasDisplay(driver)))
    window.reset(SDL_CreateWindow(settings.title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, settings.size.x,
                                  settings.size.y, flags | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI));
}

void Window::State::close() {
  display().gpu = nullptr;
  painter.reset();
  gpu.reset();
  gpuRenderer.reset();
  memory.reset();
}

// Lets the GPU draw. Returns false if there is none, or if it can't draw the world.
bool Window::State::drawOnGpu() {
  close();
  // These attributes apply to the contexts of the world and of SDL's renderer. The renderer only needs OpenGL ES 2.0, but iOS
  // lets contexts share textures only if both have the same version.
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
  SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
  try {
    // For any other driver, SDL would replace the window, although the world's context already uses it.
    if (SDL_GetHint(SDL_HINT_RENDER_DRIVER) != std::string_view("opengles2"))
      throw std::runtime_error("SDL_RENDER_DRIVER isn't opengles2");
    if (!window) open(SDL_WINDOW_OPENGL);
    if (!window) throw std::runtime_error(SDL_GetError());
    // The world's context is created before that of SDL's renderer, because iOS shows only what the newest context draws.
    gpu = std::make_unique<world::GpuRenderer>(*window);
    // Such a driver is much slower than MemoryScreen. It is only for tests.
    if (!settings.draw && gpu->isSoftware()) throw std::runtime_error(gpu->name() + " isn't a GPU");
    SDL_GL_SetAttribute(SDL_GL_SHARE_WITH_CURRENT_CONTEXT, 1);
    gpuRenderer.reset(SDL_CreateRenderer(window.get(), -1, 0));
    SDL_GL_ResetAttributes();
    if (!gpuRenderer) throw std::runtime_error(SDL_GetError());
    SDL_RendererInfo info{.name = ""};
    SDL_GetRendererInfo(gpuRenderer.get(), &info);
    if (!std::string_view(info.name).starts_with("opengl")) throw std::runtime_error("SDL can't use OpenGL ES");
    // SDL 2.32 forgets RGBA in this list, and then keeps such textures as BGRA.
    world::isBgra = std::ranges::find(info.texture_formats, SDL_PIXELFORMAT_RGBA32) == std::end(info.texture_formats);
  } catch (const std::runtime_error& problem) {
    logs::info("the processor draws the world, because the GPU can't: {}", problem.what());
    return false;
  }
  painter = std::make_unique<Painter>(*gpuRenderer);
  display().gpu = gpu.get();
  return true;
}

void Window::State::drawInMemory() {
  close();
  if (settings.headless) return window.reset(), drawInMemory(settings.size);
  if (!window) open();
  if (!window) throw std::runtime_error("can't open a display: try --headless");
  // With acceleration, SDL would copy each frame to the window with OpenGL, which is slow without a GPU. But on Wayland, it
  // can't show a surface without it.
  const bool isWayland = SDL_GetCurrentVideoDriver() == std::string_view("wayland");
  SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, isWayland ? "1" : "0");
  const SDL_Surface* const shown = SDL_GetWindowSurface(window.get());
  if (!shown) throw std::runtime_error("can't open a display: try --headless");
  drawInMemory({shown->w, shown->h});
}

void Window::State::drawInMemory(glm::ivec2 size) {
  painter.reset();
  memory = std::make_unique<MemoryScreen>(size);
  painter = std::make_unique<Painter>(memory->renderer());
}

void Window::State::resize() {
  if (const auto* shown = memory ? SDL_GetWindowSurface(window.get()) : nullptr) drawInMemory({shown->w, shown->h});
  display().resize(painter->size());
}

Window::Window(const Settings& settings) : state_(std::make_unique<State>(settings)) {}
Window::~Window() = default;

// --- input ------------------------------------------------------------------------------------------------------------

glm::vec2 Window::State::pixelsPerPoint() const {
  glm::ivec2 size{1};
  SDL_GetWindowSize(window.get(), &size.x, &size.y);
  return glm::vec2(painter->size()) / glm::vec2(size);
}

glm::vec2 Window::State::pixels(int x, int y) const {
  return glm::vec2(0, painter->size().y) + glm::vec2(x, -y) * pixelsPerPoint();
}

void Window::State::takeEvents() {
  SDL_Event event;
  while (window && SDL_PollEvent(&event)) take(event);
}

void Window::State::takeWindow(std::uint8_t event) {
  switch (event) {
    case SDL_WINDOWEVENT_SIZE_CHANGED: resize(); [[fallthrough]];
    case SDL_WINDOWEVENT_EXPOSED:
      lost = true;
      engine().redraw();
      break;
    case SDL_WINDOWEVENT_FOCUS_GAINED: engine().focused(true); break;
    case SDL_WINDOWEVENT_FOCUS_LOST: engine().focused(false); break;
    case SDL_WINDOWEVENT_MINIMIZED:
      input().cancelTouches();  // phones may not tell when these touches end
      fingers.clear();
      engine().paused(true);
      break;
    case SDL_WINDOWEVENT_RESTORED:
      lost = true;  // Android shows a black window until the next frame is drawn
      engine().redraw();
      engine().paused(false);
      break;
    default: break;
  }
}

void Window::State::take(const SDL_Event& event) {
  switch (event.type) {
    case SDL_QUIT: engine().running = false; break;
    case SDL_WINDOWEVENT: takeWindow(event.window.event); break;
    case SDL_RENDER_TARGETS_RESET:
    case SDL_RENDER_DEVICE_RESET:  // the GPU has lost everything
      if (!drawOnGpu()) drawInMemory();
      engine().redraw();
      break;
    case SDL_MOUSEBUTTONDOWN:
    case SDL_MOUSEBUTTONUP:
      if (event.button.button == SDL_BUTTON_LEFT)
        input().touch(0, event.type == SDL_MOUSEBUTTONDOWN ? TouchPhase::Began : TouchPhase::Ended,
                      pixels(event.button.x, event.button.y));
      break;
    case SDL_MOUSEMOTION:
      if (event.motion.state & SDL_BUTTON_LMASK) input().touch(0, TouchPhase::Moved, pixels(event.motion.x, event.motion.y));
      break;
    case SDL_MOUSEWHEEL: input().wheelTurned(pixels(event.wheel.mouseX, event.wheel.mouseY), event.wheel.preciseY); break;
    case SDL_FINGERDOWN:
    case SDL_FINGERMOTION:
    case SDL_FINGERUP: takeFinger(event.tfinger); break;
    case SDL_KEYDOWN:
    case SDL_KEYUP: takeKey(event.key); break;
    case SDL_APP_LOWMEMORY:
      if (!isHidden()) Texture::freeUnseenPixels(0);  // iOS ends hidden apps that use the GPU
      trimHeap();
      break;
    case SDL_TEXTINPUT:
      input().textEntered(event.text.text);
      if (isPhone) input().textComposed("");  // Android doesn't say that the typed text replaces the unfinished one
      break;
    case SDL_TEXTEDITING: input().textComposed(event.edit.text); break;
    case SDL_TEXTEDITING_EXT: input().textComposed(Owned<char, SDL_free>(event.editExt.text).get()); break;  // a longer text
    default: break;
  }
}

void Window::State::takeFinger(const SDL_TouchFingerEvent& event) {
  constexpr SDL_FingerID none = -1;
  const glm::vec2 all(painter->size()), at(event.x * all.x, (1 - event.y) * all.y);
  const bool down = event.type == SDL_FINGERDOWN;
  auto place = std::ranges::find(fingers, down ? none : event.fingerId);
  if (place == fingers.end()) {
    if (!down) return;
    place = fingers.insert(fingers.end(), none);
  }
  *place = event.type == SDL_FINGERUP ? none : event.fingerId;
  input().touch(int(place - fingers.begin()),
                down                         ? TouchPhase::Began
                : event.type == SDL_FINGERUP ? TouchPhase::Ended
                                             : TouchPhase::Moved,
                at);
}

void Window::State::takeKey(const SDL_KeyboardEvent& event) {
  const auto& known = event.keysym.mod & (KMOD_CTRL | KMOD_GUI) ? withControl : keys;
  const auto key = known.find(event.keysym.sym);
  if (key != known.end() && (!event.repeat || repeats(key->second))) input().keyChanged(key->second, event.type == SDL_KEYDOWN);
}

void Window::State::showKeyboard() {
  if (settings.headless) return;
  const bool isActive = SDL_IsTextInputActive(), reopens = std::exchange(input().reopensKeyboard, false);
  // If the player has hidden a phone's keyboard, the field loses the cursor. Otherwise the keyboard would open again at once.
  if (!isActive && typing && std::exchange(typing, nullptr) == input().selected()) input().select(nullptr);
  const auto& field = input().textField;
  bool& restarts = input().restartsInputMethod;
  if (isPhone && isActive && field) {
    // a phone's keyboard still knows the text of the previous field, and may cover the new one
    if (typing != input().selected()) restarts = true;
    else if (reopens) SDL_StartTextInput();
  }
  if (isActive ? field && !restarts : !field) return;
  // A phone can move the whole picture when its keyboard closes. During a tap, the finger would miss the button.
  if (isPhone && isActive && !input().touches().empty()) return;
  typing = isActive ? nullptr : input().selected();
  if (isActive) return SDL_StopTextInput();
  const glm::vec2 corner = glm::vec2(field->min.x, float(painter->size().y) - field->max.y) / pixelsPerPoint();
  const glm::vec2 size = (field->max - field->min) / pixelsPerPoint();
  const SDL_Rect area{int(corner.x), int(corner.y), int(size.x), int(size.y)};
  SDL_SetTextInputRect(&area);
  SDL_StartTextInput();
  if (!std::exchange(restarts, false)) return;  // otherwise, letters typed during a long frame would be lost
  // Discards unfinished letters of the previous field. An input method delivers them when it stops, but SDL keeps them until
  // text input starts again, however late that is.
  SDL_PumpEvents();
  SDL_FlushEvents(SDL_TEXTEDITING, SDL_TEXTEDITING_EXT);
}

// --- frames -----------------------------------------------------------------------------------------------------------

void Window::State::draw() {
  if (drawn == engine().changes()) return;
  if (isHidden()) return;
  // If the game runs faster than real time, only every tenth frame is drawn. This is enough to find errors in the drawing code.
  // Screenshots draw their own frame.
  if (!settings.paced && ++unseen % 10 != 1) return;
  paint(settings.paced ? frameBudget : noLimit);
  if (settings.paced)
    frameBudgetLeft = frameBudgetLeft.zero();  // until the next frame is drawn, isReadyInFrame() returns at once
  if (holdsFrame()) return;
  show();
  drawn = engine().changes();
  Texture::freeUnseenPixels();
}

// Returns true if the window must still show the previous frame, because images or letters are missing in the new one. Such a
// delay ends with the first frame after 0.12 seconds. After a delay, the next ones are shorter for a while, so that animations
// continue if images are missing again and again.
bool Window::State::holdsFrame() {
  const double now = secondsSinceBoot(), passed = std::min(now - std::exchange(painted, now), 1.0);
  if (held) heldFor += passed;
  else if (complete) heldFor = std::max(heldFor - passed / 4, 0.0);
  held = window && complete && !lost && isFrameIncomplete && heldFor < 0.12;
  if (!held) complete = !isFrameIncomplete;
  return held;
}

// Returns freed memory to the system. This takes some milliseconds, so it is done at most once in 30 seconds, and not while the
// player touches the screen.
void Window::State::trimHeapWhenIdle() {
  const bool rests = !settings.paced || next - Clock::now() > std::chrono::milliseconds(20);
  if (!rests || engine().unscaledTime() - trimmed < 30 || !input().touches().empty()) return;
  trimmed = engine().unscaledTime();
  trimHeap();
}

void Window::State::show() {
  lost = false;
  if (gpuRenderer) SDL_RenderPresent(gpuRenderer.get());
  SDL_Surface* const shown = window && memory ? SDL_GetWindowSurface(window.get()) : nullptr;
  if (!shown || memory->renewed.empty()) return;
  std::vector<SDL_Rect> areas;
  for (const auto& [min, max] : memory->renewed) areas.push_back({min.x, min.y, max.x - min.x, max.y - min.y});
  for (SDL_Rect area : areas) SDL_BlitSurface(&memory->surface(), &area, shown, &area);
  SDL_UpdateWindowSurfaceRects(window.get(), areas.data(), int(areas.size()));
}

void Window::State::paint(double budget) {
  Texture::beginTextureFrame(engine().unscaledTime(), budget);
  painter->clear(Color::black);
  display().isWorldVisible = !ui::stage().hidesWorld();
  if (display().drawWorld) guarded("drawing the world", [this] { display().drawWorld(*painter); });
  engine().service<Laps>().done("drawing the world");
  painter->clip({});
  ui::stage().paint(*painter);
  engine().service<Laps>().done("drawing the screens");
  painter->finish(lost || held);
  engine().service<Laps>().done("filling pixels");
}

void Window::frame() {
  state_->takeEvents();
  state_->trimHeapWhenIdle();
  std::this_thread::sleep_until(state_->next);
  const auto now = Clock::now();
  double seconds = frameSeconds, pause = frameSeconds;
  // After a pause, such as the phone's sleep, game time advances by ten frames at most, so the game continues where it was.
  if (state_->settings.paced) {
    const double woken = secondsSinceBoot(), passed = woken - std::exchange(state_->last, woken);
    seconds = std::min(passed, 10 * frameSeconds);
    sleptFor(passed - seconds);
  } else {
    pause /= fastest;
  }
  state_->next = std::max(state_->next, now - std::chrono::milliseconds(100)) +
                 std::chrono::duration_cast<Clock::duration>(std::chrono::duration<double>(pause));
  engine().step(seconds);
  state_->showKeyboard();
  frameMeasured(std::chrono::duration<double>(Clock::now() - now).count());
}

// Stops the game while a phone hides it, for example during a call. On Android, SDL does this itself.
void Window::State::sleepWhileHidden() {
  while (isPhone && isHidden() && engine().running) {
    SDL_Delay(50);
    takeEvents();
  }
}

void Window::run(int frames) {
  for (int done = 0; engine().running && (frames <= 0 || done < frames); ++done) {
    frame();
    state_->sleepWhileHidden();
  }
}

bool Window::screenshot(const std::filesystem::path& png) {
  Texture image(state_->painter->size());
  auto& pixels = image.edit();
  ui::stage().arrange();   // needed, because objects may have been destroyed since the last layout
  state_->paint(noLimit);  // draws again, because a GPU doesn't always keep the last frame
  if (SDL_RenderReadPixels(&state_->renderer(), nullptr, SDL_PIXELFORMAT_RGBA32, pixels.data(),
                           image.size().x * int(sizeof(Color))) != 0) {
    logs::error("can't take a screenshot: {}", SDL_GetError());
    return false;
  }
  state_->show();  // needed, because the next frame updates only the parts of the window that differ from this frame
  return image.savePng(png);
}
