/*
 * Loads a model, puts it under a new node of an image in the gallery and lets UIModelManager show
 * it there.
 */
#include "engine/rotation.h"
#include "engine/ui/layouts.h"
#include "resources/ResourceManager.h"
#include "tools/GalleryPage.h"
#include "ui/UIModelManager.h"

static const GalleryItem models{
    "UIModelManager", [](GalleryPage& page) {
      auto& picture =
          *ui::layouts().add("raw", "RImg_model", page.place("a model of the world in a screen", {400, 480})).get<ui::RawImage>();
      picture.node().setRect(Rect::fill());
      ResourceManager::Load("general", BundleType::MODEL, [picture = Ref(picture)](Node* model) {
        // The callback may get no model, and the image may be gone by the time it runs, which Ref
        // lets it check.
        if (!model || !picture) return;
        Node& figure = picture->node().addChild("figure");
        model->setParent(figure, Keep::LocalPlace);
        model->setScale(glm::vec3(0.18f));                       // the model was made for maps and is too large for this image
        model->setRotation(rotation::fromDegrees({0, 180, 0}));  // towards the camera
        UIModelManager::Instance().SetUIModel(figure, *picture, true);
      });
    }};
