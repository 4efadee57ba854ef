#pragma once
// Shows a 3D model inside an image control (ui::RawImage) of the UI. The model has its own camera and light.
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

  void SetUIModel(Node& model, ui::RawImage& image, bool useShadow);  // shows the model in `image`
  void disableUIModel();
  static void Release();  // destroys the camera and the light; the next use creates them again
  world::Camera& ModelCamera() const { return *mModelCamera; }

private:
  friend Singleton;
  UIModelManager();

  Ref<Node> mParent, mPosRoot;
  Ref<world::Camera> mModelCamera;
  Ref<world::Light> mLight;
};
