#pragma once
// Base class for the screens of the challenges, the barbarians and the matchless generals. First, the screen shows a card for
// each section. When the player selects a section, its stations (enemy armies) appear.
#include "features/challenges/StationPanel.h"
#include "protocol/battle/Pve.h"
#include "ui/CardsScreen.h"

class SectionsScreen : public CardsScreen {
protected:
  SectionsScreen()
      : CardsScreen({.title = "Tran_UIHead", .cards = "Tran_ActiveDic", .details = "Tran_Phases", .closesOnlyItself = true}) {}

  static inline const Com_ScrollComponent::Setup sideBySide{.scrolltype = Com_ScrollComponent::ScrollType::horizontal};
  Tran Tran_ActiveDicScrollArea{this, "Tran_ActiveDic/Tran_ActiveDicScrollArea"};
  Widget<StationPanel> stations_{this, "Tran_Phases/Tran_Stations"};

  virtual void refresh() = 0;  // shows the cards, and requests their data
  void onRefresh(const Payload&) final { refresh(); }

  template <class Section>
  void showStations(const Section& section) {
    const bool isRefresh = stations_->node().active();  // if the panel is already open, the chosen station stays selected
    showDetails(section.Name);
    stations_->open(section.StationID, isRefresh);
  }
  // Lets the player arrange his generals for a battle at the chosen station. `begin` must request the battle. After the battle,
  // `reopen` must open this screen again.
  void fight(ETeamType team, std::function<void(std::int32_t station)> begin, std::function<void()> reopen);

private:
  void backToCards() override;
  void leave() override;
};
