#include "features/buildings/SolFortArmyItem.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "resources/LoadSpriteManager.h"
#include "ui/UIManager.h"

namespace {

constexpr struct {
  const char *icon, *name, *noneOwned;
  std::int64_t CLS_Info_Base::*owned;
} arms[]{
    {"ui_wj_icon_bingzhong_dao", "LangFortress_12", "yaosai_tips_1", &CLS_Info_Base::SoldiersBu},
    {"ui_wj_icon_bingzhong_qibing", "LangFortress_13", "yaosai_tips_3", &CLS_Info_Base::SoldiersQi},
    {"ui_wj_icon_bingzhong_gongjian", "LangFortress_14", "yaosai_tips_2", &CLS_Info_Base::SoldiersGong},
};

}  // namespace

void SolFortArmyItem::OnLoadedUIObj() {
  setOnClick([this] { OnIncreaseBtnClick(); }, Btn_Increase);
  setOnClick([this] { ChangeNum(-1); }, Btn_Decrease);
  Sld_Army->setWhole(true);
  Sld_Army->changed.add(scope(), [this](float) {
    if (AddNum() > _singleArmyMaxNum) return Sld_Army->setValue(float(_singleArmyMaxNum));
    Txt_Num->setText(std::to_string(AddNum()));
    if (HandleOnSliderValueChanged) HandleOnSliderValueChanged();
  });
}

void SolFortArmyItem::InitData(EArmyType type, int inFort, int room) {
  type_ = type;
  MainManager::LoadSprite().setImageSprite(*Img_Icon, arms[int(type)].icon);
  Txt_Categry->setText(LanguageManager::GetTextByKey(arms[int(type)].name));
  Txt_TotalNum->setText(std::to_string(inFort));
  Txt_Num->setText("0");
  Sld_Army->setValue(0);
  Sld_Army->setRange(0, float(room));
  SetMaxNum(room);
}

std::int64_t SolFortArmyItem::owned() const {
  const auto* lord = UserDataManagerClient::GetUserInfoBase();
  return lord ? lord->*arms[int(type_)].owned : 0;
}

void SolFortArmyItem::SetMaxNum(int room) {
  _singleArmyMaxNum = int(std::min<std::int64_t>(owned(), std::max(room + AddNum(), 0)));
}

void SolFortArmyItem::OnIncreaseBtnClick() {
  if (owned() < 1) MainManager::UI().setHurryPrompt(arms[int(type_)].noneOwned);
  else if (Sld_Army->max() < 1) MainManager::UI().setHurryPrompt("LiuWangJun_81");
  else ChangeNum(1);
}

void SolFortArmyItem::ChangeNum(int by) { Sld_Army->setValue(float(std::clamp(AddNum() + by, 0, _singleArmyMaxNum))); }
