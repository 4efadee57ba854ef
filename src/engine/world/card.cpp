/*
 * Draws what each camera sees with OpenGL ES, in a context that shares its textures with SDL's.
 * Card::draw() keeps one View for each camera, which returns its last picture if nothing in it has
 * changed. Otherwise the view first gets all texture numbers from the painter, then switches to
 * the world's context, brings meshes and shape data up to date on the card, and draws sky, solid
 * shapes, shadows and sprites, in this order, into a canvas that is copied to the picture. OpenGL
 * calls act on the current context, so the order of these steps matters.
 */
#include "engine/world/card.h"

#include <SDL_video.h>

#include <algorithm>
#include <array>
#include <cstddef>
#include <glm/common.hpp>
#include <glm/geometric.hpp>
#include <stdexcept>
#include <utility>
#include <vector>

#include "engine/gl.h"
#include "engine/node.h"
#include "engine/painter.h"
#include "engine/world/bloom.h"
#include "engine/world/lens.h"
#include "engine/world/shaders.h"
#include "engine/world/space.h"

namespace world {

namespace {

glm::vec4 light(Color color) { return glm::vec4(color.r, color.g, color.b, color.a) / 255.0f; }

// Meshes on the card. Several shapes that are drawn at once have their numbers in the corners of their meshes.
class Geometry {
public:
  Geometry();

  std::size_t size() const { return indices_.size(); }
  void add(const Mesh& mesh, std::size_t shape);
  void cut(std::size_t corners, std::size_t indices);  // removes all after these
  void upload();                                       // copies what is new since the last upload to the card
  void draw(std::size_t first, std::size_t count, std::size_t copies = 1) const;  // `first` and `count` are numbers of indices
  std::size_t corners() const { return corners_.size(); }

private:
  struct Corner {
    glm::vec3 at;
    std::array<std::int8_t, 4> normal;
    glm::vec2 texture;
    Color color;
    std::array<std::uint8_t, 4> bones, weights;
    std::uint32_t shape;
  };
  template <class T>
  struct Buffer {
    gl::Buffer onCard;
    // Both count elements, not bytes. Those from `uploaded` on aren't on the card yet.
    std::size_t capacity = 0, uploaded = 0;

    void upload(GLenum kind, const std::vector<T>& all);
  };

