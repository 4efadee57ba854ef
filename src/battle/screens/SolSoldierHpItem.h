#pragma once
// Bar over an army. Shows the army's general, HP and buffs, damage numbers, skills and battle cries.
#include <array>
#include <cstdint>
#include <glm/vec2.hpp>
#include <string>

#include "battle/control/battle_types.h"
#include "ui/UIBase.h"

class Formation;
class SkillInfo;

class SolSoldierHpItem : public UIBase {
public:
  void setHpItem(Formation& army);
  void Reset();  // makes the bar available for another army
  bool mCanUse = true;

  bool place();    // moves the bar over its army; returns false if there is no army, or its model hasn't loaded
  float lift = 0;  // vertical shift that keeps the bar from covering other bars or the clock
  void showName(bool show) const { Txt_SoldierName.setActive(show); }

  bool isUnder(glm::vec2 pixels) const;  // true if a tap at this point hits the bar

  void setHpSlider(int currentHp, int maxHp);
  void UpdataBuff(const Formation& army);
  void setHurtText(Battle::AttackResultType type, int hurt, const std::string& srcName);

  // --- messages over the army, each shown for a second or until the next message
  void ShowSkillEffect(const SkillInfo& skill);
  void ShowTips(const std::string& text);
  void ShowFail(const std::string& text);

  // --- shown while the player can send all his armies against this army, with a tap on the bar
  void ShowFocus() { Tran_Attack.setActive(true); }
  void HideFocus() { Tran_Attack.setActive(false); }

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_Fill_hp{this, "Background/Img_Fill_hp"};
  Image Img_Typebg{this, "Img_Typebg"}, Img_SoldierType{this, "Img_SoldierType"};
  Tran Tran_own{this, "Tran_own"};  // marks the player's own armies in battles between players
  Text Txt_SoldierName{this, "Txt_SoldierName"};
  Tran Tran_HurtTexts{this, "Tran_HurtTexts"};  // texts that show damage and healing
  Tran Tran_skillNmae{this, "Tran_skillNmae"};
  Image Img_speakerbg{this, "Tran_skillNmae/Img_speakerbg"}, Img_photoIcon{this, "Tran_skillNmae/Mask/Img_photoIcon"};
  Tran Tran_Attack{this, "Tran_Attack"};
  Button Btn_target{this, "Tran_Attack/Btn_target"}, Btn_Select{this, "Tran_Attack/Btn_Select"};
  Tran Tran_BeAttack{this, "Tran_BeAttack"};
  Image Img_buff_1{this, "Tran_buff/Img_buff_1"}, Img_buff_2{this, "Tran_buff/Img_buff_2"},
      Img_buff_3{this, "Tran_buff/Img_buff_3"}, Img_buff_4{this, "Tran_buff/Img_buff_4"},
      Img_buff_5{this, "Tran_buff/Img_buff_5"};
  const std::array<const Image*, 5> mBuffIcon{&Img_buff_1, &Img_buff_2, &Img_buff_3, &Img_buff_4, &Img_buff_5};
  Image Img_skillNameIcon{this, "Img_skillNameIcon"};
  Text Txt_skillName{this, "Img_skillNameIcon/Txt_skillName"};
  Tran Tran_eff{this, "Tran_eff"};
  Tran Tran_normal{this, "Tran_normal"};
  Text Txt_normaltxt{this, "Tran_normal/Txt_normaltxt"};
  Tran Tran_fail{this, "Tran_fail"}, Tran_failroot{this, "Tran_fail/Tran_failroot"};
  Image Img_fallenbg{this, "Tran_fail/Tran_failroot/Img_fallenbg"},
      Img_failphotoIcon{this, "Tran_fail/Tran_failroot/Mask/Img_failphotoIcon"};

  Ref<Formation> mFormation;
  std::int64_t mWawrriorID = 0;
  int shownTips_ = 0;  // counts the messages, so that the timer of an earlier message doesn't hide a later one

  enum class HPTipsType { None, Skill, SkillEff, Tips, Fail };
  void SetTipsBG(HPTipsType type);
  void showTips(HPTipsType type);
  void RunText(Node& text);
  void focusHere() const;
};
