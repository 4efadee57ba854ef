#pragma once
// Manages the whole UI: places and draws its objects, and finds the objects at a position.
#include <glm/vec2.hpp>
#include <vector>

#include "engine/pixel_area.h"
#include "engine/ui/arranger.h"
#include "engine/ui/canvas.h"
#include "engine/ui/graphic.h"

class Painter;

namespace ui {

class Stage {
public:
  void arrange();  // updates the layout if something has changed; runs in every frame
  void paint(Painter& painter);
  bool hidesWorld() { return firstVisible() != elements().end(); }
  std::vector<Node*> touchableAt(glm::vec2 pixels);  // front to back
  // Returns the visible area of the node's graphic. If the node has no visible graphic, returns the area that contains all
  // visible objects in the tree below the node, or no value if there are none.
  std::optional<PixelArea> visibleArea(Node& node);

  void join(Canvas& canvas) { canvases_.push_back(&canvas); }
  void leave(Canvas& canvas) { std::erase(canvases_, &canvas); }
  void join(Arranger& arranger);
  void leave(Arranger& arranger) { std::erase(arrangers_, &arranger); }

  struct Element {
    Graphic* graphic;
    int order;
    float alpha;
    bool hit;
    PixelArea clip;
  };
  using Elements = std::vector<Element>;
  const Elements& elements();  // the active elements, back to front

private:
  std::vector<Canvas*> canvases_;     // the active canvases
  std::vector<Arranger*> arrangers_;  // the active arrangers
  std::vector<Element> elements_;     // back to front
  std::uint64_t arranged_ = 0, gathered_ = 0;

  bool arrangeOnce();
  void gather(Node& node, Element above);
  Elements::const_iterator firstVisible();  // the topmost element that hides everything behind it, or end() if there is none
};

Stage& stage();
Brush brushFor(const Graphic& graphic, Painter& painter, float alpha);
PixelArea areaOf(const Node& node);  // smallest area on the screen that contains the node's rectangle
// Converts a position on the screen, in pixels, to a position in the node, in points from the node's lower left corner.
glm::vec2 pointIn(const Node& node, glm::vec2 pixels);

}  // namespace ui