  gl::VertexArray array_;
  std::vector<Corner> corners_;
  std::vector<std::uint32_t> indices_;
  Buffer<Corner> cornerBuffer_;
  Buffer<std::uint32_t> indexBuffer_;
};

Geometry::Geometry() {
  // The vertex array records the index buffer and the attributes set below, so it must be bound
  // first. draw() then needs to bind only the array.
  glBindVertexArray(array_);
  glBindBuffer(GL_ARRAY_BUFFER, cornerBuffer_.onCard);
  glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, indexBuffer_.onCard);
  // The calls of real() and whole() number the attributes 0 to 6 in their order, so moving one
  // renumbers others.
  GLuint place = 0;
  const auto offset = [](std::size_t bytes) { return reinterpret_cast<const void*>(bytes); };
  // Integers are scaled for the shader: 127 in a signed byte, or 255 in an unsigned one, arrives
  // as 1.0.
  const auto real = [&](int count, GLenum type, std::size_t bytes) {
    glEnableVertexAttribArray(place);
    glVertexAttribPointer(place++, count, type, type != GL_FLOAT, sizeof(Corner), offset(bytes));
  };
  const auto whole = [&](int count, GLenum type, std::size_t bytes) {
    glEnableVertexAttribArray(place);
    glVertexAttribIPointer(place++, count, type, sizeof(Corner), offset(bytes));
  };
  real(3, GL_FLOAT, offsetof(Corner, at));
  real(3, GL_BYTE, offsetof(Corner, normal));
  real(2, GL_FLOAT, offsetof(Corner, texture));
  real(4, GL_UNSIGNED_BYTE, offsetof(Corner, color));
  whole(4, GL_UNSIGNED_BYTE, offsetof(Corner, bones));
  real(4, GL_UNSIGNED_BYTE, offsetof(Corner, weights));
  whole(1, GL_UNSIGNED_INT, offsetof(Corner, shape));
}

void Geometry::add(const Mesh& mesh, std::size_t shape) {
  // The triangles of a mesh count its corners from 0, so they are shifted: after 100 corners, the
  // triangle 0 1 2 becomes 100 101 102.
  const auto first = std::uint32_t(corners_.size());
  for (const auto& corner : mesh.corners) {
    const glm::vec3 normal = corner.normal * 127.0f;
    corners_.push_back({corner.at,
                        {std::int8_t(normal.x), std::int8_t(normal.y), std::int8_t(normal.z)},
                        corner.texture,
                        corner.color,
                        corner.bones,
                        corner.weights,
                        std::uint32_t(shape)});
  }
  for (const auto& triangle : mesh.triangles)
    for (const int corner : triangle) indices_.push_back(first + std::uint32_t(corner));
}

void Geometry::cut(std::size_t corners, std::size_t indices) {
  corners_.resize(corners);
  indices_.resize(indices);
  // Corners added later in the same places must be copied again. Without this, cutting 300 corners
  // to 200 and adding 100 new ones would look like nothing to upload, because the number is 300
  // again.
  cornerBuffer_.uploaded = std::min(cornerBuffer_.uploaded, corners);
  indexBuffer_.uploaded = std::min(indexBuffer_.uploaded, indices);
}

template <class T>
void Geometry::Buffer<T>::upload(GLenum kind, const std::vector<T>& all) {
  if (uploaded == all.size()) return;
  glBindBuffer(kind, onCard);
  // New storage has room for half as many again, so 1000 elements reserve 1500, and small
  // additions don't allocate each time. glBufferData() drops the old contents, so everything is
  // copied again.
  if (all.size() > capacity) {
    capacity = all.size() * 3 / 2;
    uploaded = 0;
    glBufferData(kind, GLsizeiptr(capacity * sizeof(T)), nullptr, GL_STATIC_DRAW);
  }
  glBufferSubData(kind, GLintptr(uploaded * sizeof(T)), GLsizeiptr((all.size() - uploaded) * sizeof(T)), &all[uploaded]);
  uploaded = all.size();
}

void Geometry::upload() {
  // The binding of the index buffer belongs to the bound vertex array. Without this line, the
  // upload could change the array of another Geometry.
  glBindVertexArray(array_);
  cornerBuffer_.upload(GL_ARRAY_BUFFER, corners_);
  indexBuffer_.upload(GL_ELEMENT_ARRAY_BUFFER, indices_);
}

void Geometry::draw(std::size_t first, std::size_t count, std::size_t copies) const {
  if (count == 0) return;
  glBindVertexArray(array_);
  glDrawElementsInstanced(GL_TRIANGLES, GLsizei(count), GL_UNSIGNED_INT,
                          reinterpret_cast<const void*>(first * sizeof(std::uint32_t)), GLsizei(copies));
}

// The data of all shapes, in a texture from which the shaders read it. Each shape has its tint, the direction of the sunlight,
// the light of the sun, the light of the sky and the colour of its shadow. Then follow three rows for the matrix of each bone.
class ShapeData {
public:
  // Must equal the number of values that add() writes before the bones. A shape with one bone
  // takes 5 + 3 = 8 values.
  static constexpr std::size_t withoutBones = 5;

