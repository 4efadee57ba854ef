// Plays an effect at a control to draw the player's attention to it.
#include "layouts/Page_GameTipsEffect.h"

#include <glm/geometric.hpp>

namespace {
class Page_GameTipsEffect : public layout::Page_GameTipsEffect<UIRefreshed<Ref<Node>>> {
protected:
  void OnLoadedUIObj() override { Tran_BanditsEffObj.setActive(false); }

  void refresh(const Ref<Node>& target) override {
    target_ = target;
    onLateUpdate();
    if (target) Tran_BanditsEffObj.setActive(true);
  }

  void onLateUpdate() override {  // keeps the effect at the control, which moves when the window is resized
    if (!target_) return;
    const glm::vec2 pivot = target_->rect() ? target_->rect()->pivot : glm::vec2(0.5f);
    const glm::vec2 middle = target_->toWorld() * glm::vec4((0.5f - pivot) * target_->size(), 0, 1);
    const auto now = Tran_BanditsEffObj->worldPosition();
    if (glm::distance(middle, glm::vec2(now)) > 0.1f) Tran_BanditsEffObj->setWorldPosition({middle, now.z});
  }

private:
  Ref<Node> target_;
};

const Screen<Page_GameTipsEffect> screen;

}  // namespace
