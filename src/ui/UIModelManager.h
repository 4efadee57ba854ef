#pragma once
// Shows a model of the world in a picture of a flat screen, seen by a camera and lit by a light of its own.
#include "app/Singleton.h"
#include "engine/node.h"
#include "engine/world/camera.h"
#include "engine/world/light.h"

namespace ui {
class RawImage;
}

class UIModelManager : public Singleton<UIModelManager> {
public:
  ~UIModelManager() override;

  void SetUIModel(Node& model, ui::RawImage& image, bool useShadow);  // in front of the camera, its middle in the middle
  void disableUIModel();
  static void Release();  // the next use makes all anew
  world::Camera& ModelCamera() const { return *mModelCamera; }

private:
  friend Singleton;
  UIModelManager();

  Ref<Node> mParent, mPosRoot;
  Ref<world::Camera> mModelCamera;
  Ref<world::Light> mLight;
};