  void begin() {
    before_.swap(values_);
    values_.clear();
  }
  std::size_t size() const { return values_.size(); }
  void add(const Shape& shape, const Lens& lens);
  void upload();  // copies the rows of the texture that have changed to the card

private:
  static constexpr std::size_t width = 1024;
  gl::Texture texture_;
  std::size_t rows_ = 0;
  std::vector<glm::vec4> values_, before_;
};

void ShapeData::add(const Shape& shape, const Lens& lens) {
  const Sunshine& sun = shape.sunshine();
  const bool isPicture = shape.settings().form == Shape::Form::Picture, isLit = sun.shines && !isPicture;
  values_.push_back(light(shape.tint()));
  values_.emplace_back(sun.along, sun.ground);
  values_.emplace_back(glm::vec3(light(sun.color)), shape.castsShadow());
  values_.emplace_back(glm::vec3(light(sun.shade)), isLit);
  values_.push_back(light(sun.inShadow()));
  const auto add = [this](const glm::mat4& bone) {
    // glm stores columns, so the transposed matrix gives the rows. The fourth row is left out,
    // because it is 0 0 0 1 for matrices that only move, turn and scale.
    const glm::mat4 rows = glm::transpose(bone);
    values_.insert(values_.end(), {rows[0], rows[1], rows[2]});
  };
  if (isPicture) add(lens.facing(shape.bones().front()));
  else std::ranges::for_each(shape.bones(), add);
}

void ShapeData::upload() {
  glActiveTexture(GL_TEXTURE1);
  glBindTexture(GL_TEXTURE_2D, texture_);
  // Fills up the last row, because whole rows are compared and copied: 1500 values become 2048,
  // which is two rows.
  values_.resize((values_.size() + width - 1) / width * width);
  const std::size_t rows = values_.size() / width;
  // Reserves spare rows, for example 4 when 2 are needed. The new storage has no contents yet, so
  // before_ is emptied to make every row count as changed.
  if (rows > rows_) {
    rows_ = rows * 3 / 2 + 1;
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA32F, width, GLsizei(rows_), 0, GL_RGBA, GL_FLOAT, nullptr);
    for (const auto setting : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER}) glTexParameteri(GL_TEXTURE_2D, setting, GL_NEAREST);
    before_.clear();
  }
  const auto isSame = [this](std::size_t row) {
    const auto begin = values_.begin() + std::ptrdiff_t(row * width);
    return (row + 1) * width <= before_.size() &&
           std::equal(begin, begin + width, before_.begin() + std::ptrdiff_t(row * width));
  };
  // Copies neighbouring changed rows with one call. If only rows 2 and 3 of 5 differ, `end` stops
  // at 4, both rows are copied together, and the search is over, because row 4 is known to be the
  // same.
  for (std::size_t row = 0, end = 0; row < rows; row = end + 1) {
    for (end = row; end < rows && !isSame(end);) ++end;
    if (end > row)
      glTexSubImage2D(GL_TEXTURE_2D, 0, 0, GLint(row), width, GLsizei(end - row), GL_RGBA, GL_FLOAT, &values_[row * width]);
  }
}

// A picture that is drawn with several samples per pixel, which makes its edges smooth.
class Canvas {
public:
  void begin(glm::ivec2 size);
  void copyTo(GLuint texture) const;

private:
  glm::ivec2 size_{0};
  gl::Framebuffer drawn_, copied_;
  gl::Renderbuffer colors_, depths_;
};

void Canvas::begin(glm::ivec2 size) {
  // Binds it for drawing and for reading. copyTo() replaces only the drawing side, so no other
  // framebuffer may be bound for reading between the two calls.
  glBindFramebuffer(GL_FRAMEBUFFER, drawn_);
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
  glBindFramebuffer(GL_DRAW_FRAMEBUFFER, copied_);
  glFramebufferTexture2D(GL_DRAW_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, texture, 0);
  glBlitFramebuffer(0, 0, size_.x, size_.y, 0, 0, size_.x, size_.y, GL_COLOR_BUFFER_BIT, GL_NEAREST);
  constexpr std::array unneeded{GLenum(GL_COLOR_ATTACHMENT0), GLenum(GL_DEPTH_STENCIL_ATTACHMENT)};
  glInvalidateFramebuffer(GL_READ_FRAMEBUFFER, GLsizei(unneeded.size()), unneeded.data());
}

}  // namespace

