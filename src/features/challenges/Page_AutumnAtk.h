#pragma once
// The challenges, or in the season's autumn the barbarians, as AutumnManager::nowType says: first their sections, then the
// stations of one.
#include "engine/tween.h"
#include "features/challenges/SolCelticFrost.h"
#include "features/challenges/StationPanel.h"
#include "protocol/battle/Pve.h"

class Page_AutumnAtk : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override { refresh(); }

private:
  Tran Tran_UIHead{this, "Tran_UIHead"}, Tran_ActiveDic{this, "Tran_ActiveDic"}, Tran_Phases{this, "Tran_Phases"};
  Tran Tran_ActiveDicScrollArea{this, "Tran_ActiveDic/Tran_ActiveDicScrollArea"};
  RowTemplate<SolCelticFrost> Sol_CelticFrost{this, "Tran_ActiveDic/Sol_CelticFrost"};
  ScrollList<SolCelticFrost> _forstScroll{
      *this, Tran_ActiveDicScrollArea, Sol_CelticFrost, {.scrolltype = Com_ScrollComponent::ScrollType::horizontal}};
  Control<StationPanel> stations_{this, "Tran_Phases/Tran_Stations"};
  bool showsChallenges_ = false;

  void refresh();
  void TitleName(std::string_view titelName);
  void OpenPanel(const Tran& panel);
  void BackCannel();
  void CloseCannel();
  void fight(ETeamType team, std::function<void(std::int32_t station)> begin);

  // --- the challenges: Page_AutumnAtk_challenges.cpp
  Tran Tran_BeatAdd{this, "Tran_Phases/Tran_BeatAdd"};
  Text Txt_BeatCountless{this, "Tran_Phases/Tran_BeatAdd/Txt_BeatCountless"};
  Button Img_BeatAddCount{this, "Tran_Phases/Tran_BeatAdd/Img_BeatAddCount"};
  const ConfigChallengeSection* challenge = nullptr;  // that is open

  void loadChallenges();
  void RefeshBeatInfo();
  void BeatItemClick(const ConfigChallengeSection& section);
  void RefrehRightInfo();
  void AddCountClick();
  void fightChallenge();

  // --- the barbarians: Page_AutumnAtk_barbarians.cpp
  Tran Tran_Danger{this, "Tran_Phases/Tran_Danger"};
  Slider Sld_Slide{this, "Tran_Phases/Tran_Danger/Sld_Slide"};
  Text Txt_count{this, "Tran_Phases/Tran_Danger/Txt_count"}, Txt_tiliTip{this, "Tran_Phases/Tran_Danger/Txt_tiliTip"};
  Image Img_Box{this, "Tran_Phases/Tran_Danger/Img_Box"}, Img_tishi{this, "Tran_Phases/Tran_Danger/Img_tishi"};
  Button Img_TiliAddCount{this, "Tran_Phases/Tran_Danger/Img_TiliAddCount"};
  const ConfigBarbarianSection* barbarian = nullptr;  // that is open
  Tween sequence;                                     // the box shakes

  void loadBarbarians();
  void RefreshDanger();
  void ActiveDicItemClick(const ConfigBarbarianSection& section);
  void RefreshDangerRightInfo();
  void BoxLoadSprite(bool opened, bool ready);
  void ClickBoxState();
  void fightBarbarians();
};
