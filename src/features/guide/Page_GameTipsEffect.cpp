// Draws the player's eye to one control, wherever that is.
#include "layouts/Page_GameTipsEffect.h"

#include "ui/UIBase.h"

namespace {
class Page_GameTipsEffect : public layout::Page_GameTipsEffect<UIRefreshed<Ref<Node>>> {
protected:
  void OnLoadedUIObj() override { Tran_BanditsEffObj.setActive(false); }

  void refresh(const Ref<Node>& target) override {
    if (!target) return;
    const glm::vec2 pivot = target->rect() ? target->rect()->pivot : glm::vec2(0.5f);
    const auto place = target->toWorld() * glm::vec4((0.5f - pivot) * target->size(), 0, 1);  // its middle
    Tran_BanditsEffObj->setWorldPosition({place.x, place.y, Tran_BanditsEffObj->worldPosition().z});
    Tran_BanditsEffObj.setActive(true);
  }
};

const Screen<Page_GameTipsEffect> screen;

}  // namespace