// --- the card ---------------------------------------------------------------------------------------------------------

class Card::Context {
public:
  explicit Context(SDL_Window& window) : window_(window) {
    for (const auto& [name, value] : {std::pair(SDL_GL_CONTEXT_PROFILE_MASK, int(SDL_GL_CONTEXT_PROFILE_ES)),
                                      {SDL_GL_CONTEXT_MAJOR_VERSION, 3},
                                      {SDL_GL_CONTEXT_MINOR_VERSION, 0},
                                      {SDL_GL_SHARE_WITH_CURRENT_CONTEXT, 1}})
      SDL_GL_SetAttribute(name, value);
    // The attributes above make the new context share textures with the current one, so SDL's
    // context must be current here. Afterwards, the new context is the current one.
    context_ = SDL_GL_CreateContext(&window);
    SDL_GL_ResetAttributes();
    if (!context_) throw std::runtime_error(std::string("it has no OpenGL ES 3.0: ") + SDL_GetError());
  }
  ~Context() { SDL_GL_DeleteContext(context_); }
  Context(const Context&) = delete;

  void use() const { SDL_GL_MakeCurrent(&window_, context_); }

private:
  SDL_Window& window_;
  SDL_GLContext context_;
};

struct Card::Programs {
  gl::Program solid{shaders::corner, shaders::surface}, sprite{shaders::corner, shaders::surface, "#define SPRITE\n"},
      shadow{shaders::corner, shaders::surface, "#define SHADOW\n"};
  gl::Program sky{shaders::everywhere, shaders::sky};
  gl::Program bright{shaders::everywhere, shaders::glow, "#define BRIGHT\n"}, glow{shaders::everywhere, shaders::glow};
  gl::Texture white;  // for shapes without a texture

  Programs() {
    // Each program stores its own uniforms and must be in use while they are set. Unit 1 is where
    // ShapeData::upload() binds its texture; unit 0 is for the textures of the shapes.
    for (const auto* program : {&solid, &sprite, &shadow}) {
      program->use();
      program->set("shapes", 1);  // number of the texture unit
    }
    glBindTexture(GL_TEXTURE_2D, white);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, 1, 1, 0, GL_RGBA, GL_UNSIGNED_BYTE, &Color::white);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_NEAREST);
  }
};

// The image of one camera.
class Card::View {
public:
  const std::shared_ptr<Texture>& draw(const Camera& camera, const Space& space, Painter& painter, const Context& context,
                                       const Programs& programs);

private:
  struct Mark {  // a mesh in geometry_
    std::int32_t shape;
    // Keeps the mesh alive, so that a new mesh can't get its address and be taken for it.
    std::shared_ptr<const Mesh> mesh;
    std::size_t corners, indices;  // sizes of geometry_ before the mesh was added
  };
  struct Crowd {  // shapes with the same mesh and texture, which are drawn at once
    std::shared_ptr<const Mesh> mesh;
    GLuint texture;
    std::vector<const Shape*> shapes;
    std::size_t first = 0;  // index in data_
  };
  struct Sprite {
    const Shape* shape;
    GLuint texture;
    std::size_t first, count;  // indices in geometry_
  };

  Lens lens_;
  std::vector<std::pair<std::int32_t, std::uint32_t>> looks_;  // ids and versions of the shapes in the picture
  bool glows_ = false;
  std::shared_ptr<Texture> picture_;

  Geometry geometry_;  // meshes of all shapes that stand alone: first the solid ones, then the sprites
  std::vector<Mark> marks_;
  std::map<std::shared_ptr<const Mesh>, Geometry> crowdMeshes_;
  ShapeData data_;
  Canvas canvas_;

  void place(const std::vector<const Shape*>& shapes);
};

