#pragma once
// A tip for a piece of equipment, a skill, a buff, or a general's training. It can have buttons, for example to sell the piece. A
// tap on a button runs the callback, but doesn't close the tip:
//
//   auto& tip = FloatingTip::open<Com_DecTip>(*this, icon);
//   tip.CreatDecTip(equip, Com_DecTip::Streng | Com_DecTip::TakeOff_R, [this](auto action) { ... });
#include "layouts/Com_DecTip.h"
#include "protocol/core/WarriorRecords.h"
#include "ui/Com_DecContEle.h"
#include "ui/Com_PropIcon.h"
#include "ui/FloatingTip.h"
#include "ui/SolMoreOptionr.h"

class Com_DecTip : public layout::Com_DecTip<FloatingTip> {
public:
  enum eButtonType {
    None = 0,
    LevelUp = 1,
    Replace = 2,
    Equip = 4,
    TakeOff = 8,
    TakeOff_R = 16,  // the same action as TakeOff, but the button is on the right; the callback receives TakeOff
    Sell = 32,
    Decompose = 64,
    WashPractice = 128,
    Streng = 256
  };
  using Clicked = std::function<void(eButtonType action)>;

  struct Training {          // one level of a general's training, which raises one attribute
    std::string name, icon;  // `name` is a text key, `icon` a sprite
    std::int32_t level = 0;
    EPassiveType attribute{};
    float growth = 0;
  };

  void CreatDecTip(const CLS_EquipInfo& equip, int buttons = None, Clicked func = {});
  void CreatDecTip(const CLS_SkillInfo& skill, int buttons = None, Clicked func = {});
  void CreatDecTip(const Training& training);
  void CreatEquipTip(std::int32_t configId);  // for equipment that the player doesn't own: shows the ranges of its attributes
  void CreatBuffTip(std::int32_t buffId);
  // Compares the piece `equip` with the piece that a general wears now. The tip `worn` already shows the worn piece.
  void CreatContrastDecTip(const CLS_EquipInfo& equip, Com_DecTip& worn, int buttons = None, Clicked func = {});

private:
  static constexpr float highestBody = 330;

  Widget<Com_PropIcon> comIcon{this, "title/Tran_IconPos/Com_PropIcon"};
  Widget<Com_DecContEle> mainBlock{this, "RecTran_contentSrr/RecTran_contentPanel/Tran_main"};
  Widget<Com_DecContEle> affixBlock{this, "RecTran_contentSrr/RecTran_contentPanel/Tran_affixes"};

  struct Group {
    Button button;
    Text caption;
  };
  Group groups[3]{{{this, "RecTran_base/Btn_leftMore"}, {this, "RecTran_base/Btn_leftMore/Txt_leftMore"}},
                  {{this, "RecTran_base/Btn_midMore"}, {this, "RecTran_base/Btn_midMore/Txt_midMore"}},
                  {{this, "RecTran_base/Btn_rightMore"}, {this, "RecTran_base/Btn_rightMore/Txt_rightMore"}}};
  Image closeMore{this, "Tran_MoreOption/closePanel"};

  std::optional<CLS_EquipInfo> equipInfo, ContrastEquipInfo;
  std::int64_t wearer_ = -1;
  int mBtnType = None;
  Clicked OnDecTipClickEvent;
  std::vector<Ref<SolMoreOptionr>> sortOptionrList;

  struct Head {
    std::string icon, name;
    std::int32_t quality = 0;
    std::string kind;   // key of a translated text
    std::string level;  // the text itself, not a key
    bool bound = false;
  };
  void OnLoadedUIObj() override;
  void show(const Head& head, int buttons, Clicked func);
  void showText(std::string_view text);
  void settle();

  void showButtons();
  void pressed(std::size_t group);
  void OnClickBtn(eButtonType action);
  void CloseMoreBtn();
};
