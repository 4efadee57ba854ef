#include "engine/world/gpu_renderer.h"

#include <SDL_video.h>

#include <algorithm>
#include <array>
#include <functional>
#include <glm/common.hpp>
#include <glm/matrix.hpp>
#include <set>
#include <stdexcept>
#include <utility>
#include <vector>

#include "engine/node.h"
#include "engine/painter.h"
#include "engine/world/bloom.h"
#include "engine/world/gpu_data.h"
#include "engine/world/shaders.h"
#include "engine/world/space.h"

namespace world {

class GpuRenderer::Context {
public:
  explicit Context(SDL_Window& window) : window_(window), context_(SDL_GL_CreateContext(&window)) {
    if (!context_) throw std::runtime_error(std::string("it has no OpenGL ES 3.0: ") + SDL_GetError());
  }
  ~Context() { SDL_GL_DeleteContext(context_); }
  Context(const Context&) = delete;

  // Makes this context the current one. SDL's renderer does the same with its own, for example when it destroys a texture.
  void use() const {
    glFlush();  // otherwise iOS could delay commands of the previous context, such as copying a texture
    SDL_GL_MakeCurrent(&window_, context_);
  }

private:
  SDL_Window& window_;
  SDL_GLContext context_;
};

namespace {

// Copies the texture of a figure to the GPU, with smaller versions for distant figures. The texture repeats beyond its edges.
gl::Texture copied(const Texture& texture) {
  gl::Texture copy;
  glBindTexture(GL_TEXTURE_2D, copy);
  glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, texture.size().x, texture.size().y, 0, GL_RGBA, GL_UNSIGNED_BYTE,
               texture.pixels().data());
  glGenerateMipmap(GL_TEXTURE_2D);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR_MIPMAP_LINEAR);
  if (isBgra) {  // does the same as ordered()
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_SWIZZLE_R, GL_BLUE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_SWIZZLE_B, GL_RED);
  }
  return copy;
}

}  // namespace

struct GpuRenderer::Programs {
  gl::Program solid{shaders::corner, shaders::surface};
  gl::Program sprite{shaders::corner, shaders::surface, "#define SPRITE\n"};
  gl::Program shadow{shaders::corner, shaders::surface, "#define SHADOW\n"};
  gl::Program plane{shaders::plane, shaders::nothing};
  gl::Program sky{shaders::everywhere, shaders::sky};
  gl::Program bright{shaders::everywhere, shaders::bright};
  gl::Program blur{shaders::everywhere, shaders::blur};
  gl::Program unblend{shaders::everywhere, shaders::unblend};
  gl::Texture white = copied(Texture({1, 1}, Color::white));  // for shapes without a texture
};

namespace {

// Draws into a texture, with several samples per pixel, which make the edges smooth.
class Canvas {
public:
  void begin(glm::ivec2 size);
  void copyTo(GLuint texture) const;

private:
  glm::ivec2 size_{0};
  gl::Framebuffer samples_, copy_;
  gl::Renderbuffer colors_, depths_;
};

void Canvas::begin(glm::ivec2 size) {
  glBindFramebuffer(GL_FRAMEBUFFER, samples_);
  glViewport(0, 0, size.x, size.y);
  if (std::exchange(size_, size) == size) return;
  GLint most = 0;
  glGetIntegerv(GL_MAX_SAMPLES, &most);
  const auto attach = [&](GLenum place, GLuint buffer, GLenum format) {
    glBindRenderbuffer(GL_RENDERBUFFER, buffer);
    glRenderbufferStorageMultisample(GL_RENDERBUFFER, std::min(most, 4), format, size.x, size.y);
    glFramebufferRenderbuffer(GL_FRAMEBUFFER, place, GL_RENDERBUFFER, buffer);
  };
  attach(GL_COLOR_ATTACHMENT0, colors_, GL_RGBA8);
  attach(GL_DEPTH_STENCIL_ATTACHMENT, depths_, GL_DEPTH24_STENCIL8);
}

void Canvas::copyTo(GLuint texture) const {
  glBindFramebuffer(GL_DRAW_FRAMEBUFFER, copy_);
  glFramebufferTexture2D(GL_DRAW_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, texture, 0);
  glBlitFramebuffer(0, 0, size_.x, size_.y, 0, 0, size_.x, size_.y, GL_COLOR_BUFFER_BIT, GL_NEAREST);
  constexpr std::array unneeded{GLenum(GL_COLOR_ATTACHMENT0), GLenum(GL_DEPTH_STENCIL_ATTACHMENT)};
  glInvalidateFramebuffer(GL_READ_FRAMEBUFFER, GLsizei(unneeded.size()), unneeded.data());
}

// A texture between two steps of an effect.
class Between {
public:
  const gl::Texture& texture(glm::ivec2 size) {
    glBindTexture(GL_TEXTURE_2D, texture_);
    if (std::exchange(size_, size) == size) return texture_;
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, size.x, size.y, 0, GL_RGBA, GL_UNSIGNED_BYTE, nullptr);
    for (const GLenum filter : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER}) glTexParameteri(GL_TEXTURE_2D, filter, GL_LINEAR);
    for (const GLenum axis : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T}) glTexParameteri(GL_TEXTURE_2D, axis, GL_CLAMP_TO_EDGE);
    return texture_;
  }

