/*
 * Renders a 3D model into a texture that a RawImage displays, with a camera and light that work on
 * one layer. The constructor builds this rig once, SetUIModel() aims it at a model and image, and
 * disableUIModel() switches the camera off. There is one camera, so a second call to SetUIModel()
 * takes it from the earlier image. Models stay with the caller: nothing here hides or destroys
 * them.
 */
#include "ui/UIModelManager.h"

#include <glm/gtc/quaternion.hpp>

#include "engine/engine.h"
#include "engine/rotation.h"
#include "engine/ui/raw_image.h"
#include "engine/world/animator.h"
#include "engine/world/shape.h"

UIModelManager::UIModelManager() {
  const int layer = world::layers::number("UIActor");
  Node& parent = engine().activeScene().addChild("UIModelParent");
  engine().keep(parent);
  mParent = parent;

  Node& camera = parent.addChild("UIModelCamera");
  camera.setLayer(layer);
  camera.setActive(false);  // stays inactive until a model is shown
  mModelCamera = camera.add<world::Camera>();
  mModelCamera->change([layer](auto& settings) {
    settings.culling = world::layers::mask(layer);
    settings.depth = 10;
    settings.nearClip = 0.01f;
    settings.farClip = 100;
    settings.fieldOfView = 60;
    settings.clear = world::Camera::Clear::Color;
    settings.background = Color::clear;
  });

  Node& place = parent.addChild("PosRoot");
  place.setPosition({0, 0, 3});
  place.setRotation(rotation::fromDegrees({40.0018f, 320, 0.4353f}));
  mPosRoot = place;
  mLight = place.add<world::Light>();
  mLight->layers = world::layers::mask(layer);
  mLight->color = {199, 182, 146};
  mLight->shadows = false;
}

UIModelManager::~UIModelManager() {
  if (mParent) mParent->destroy();
}

void UIModelManager::SetUIModel(Node& model, ui::RawImage& image, bool useShadow) {
  model.setActive(true);
  // One texel per unit of the image's size, with fractions cut off. The camera and the image share
  // the texture.
  const auto target = std::make_shared<Texture>(glm::ivec2(image.node().size()));
  mModelCamera->change([&](auto& settings) { settings.target = target; });
  mModelCamera->node().setActive(true);
  mLight->shadows = useShadow;
  image.setTexture(target);

  if (auto* const clips = model.getBelow<world::Animator>()) clips->show();  // a figure at rest has another height
  auto [low, high] = world::boundsOf(model);
  low *= model.scale(), high *= model.scale();  // because boundsOf() leaves out the model's own scale
  // Without this layer, neither the camera nor the light would reach the model.
  model.setLayer(world::layers::number("UIActor"));
  // Shadows fall on the height of the light, so the model stands there.
  mPosRoot->setPosition({0, (low.y - high.y) / 2, 3});
  // Puts the lowest point at the light's height, which centres the model vertically. With low.y =
  // -0.5 and high.y = 1.5, the light is at -1 and the model's origin at -0.5, so it spans -1 to 1.
  model.setWorldPosition(mPosRoot->worldPosition() - glm::vec3(0, low.y, 0));
}

void UIModelManager::disableUIModel() {
  mModelCamera->node().setActive(false);
  // The identity quaternion, w first, so a turn of the rig doesn't carry over to the next model.
  for (Node* node : {mParent.get(), &mModelCamera->node()}) node->setRotation({1, 0, 0, 0});
}

void UIModelManager::Release() { Singleton::Release(); }
