#pragma once
// What the screens of the challenges, the barbarians and the matchless have in common: first the cards of their sections, then
// the stations of one, and the ways back.
#include "features/challenges/StationPanel.h"
#include "protocol/battle/Pve.h"

class SectionsScreen : public UIBase {
protected:
  static inline const Com_ScrollComponent::Setup sideBySide{.scrolltype = Com_ScrollComponent::ScrollType::horizontal};
  Tran Tran_ActiveDicScrollArea{this, "Tran_ActiveDic/Tran_ActiveDicScrollArea"};
  Control<StationPanel> stations_{this, "Tran_Phases/Tran_Stations"};

  virtual void refresh() = 0;  // shows the cards, and asks the server what they are filled with
  void onRefresh(const Payload&) final { refresh(); }

  void showCards(std::string_view title) { show(title, false); }
  template <class Section>
  void showStations(const Section& section) {
    show(section.Name, true);
    stations_->open(section.StationID);
  }
  void fight(ETeamType team, std::function<void(std::int32_t station)> begin, std::function<void()> reopen);  // the chosen one

private:
  Tran Tran_UIHead{this, "Tran_UIHead"}, Tran_ActiveDic{this, "Tran_ActiveDic"}, Tran_Phases{this, "Tran_Phases"};

  void show(std::string_view title, bool stations);
  void BackCannel();
  void CloseCannel();
};
