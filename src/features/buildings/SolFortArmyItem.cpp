/*
 * Lets the player choose how many soldiers of one type to add. The slider's value is the only
 * store of that number, and _singleArmyMaxNum limits it for both dragging and the buttons.
 */
#include "features/buildings/SolFortArmyItem.h"

#include <algorithm>

#include "app/prompt.h"
#include "data/arms.h"
#include "resources/LoadSpriteManager.h"

namespace {

// Indexed by EArmyType, so the order must match the enum.
constexpr struct {
  const char *name, *noneOwned;
} texts[]{{"LangFortress_12", "yaosai_tips_1"}, {"LangFortress_13", "yaosai_tips_3"}, {"LangFortress_14", "yaosai_tips_2"}};

}  // namespace

void SolFortArmyItem::OnLoadedUIObj() {
  setOnClick([this] { OnIncreaseBtnClick(); }, Btn_Increase);
  setOnClick([this] { ChangeNum(-1); }, Btn_Decrease);
  Sld_Army->setWhole(true);
  Sld_Army->changed.add(scope(), [this](float) {
    // Moves the slider back to the limit and skips the text and the callback for the value that
    // was too high.
    if (AddNum() > _singleArmyMaxNum) return Sld_Army->setValue(float(_singleArmyMaxNum));
    Txt_Num.show(AddNum());
    if (HandleOnSliderValueChanged) HandleOnSliderValueChanged();
  });
}

void SolFortArmyItem::InitData(EArmyType type, int inFort, int room) {
  type_ = type;
  MainManager::LoadSprite().setImageSprite(*Img_Icon, troopTypes[std::size_t(type)].largeIcon);
  Txt_Categry.say(texts[int(type)].name);
  Txt_TotalNum.show(inFort);
  Txt_Num.show("0");
  Sld_Army->setValue(0);
  Sld_Army->setRange(0, float(room));
  SetMaxNum(room);
}

std::int64_t SolFortArmyItem::owned() const { return troopTypes[std::size_t(type_)].owned(); }

void SolFortArmyItem::SetMaxNum(int room) {
  // `room` already excludes the chosen soldiers, so they are added back. With 500 owned, room 30
  // and 20 chosen, the limit is 50.
  _singleArmyMaxNum = int(std::min<std::int64_t>(owned(), std::max(room + AddNum(), 0)));
}

void SolFortArmyItem::OnIncreaseBtnClick() {
  if (owned() < 1) prompt(texts[int(type_)].noneOwned);
  else if (Sld_Army->max() < 1) prompt("LiuWangJun_81");
  else ChangeNum(1);
}

void SolFortArmyItem::ChangeNum(int by) { Sld_Army->setValue(float(std::clamp(AddNum() + by, 0, _singleArmyMaxNum))); }
