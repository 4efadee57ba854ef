#include "engine/engine.h"
#include "engine/ui/layouts.h"
#include "engine/world/shape.h"
#include "tools/GalleryPage.h"
#include "ui/UIModelManager.h"

static const GalleryItem models{
    "UIModelManager", [](GalleryPage& page) {
      auto& picture =
          *ui::layouts().add("raw", "RImg_model", page.place("a model of the world in a screen", {400, 480})).get<ui::RawImage>();
      picture.node().setRect(Rect::fill());
      Node& model = picture.node().addChild("model");
      const auto part = [&model](world::Shape::Form form, glm::vec3 size, float height, Color color) {
        Node& node = model.addChild("part");
        node.setPosition({0, height, 0});
        node.add<world::Shape>().change([&](auto& shape) { shape.form = form, shape.size = size, shape.color = color; });
      };
      part(world::Shape::Form::Pillar, {1, 1.4f, 1}, 0, {168, 58, 43});
      part(world::Shape::Form::Ball, {0.8f, 0.8f, 0.8f}, 1.4f, {234, 200, 160});
      UIModelManager::Instance().SetUIModel(model, picture, true);
    }};
