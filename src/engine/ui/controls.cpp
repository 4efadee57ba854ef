/*
 * Maps the name of a control to a function that adds its components and to the parts created with
 * it. Several names share the same components and differ in their parts or in nothing but the
 * name, such as "image" and "panel".
 */
#include "engine/ui/controls.h"

#include <map>

#include "engine/ui/button.h"
#include "engine/ui/canvas.h"
#include "engine/ui/dropdown.h"
#include "engine/ui/image.h"
#include "engine/ui/input.h"
#include "engine/ui/layout.h"
#include "engine/ui/mask.h"
#include "engine/ui/raw_image.h"
#include "engine/ui/scroll_view.h"
#include "engine/ui/scrollbar.h"
#include "engine/ui/slider.h"
#include "engine/ui/text.h"
#include "engine/ui/toggle.h"

namespace ui {

namespace {

// Adds the components from left to right; with an empty list, as for "node", it does nothing. The
// order matters where one component looks for another: Image stands before Button, whose
// onCreate() looks for a Graphic on the node.
template <class... Components>
void add(Node& node) {
  (node.add<Components>(), ...);
}

template <Layout::Kind kind>
void addLayout(Node& node) {
  node.add<Layout>().set({.kind = kind});
}

}  // namespace

const ControlKind* findControl(std::string_view kind) {
  // Built at the first call and never changed afterwards, so the pointers returned below stay
  // valid. The keys are views of string literals, which live as long as the program.
  static const std::map<std::string_view, ControlKind> kinds{
      {"node", {add<>}},
      {"canvas", {add<Canvas>}},
      {"image", {add<Image>}},
      {"panel", {add<Image>}},
      {"raw", {add<RawImage>}},
      {"text", {add<Text>}},
      {"row", {addLayout<Layout::Kind::Row>}},
      {"column", {addLayout<Layout::Kind::Column>}},
      {"grid", {addLayout<Layout::Kind::Grid>}},
      {"mask", {add<Mask>}},
      {"button", {add<Image, Button>}},
      {"toggle", {add<Image, Toggle>, {{"image", "Checkmark", "toggle-checkmark"}}}},
      {"tab", {add<Image, Toggle>, {{"image", "Checkmark", "tab-checkmark"}}}},
      {"group", {add<ToggleGroup>}},
      {"slider", {add<Image, Slider>, {{"image", "Fill", "slider-fill"}, {"image", "Handle", "slider-handle"}}}},
      {"progress", {add<Image, Slider>, {{"image", "Fill", "progress-fill"}}}},
      {"scrollbar", {add<Image, Scrollbar>, {{"image", "Handle", "scrollbar-handle"}}}},
      {"scroll", {add<Image, Mask, ScrollView>}},
      {"input", {add<Image, Mask, Input>, {{"text", "Placeholder", "input-placeholder"}, {"text", "Text", "input-text"}}}},
      {"dropdown", {add<Image, Dropdown>, {{"text", "Label", "dropdown-label"}, {"image", "Arrow", "dropdown-arrow"}}}},
  };
  const auto found = kinds.find(kind);
  return found == kinds.end() ? nullptr : &found->second;
}

}  // namespace ui