// Puts the meshes of these shapes into geometry_. Keeps those on the card that come before the first change.
void Card::View::place(const std::vector<const Shape*>& shapes) {
  const auto isSame = [](const Mark& mark, const Shape* shape) {
    return mark.shape == shape->instanceId() && mark.mesh == shape->mesh();
  };
  // If the marks are A B C D and the shapes A B X D, everything from C on is cut, and X and D are
  // added. While the buffers have room, only these two are copied to the card.
  const auto [changed, next] = std::ranges::mismatch(marks_, shapes, isSame);
  if (changed != marks_.end()) geometry_.cut(changed->corners, changed->indices);
  marks_.erase(changed, marks_.end());
  for (auto shape = next; shape != shapes.end(); ++shape) {
    marks_.push_back({(*shape)->instanceId(), (*shape)->mesh(), geometry_.corners(), geometry_.size()});
    geometry_.add(*(*shape)->mesh(), marks_.size() - 1);
  }
  geometry_.upload();
}

const std::shared_ptr<Texture>& Card::View::draw(const Camera& camera, const Space& space, Painter& painter,
                                                 const Context& context, const Programs& programs) {
  const Lens lens(camera);
  const auto shapes = space.shapesFor(lens);
  decltype(looks_) looks;
  for (const auto* shape : shapes) looks.emplace_back(shape->instanceId(), shape->version());
  const auto* bloom = camera.node().get<Bloom>();
  const bool glowed = std::exchange(glows_, bloom && bloom->active());
  // Nothing is drawn if the lens, the shapes with their versions and the state of the glow are as
  // they were for the last picture.
  if (lens.isSameAs(lens_) && looks == looks_ && glows_ == glowed) return picture_;
  // The view's own texture is used again while its size fits. After a camera had a target,
  // picture_ is still that target and must not be drawn over, so a new texture is made. For this
  // test, lens_ must still have the previous settings; it is replaced only afterwards.
  if (lens.settings.target) picture_ = lens.settings.target;
  else if (!picture_ || picture_->size() != lens.pixels || lens_.settings.target) picture_ = Texture::onCard(lens.pixels);
  lens_ = lens;
  looks_ = std::move(looks);

  // The painter uses SDL's context, so all textures are needed before the world's context is used.
  const GLuint picture = painter.numberOnCard(*picture_);
  std::vector<const Shape*> alone;
  std::vector<Sprite> sprites;
  std::vector<Crowd> crowds;
  for (const auto* shape : shapes) {
    if (shape->sprite()) {
      sprites.push_back({shape, painter.numberOnCard(*shape->sprite()->texture), 0, shape->mesh()->triangles.size() * 3});
    } else if (shape->bones().size() == 1 && !shape->texture()) {
      // These shapes use the same texture and the same amount of data, so one call can draw all of
      // them.
      alone.push_back(shape);
    } else {
      const GLuint texture = shape->texture() ? painter.numberOnCard(*shape->texture()) : GLuint(programs.white);
      auto crowd = std::ranges::find_if(
          crowds, [&](const Crowd& crowd) { return crowd.mesh == shape->mesh() && crowd.texture == texture; });
      if (crowd == crowds.end()) crowd = crowds.insert(crowd, {shape->mesh(), texture, {}});
      crowd->shapes.push_back(shape);
    }
  }
  context.use();

  const std::size_t solids = alone.size();
  for (const auto& sprite : sprites) alone.push_back(sprite.shape);
  place(alone);
  // The solid shapes come before the sprites, so they end where the first sprite begins. Without
  // sprites, marks_[solids] doesn't exist, and they take up all indices.
  const std::size_t solidIndices = solids < marks_.size() ? marks_[solids].indices : geometry_.size();
  for (std::size_t i = 0; i < sprites.size(); ++i) sprites[i].first = marks_[solids + i].indices;

  data_.begin();
  // The order must be that of place(), which has stored each shape's position in its corners: with
  // 8 values each, the data of shape 3 start at value 24.
  for (const auto* shape : alone) data_.add(*shape, lens);
  for (auto& crowd : crowds) {
    crowd.first = data_.size();
    for (const auto* shape : crowd.shapes) data_.add(*shape, lens);
    auto& geometry = crowdMeshes_[crowd.mesh];
    if (geometry.size() == 0) geometry.add(*crowd.mesh, 0);
    geometry.upload();
  }
  data_.upload();
  // A count of 1 means that only this map still holds the mesh. `crowds` holds those needed now,
  // so they stay.
  std::erase_if(crowdMeshes_, [](const auto& known) { return known.first.use_count() == 1; });

  canvas_.begin(lens.pixels);
  const auto& settings = lens.settings;
  const auto background = settings.clear == Camera::Clear::Nothing ? glm::vec4(0) : light(settings.background);
  glClearColor(background.r, background.g, background.b, background.a);
  glDepthMask(GL_TRUE);
  glClear(GL_COLOR_BUFFER_BIT | GL_DEPTH_BUFFER_BIT | GL_STENCIL_BUFFER_BIT);
  glActiveTexture(GL_TEXTURE0);
  if (settings.clear == Camera::Clear::Sky) {
    // Without the depth test, no depths are written either, so the sky can't hide the shapes drawn
    // after it.
    glDisable(GL_DEPTH_TEST);
    glDisable(GL_CULL_FACE);
    programs.sky.use();
    programs.sky.set("horizon", glm::vec3(light(settings.horizon)));
    programs.sky.set("overhead", glm::vec3(light(settings.background)));
    programs.sky.set("up", glm::vec2(lens.view[1].y, lens.view[1].z));
    programs.sky.set("halfHeight", lens.half.y);
    glDrawArrays(GL_TRIANGLES, 0, 3);
  }
  glEnable(GL_DEPTH_TEST);

  const auto use = [&](const gl::Program& program) {
    program.use();
    program.set("view", lens.view);
    program.set("projection", lens.projection());
    program.set("mistColor", glm::vec3(light(lens.mist().color)));
    program.set("mist", glm::vec2(lens.mist().from, lens.mist().growth));
  };
  constexpr int sizeAlone = ShapeData::withoutBones + 3;
  const auto drawAll = [&](const gl::Program& program, std::size_t indices) {
    program.set("first", 0);
    program.set("size", sizeAlone);
    glBindTexture(GL_TEXTURE_2D, programs.white);
    geometry_.draw(0, indices);
    for (const auto& crowd : crowds) {
      program.set("first", int(crowd.first));
      // The bones of the first shape count for the whole crowd, so all its shapes must have
      // equally many. With 20 bones, each shape takes 5 + 3 * 20 = 65 values.
      program.set("size", int(ShapeData::withoutBones + 3 * crowd.shapes.front()->bones().size()));
      glBindTexture(GL_TEXTURE_2D, crowd.texture);
      const auto& mesh = crowdMeshes_.at(crowd.mesh);
      mesh.draw(0, mesh.size(), crowd.shapes.size());
    }
  };

  glEnable(GL_CULL_FACE);
  glDepthFunc(GL_LESS);
  glDisable(GL_BLEND);
  use(programs.solid);
  drawAll(programs.solid, solidIndices);

  // A shadow falls on surfaces that are at most this part of the distance in front of it or behind it: the ground and thin
  // things on it, such as roads. The first pass marks what isn't too far in front. The second one darkens what isn't too far
  // behind, and removes the marks, so that overlapping shadows darken a pixel only once.
  constexpr float slack = 0.004f;
  glDisable(GL_CULL_FACE);
  glDepthMask(GL_FALSE);
  glEnable(GL_STENCIL_TEST);
  use(programs.shadow);
  // At a distance of 50, this part amounts to 50 * 0.004 = 0.2 units.
  programs.shadow.set("slack", -slack);
  glColorMask(GL_FALSE, GL_FALSE, GL_FALSE, GL_FALSE);
  glDepthFunc(GL_LEQUAL);
  glStencilFunc(GL_ALWAYS, 1, 1);
  glStencilOp(GL_KEEP, GL_KEEP, GL_REPLACE);
  drawAll(programs.shadow, geometry_.size());
  programs.shadow.set("slack", slack);
  glColorMask(GL_TRUE, GL_TRUE, GL_TRUE, GL_TRUE);
  glDepthFunc(GL_GEQUAL);
  glStencilFunc(GL_EQUAL, 1, 1);
  // Marks where the depth test fails stay until the next glClear(); nothing reads them once the
  // stencil test is off.
  glStencilOp(GL_KEEP, GL_KEEP, GL_ZERO);
  glEnable(GL_BLEND);
  // Multiplies the colour by the shadow's and keeps the alpha of the picture: a channel of 200
  // under a shadow of 0.6 becomes 120.
  glBlendFuncSeparate(GL_DST_COLOR, GL_ZERO, GL_ZERO, GL_ONE);
  drawAll(programs.shadow, geometry_.size());
  glDisable(GL_STENCIL_TEST);

  glDepthFunc(GL_LESS);
  glDepthMask(GL_TRUE);
  // Alpha has factors of its own. A sprite with alpha 0.5 over an empty background gives 0.5; the
  // factors of the colours would give 0.25.
  glBlendFuncSeparate(GL_SRC_ALPHA, GL_ONE_MINUS_SRC_ALPHA, GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
  use(programs.sprite);
  programs.sprite.set("first", 0);
  programs.sprite.set("size", sizeAlone);
  // Blending needs the farthest sprite first. Sprites at equal distances keep their order. Each
  // one carries its first index, so sorting doesn't affect what is in geometry_.
  std::ranges::stable_sort(sprites, std::greater(), [&](const Sprite& sprite) { return lens.toCamera(sprite.shape->middle()).z; });
  for (const auto& [shape, texture, first, count] : sprites) {
    const auto& sprite = *shape->sprite();
    // Measures y from the opposite edge: in a texture 100 high, a sprite of height 20 at 10 begins
    // at 100 - 10 - 20 = 70, which is the fraction 0.7.
    const glm::vec2 whole = sprite.texture->size(), from(sprite.at.x, whole.y - sprite.at.y - sprite.size.y);
    programs.sprite.set("part", glm::vec4(from / whole, sprite.size / whole));
    programs.sprite.set("copies", glm::vec4(shape->settings().spriteScale, shape->settings().spriteOffset));
    glBindTexture(GL_TEXTURE_2D, texture);
    geometry_.draw(first, count);
  }

  canvas_.copyTo(picture);
  // Hands the commands to the card, because another context can read the picture and wouldn't wait
  // for commands still held back here.
  glFlush();
  return picture_;
}

Card::Card(SDL_Window& window) : context_(std::make_unique<Context>(window)), programs_(std::make_unique<Programs>()) {}

Card::~Card() {
  // Views and programs delete their OpenGL objects, so their context must be current and must
  // still exist.
  context_->use();
  views_.clear();
  programs_.reset();
}

std::string Card::name() const {
  context_->use();
  return reinterpret_cast<const char*>(glGetString(GL_RENDERER));
}

bool Card::isSoftware() const {
  const std::string name = this->name();
  return std::ranges::any_of(std::array{"llvmpipe", "softpipe", "swrast", "SwiftShader", "Software", "Basic Render"},
                             [&](const char* each) { return name.find(each) != name.npos; });
}

const std::shared_ptr<Texture>& Card::draw(const Camera& camera, const Space& space, Painter& painter) {
  // Removed views delete their OpenGL objects, so the world's context is needed even before
  // drawing. The cameras in views_ are only compared by address here, because they may no longer
  // exist.
  context_->use();
  std::erase_if(views_, [&](const auto& view) { return std::ranges::find(space.cameras, view.first) == space.cameras.end(); });
  context_->use();  // again, because the end of a picture has made SDL's context the current one
  auto& view = views_[&camera];
  if (!view) view = std::make_unique<View>();
  return view->draw(camera, space, painter, *context_, *programs_);
}

}  // namespace world