private:
  gl::Texture texture_;
  glm::ivec2 size_{0};
};

}  // namespace

// The image of one camera.
class GpuRenderer::View {
public:
  View(const Context& context, const Programs& programs) : context_(context), programs_(programs) {}
  ~View() {
    picture_ = nullptr;
    lens_ = {};
    context_.use();  // last, because the end of a texture makes SDL's context the current one
  }
  const std::shared_ptr<Texture>& draw(const Camera& camera, const Space& space, Painter& painter);

private:
  struct Mark {  // a mesh in meshes_
    std::int32_t shape;
    std::shared_ptr<const Mesh> mesh;
    GpuMeshes::Size before;  // size of meshes_ before the mesh was added
  };
  struct Crowd {  // figures with the same mesh and texture, which are drawn at once
    std::shared_ptr<const Mesh> mesh;
    std::shared_ptr<const Texture> texture;  // can be null
    std::vector<const Shape*> shapes;
    std::size_t first = 0;  // index in shapes_
  };
  struct Sprite {
    const Shape* shape;
    GLuint texture;
  };

  const Context& context_;
  const Programs& programs_;
  Lens lens_;
  std::vector<std::pair<std::int32_t, std::uint32_t>> looks_;  // ids and versions of the shapes in the image
  bool glows_ = false;
  std::shared_ptr<Texture> picture_;

  std::vector<const Shape*> simple_;  // shapes without skeletons and textures
  std::vector<Sprite> sprites_;
  std::vector<Crowd> crowds_;
  std::set<float> grounds_;  // heights on which shadows fall

  GpuMeshes meshes_;  // of simple_, then of sprites_
  std::vector<Mark> marks_;
  std::map<std::shared_ptr<const Mesh>, GpuMeshes> crowdMeshes_;
  std::map<std::shared_ptr<const Texture>, gl::Texture> crowdTextures_;
  GpuShapes shapes_;
  Canvas canvas_;
  Between whole_;
  std::array<Between, 2> glow_;

  bool isTransparent() const {  // true if the image has no background
    return lens_.settings.clear == Camera::Clear::Nothing || lens_.settings.background.a == 0;
  }
  void sort(const std::vector<const Shape*>& shapes, Painter& painter);
  void upload();
  void drawBackground() const;
  void begin(const gl::Program& program) const;
  void drawSolids(const gl::Program& program, std::size_t indices) const;
  void drawShadows() const;
  void drawSprites();
  void finish(GLuint picture);
  void addGlow(GLuint picture);
};

