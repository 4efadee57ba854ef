// Draws the player's eye to one control, wherever that is.
#include "ui/UIBase.h"

namespace {

class Page_GameTipsEffect : public UIRefreshed<Ref<Node>> {
protected:
  void OnLoadedUIObj() override { Tran_BanditsEffObj.setActive(false); }

  void refresh(const Ref<Node>& target) override {
    if (!target) return;
    const auto place = target->worldPosition();
    Tran_BanditsEffObj->setWorldPosition({place.x, place.y, Tran_BanditsEffObj->worldPosition().z});
    Tran_BanditsEffObj.setActive(true);
  }

private:
  Tran Tran_BanditsEffObj{this, "Tran_BanditsEffObj"};
};

const Screen<Page_GameTipsEffect> screen;

}  // namespace
