#pragma once
// Draws the world on the GPU, with OpenGL ES 3.0. Meshes stay on the GPU until they change. For a moving shape, only
// its matrix is copied to the GPU.
//
// SDL's renderer draws the UI on the same GPU. The world has its own context, so neither changes the other's state. Both
// contexts share their textures, so the world can be drawn into a texture that SDL shows.
#include <map>
#include <memory>
#include <string>

struct SDL_Window;
class Painter;
class Texture;

namespace world {

class Camera;
class Space;

class GpuRenderer {
public:
  // Creates a context with the attributes that SDL_GL_SetAttribute() has set, and makes it the current one. SDL's renderer must
  // be created afterwards, with the driver "opengles2", and share this context. Throws std::runtime_error if the GPU or its
  // driver can't draw the world.
  explicit GpuRenderer(SDL_Window& window);
  ~GpuRenderer();

  std::string name() const;  // as the driver calls the GPU
  bool isSoftware() const;   // true if there is no GPU, and the driver draws with the processor

  // Draws the image of a camera into its target. If it has none, draws into a texture that belongs to this object.
  const std::shared_ptr<Texture>& draw(const Camera& camera, const Space& space, Painter& painter);

private:
  class View;
  struct Programs;
  class Context;

  std::unique_ptr<Context> context_;
  std::unique_ptr<Programs> programs_;
  std::map<const Camera*, std::unique_ptr<View>> views_;
};

}  // namespace world
