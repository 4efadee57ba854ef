#pragma once
// The interface as a whole: lays it out, draws it, and finds what lies under a point.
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
  void arrange();  // once a frame; nothing to do when nothing has changed
  void paint(Painter& painter);
  bool hidesWorld() { return firstSeen() != elements().end(); }
  std::vector<Node*> cast(glm::vec2 pixels);         // elements that catch pointers, front to back
  std::optional<PixelArea> visibleArea(Node& node);  // of its own picture, or of all below it; none if nothing can be seen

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
  const Elements& elements();  // of all that is active, back to front

private:
  std::vector<Canvas*> canvases_;     // active ones
  std::vector<Arranger*> arrangers_;  // active ones
  std::vector<Element> elements_;     // back to front
  std::uint64_t arranged_ = 0, gathered_ = 0;

  bool arrangeOnce();
  void gather(Node& node, Element above);
  Elements::const_iterator firstSeen();  // the topmost one that hides all before it and the world; the end without one
};

Stage& stage();
Brush brushFor(const Graphic& graphic, Painter& painter, float alpha);
PixelArea areaOf(const Node& node);                     // on the screen, around all of its corners
glm::vec2 pointIn(const Node& node, glm::vec2 pixels);  // in points, from the lower left corner of its rectangle

}  // namespace ui