const std::shared_ptr<Texture>& GpuRenderer::View::draw(const Camera& camera, const Space& space, Painter& painter) {
  const Lens lens(camera);
  const auto shapes = space.shapesFor(lens);
  decltype(looks_) looks;
  for (const auto* shape : shapes)
    if (lens.reaches(shape->middle(), shape->radius())) looks.emplace_back(shape->instanceId(), shape->version());
  const auto* bloom = camera.node().get<Bloom>();
  const bool glowed = std::exchange(glows_, bloom && bloom->active());
  if (lens.isSameAs(lens_) && looks == looks_ && glows_ == glowed) return picture_;
  if (lens.settings.target) picture_ = lens.settings.target;
  else if (!picture_ || picture_->size() != lens.pixels || lens_.settings.target) picture_ = Texture::onGpu(lens.pixels);
  lens_ = lens;
  looks_ = std::move(looks);

  const GLuint picture = painter.numberOnGpu(*picture_);
  sort(shapes, painter);
  context_.use();
  upload();
  canvas_.begin(lens_.pixels);
  drawBackground();
  glEnable(GL_CULL_FACE);
  glDepthFunc(GL_LESS);
  glDisable(GL_BLEND);
  drawSolids(programs_.solid, sprites_.empty() ? meshes_.size().indices : marks_[simple_.size()].before.indices);
  drawShadows();
  drawSprites();
  finish(picture);
  glFlush();  // SDL's context would otherwise show the texture before it is drawn
  return picture_;
}

// Sorts the shapes by the way in which they are drawn, and finds their textures.
void GpuRenderer::View::sort(const std::vector<const Shape*>& shapes, Painter& painter) {
  simple_.clear();
  sprites_.clear();
  crowds_.clear();
  grounds_.clear();
  for (const auto* shape : shapes) {
    if (shape->castsShadow()) grounds_.insert(shape->sunshine().ground);
    if (shape->sprite()) {
      sprites_.push_back({shape, painter.numberOnGpu(*shape->sprite()->texture)});
    } else if (shape->bones().size() == 1 && !shape->texture()) {
      simple_.push_back(shape);
    } else {
      const auto isSame = [&](const Crowd& crowd) { return crowd.mesh == shape->mesh() && crowd.texture == shape->texture(); };
      auto crowd = std::ranges::find_if(crowds_, isSame);
      if (crowd == crowds_.end()) crowd = crowds_.insert(crowd, {shape->mesh(), shape->texture(), {}});
      crowd->shapes.push_back(shape);
    }
  }
}

void GpuRenderer::View::upload() {
  std::vector<const Shape*> alone = simple_;
  for (const auto& sprite : sprites_) alone.push_back(sprite.shape);
  // Meshes before the first change stay on the GPU.
  const auto isSame = [](const Mark& mark, const Shape* shape) {
    return mark.shape == shape->instanceId() && mark.mesh == shape->mesh();
  };
  const auto [changed, next] = std::ranges::mismatch(marks_, alone, isSame);
  if (changed != marks_.end()) meshes_.cut(changed->before);
  marks_.erase(changed, marks_.end());
  for (const auto* shape : std::ranges::subrange(next, alone.end())) {
    marks_.push_back({shape->instanceId(), shape->mesh(), meshes_.size()});
    meshes_.add(*shape->mesh(), marks_.size() - 1);
  }
  meshes_.upload();

  shapes_.clear();
  for (const auto* shape : alone) shapes_.add(*shape, lens_);
  for (auto& crowd : crowds_) {
    crowd.first = shapes_.size();
    for (const auto* shape : crowd.shapes) shapes_.add(*shape, lens_);
    const auto [meshes, isNew] = crowdMeshes_.try_emplace(crowd.mesh);
    if (isNew) meshes->second.add(*crowd.mesh, 0);
    meshes->second.upload();
    if (crowd.texture && !crowdTextures_.contains(crowd.texture)) crowdTextures_.emplace(crowd.texture, copied(*crowd.texture));
  }
  // Forgets what only these maps still use.
  std::erase_if(crowdMeshes_, [](const auto& known) { return known.first.use_count() == 1; });
  std::erase_if(crowdTextures_, [](const auto& known) { return known.first.use_count() == 1; });
  shapes_.upload();
  glActiveTexture(GL_TEXTURE0);
}

void GpuRenderer::View::drawBackground() const {
  const auto& settings = lens_.settings;
  const auto color = isTransparent() ? glm::vec4(0) : shares(settings.background);
  glClearColor(color.r, color.g, color.b, color.a);
  glDepthMask(GL_TRUE);
  glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT | GL_STENCIL_BUFFER_BIT);
  if (settings.clear == Camera::Clear::Sky) {
    glDisable(GL_DEPTH_TEST);
    glDisable(GL_CULL_FACE);
    glDisable(GL_BLEND);
    programs_.sky.use();
    programs_.sky.set("horizon", shares(settings.horizon));
    programs_.sky.set("overhead", color);
    programs_.sky.set("up", glm::vec2(lens_.view[1].y, lens_.view[1].z));
    programs_.sky.set("halfHeight", lens_.half.y);
    glDrawArrays(GL_TRIANGLES, 0, 3);
  }
  glEnable(GL_DEPTH_TEST);
}

