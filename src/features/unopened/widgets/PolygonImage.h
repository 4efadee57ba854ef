#pragma once
// A button of any shape. Its images change colour while it is pressed. Only a test uses this class so far.
#include <functional>
#include <glm/vec2.hpp>
#include <vector>

#include "engine/color.h"
#include "engine/ui/image.h"
#include "engine/ui/pointer_event.h"

class PolygonImage : public Component, public ui::PointerHandler {
public:
  std::vector<glm::vec2> shape;  // corners in order, relative to the pivot; if empty, the whole node is the button
  std::vector<Ref<ui::Image>> mImgList;
  Color clickColor{230, 230, 230}, normalColor = Color::white;

  void SetClickEvent(std::function<void(Node&)> callback) { onClickEvent = std::move(callback); }

  bool handles(ui::PointerEvent::Kind kind) const override {
    return kind == ui::PointerEvent::Kind::Down || kind == ui::PointerEvent::Kind::Up;
  }
  void handle(ui::PointerEvent::Kind kind, const ui::PointerEvent& event) override;

protected:
  void onCreate() override;

private:
  std::function<void(Node&)> onClickEvent;
  bool pressed_ = false;

  bool covers(glm::vec2 pixels) const;
  void show(Color color);
};