// Sets all variables that don't depend on the shape.
void GpuRenderer::View::begin(const gl::Program& program) const {
  const auto mist = lens_.mist();
  program.use();
  program.set("shapes", 1);
  program.set("view", lens_.view);
  program.set("projection", lens_.projection());
  program.set("mistColor", shares(mist.color));
  program.set("mist", glm::vec2(mist.from, mist.growth));
  program.set("first", 0);
  program.set("size", int(GpuShapes::sizeOf(1)));
}

// Draws all crowds, and the first `indices` of the other meshes.
void GpuRenderer::View::drawSolids(const gl::Program& program, std::size_t indices) const {
  begin(program);
  glBindTexture(GL_TEXTURE_2D, programs_.white);
  meshes_.draw(0, indices);
  for (const auto& crowd : crowds_) {
    program.set("first", int(crowd.first));
    program.set("size", int(GpuShapes::sizeOf(crowd.shapes.front()->bones().size())));
    glBindTexture(GL_TEXTURE_2D, crowd.texture ? crowdTextures_.at(crowd.texture) : programs_.white);
    const auto& mesh = crowdMeshes_.at(crowd.mesh);
    mesh.draw(0, mesh.size().indices, crowd.shapes.size());
  }
}

// Shadows fall on a plane at the height of the ground. They darken the surfaces that are at most `slack` in front of this plane
// or behind it, as a part of the distance: the ground, and thin things on it, such as roads. The stencil buffer marks these
// surfaces. A shadow removes the marks, so that overlapping shadows darken a pixel only once.
void GpuRenderer::View::drawShadows() const {
  constexpr float slack = 0.004f;
  glDisable(GL_CULL_FACE);
  glDepthMask(GL_FALSE);
  glEnable(GL_STENCIL_TEST);
  glEnable(GL_BLEND);
  glBlendFuncSeparate(GL_DST_COLOR, GL_ZERO, GL_ZERO, GL_ONE);
  const glm::vec3 eye = glm::inverse(lens_.view)[3];
  for (const float ground : grounds_) {
    glClear(GL_STENCIL_BUFFER_BIT);
    glColorMask(GL_FALSE, GL_FALSE, GL_FALSE, GL_FALSE);
    const auto mark = [&](float slack, int value) {  // marks what is behind the plane, after moving the plane by `slack`
      programs_.plane.set("slack", slack);
      glStencilFunc(GL_ALWAYS, value, 1);
      glDrawArrays(GL_TRIANGLE_STRIP, 0, 4);
    };
    glDepthFunc(GL_LESS);
    glStencilOp(GL_KEEP, GL_KEEP, GL_REPLACE);
    programs_.plane.use();
    programs_.plane.set("view", lens_.view);
    programs_.plane.set("projection", lens_.projection());
    programs_.plane.set("middle", glm::vec3(eye.x, ground, eye.z));
    programs_.plane.set("size", 2 * lens_.settings.farClip);
    mark(-slack, 1);
    mark(slack, 0);
    glColorMask(GL_TRUE, GL_TRUE, GL_TRUE, GL_TRUE);
    glDepthFunc(GL_ALWAYS);
    glStencilFunc(GL_EQUAL, 1, 1);
    glStencilOp(GL_KEEP, GL_KEEP, GL_ZERO);
    programs_.shadow.use();
    programs_.shadow.set("ground", ground);
    drawSolids(programs_.shadow, meshes_.size().indices);
  }
  glDisable(GL_STENCIL_TEST);
}

void GpuRenderer::View::drawSprites() {
  glDepthFunc(GL_LESS);
  glBlendFuncSeparate(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA, GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
  begin(programs_.sprite);
  std::vector<std::size_t> order;
  for (std::size_t i = 0; i < sprites_.size(); ++i) order.push_back(i);
  std::ranges::stable_sort(order, std::greater(), [&](std::size_t i) { return lens_.toCamera(sprites_[i].shape->middle()).z; });
  for (const std::size_t i : order) {
    const auto& [shape, texture] = sprites_[i];
    const auto& sprite = *shape->sprite();
    const glm::vec2 whole = sprite.texture->size(), from(sprite.at.x, whole.y - sprite.at.y - sprite.size.y);
    programs_.sprite.set("part", glm::vec4(from / whole, sprite.size / whole));
    programs_.sprite.set("copies", glm::vec4(shape->settings().spriteScale, shape->settings().spriteOffset));
    glBindTexture(GL_TEXTURE_2D, texture);
    for (const bool isOpaque : {true, false}) {  // only opaque pixels hide sprites that are drawn later
      glDepthMask(isOpaque);
      programs_.sprite.set("isOpaque", isOpaque);
      meshes_.draw(marks_[simple_.size() + i].before.indices, shape->mesh()->triangles.size() * 3);
    }
  }
}

// Copies the image from the canvas to its texture.
void GpuRenderer::View::finish(GLuint picture) {
  canvas_.copyTo(isTransparent() ? GLuint(whole_.texture(lens_.pixels)) : picture);
  glDisable(GL_DEPTH_TEST);
  glDisable(GL_CULL_FACE);
  glDisable(GL_BLEND);
  if (isTransparent()) {  // the colours at the edges are mixed with the black background, which would show as a dark line
    glFramebufferTexture2D(GL_DRAW_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, picture, 0);
    programs_.unblend.use();
    glDrawArrays(GL_TRIANGLES, 0, 3);
  }
  if (glows_) addGlow(picture);
}

// Does the same as Bloom::addGlow().
void GpuRenderer::View::addGlow(GLuint picture) {
  const glm::vec2 pixels(lens_.pixels);
  const glm::ivec2 cells = (lens_.pixels + Bloom::cell - 1) / Bloom::cell;
  const auto draw = [](GLuint from, GLuint to) {
    glFramebufferTexture2D(GL_DRAW_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, to, 0);
    glBindTexture(GL_TEXTURE_2D, from);
    glDrawArrays(GL_TRIANGLES, 0, 3);
  };
  const GLuint one = glow_[0].texture(cells), other = glow_[1].texture(cells);
  glViewport(0, 0, cells.x, cells.y);
  programs_.bright.use();
  programs_.bright.set("pixel", 1.0f / pixels);
  programs_.bright.set("least", Bloom::bright / 255);
  programs_.bright.set("strength", Bloom::strength);
  draw(picture, one);
  programs_.blur.use();
  programs_.blur.set("reach", Bloom::reach);
  for (int i = 0; i < 2; ++i) {
    programs_.blur.set("next", glm::vec2(1 / float(cells.x), 0));
    draw(one, other);
    programs_.blur.set("next", glm::vec2(0, 1 / float(cells.y)));
    draw(other, one);
  }
  programs_.blur.set("reach", 0);
  glViewport(0, 0, lens_.pixels.x, lens_.pixels.y);
  glEnable(GL_BLEND);
  glBlendFuncSeparate(GL_ONE, GL_ONE, GL_ZERO, GL_ONE);
  draw(one, picture);
}

// --- all images --------------------------------------------------------------------------------------------------------

GpuRenderer::GpuRenderer(SDL_Window& window)
    : context_(std::make_unique<Context>(window)), programs_(std::make_unique<Programs>()) {}

GpuRenderer::~GpuRenderer() {
  views_.clear();
  context_->use();
  programs_.reset();
}

std::string GpuRenderer::name() const {
  context_->use();
  return reinterpret_cast<const char*>(glGetString(GL_RENDERER));
}

bool GpuRenderer::isSoftware() const {
  constexpr std::array known{"llvmpipe", "softpipe", "swrast", "SwiftShader", "Software", "Basic Render"};
  return std::ranges::any_of(known, [name = name()](const char* each) { return name.find(each) != name.npos; });
}

const std::shared_ptr<Texture>& GpuRenderer::draw(const Camera& camera, const Space& space, Painter& painter) {
  std::erase_if(views_, [&](const auto& view) { return std::ranges::find(space.cameras, view.first) == space.cameras.end(); });
  auto& view = views_[&camera];
  if (!view) {
    context_->use();
    view = std::make_unique<View>(*context_, *programs_);
  }
  return view->draw(camera, space, painter);
}

}  // namespace world
