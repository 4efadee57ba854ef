#pragma once
// Screen of the event "Treasure of Chang'an". Clans sign up for a war zone. Their members fight bandits to earn bonuses, and then
// attack the strongholds and the treasury. A tap on a tab sends a request; the tab's panel opens when the answer arrives. The
// panels that show `info` open at once if it has arrived before.
#include <array>
#include <optional>

#include "features/changan/SnatchBandits.h"
#include "features/changan/SnatchOverview.h"
#include "features/changan/SnatchRankings.h"
#include "features/changan/SnatchWarZone.h"
#include "features/changan/SnatchZoneChoice.h"
#include "layouts/Page_Changansnatch.h"
#include "protocol/battle/Pve.h"
#include "stores/SnatchData.h"
#include "ui/Panels.h"

class SnatchTab : public UIBase {
public:
  ui::Toggle& toggle() const { return *node().get<ui::Toggle>(); }
  void lock(bool locked);

private:
  Text Txt_name{this, "Txt_name"};
  Image Img_Lock{this, "Img_Lock"};
};

class Page_Changansnatch : public layout::Page_Changansnatch<UIRefreshed<SnatchType>> {
public:
  // Lets the player arrange his generals for a battle. `begin` must request the battle. After the battle, `view` opens.
  static void fight(ETeamType team, std::function<void()> begin, SnatchType view);

protected:
  void OnLoadedUIObj() override;
  void refresh(const SnatchType& view) override;

private:
  std::array<Widget<SnatchTab>, 4> tabs_{{{this, "Tran_Changansnatch/Tran_snatchTitle/Tog_sevenPtitleitemone"},
                                          {this, "Tran_Changansnatch/Tran_snatchTitle/Tog_sevenPtitleitemone1"},
                                          {this, "Tran_Changansnatch/Tran_snatchTitle/Tog_sevenPtitleitemone2"},
                                          {this, "Tran_Changansnatch/Tran_snatchTitle/Tog_sevenPtitleitemone3"}}};

  const Panels views_{&Tran_Changansnatch, &Tran_CountryRanking, &Tran_TreasureTheDefenders};
  const Panels tabPanels_{&Tran_remainingtime, &Tran_Eliminatebandits, &Tran_qbzxRanking};  // panels inside Tran_Changansnatch

  CLS_BankInfo info;
  bool hasInfo_ = false;                   // true once `info` has arrived
  std::optional<SnatchType> pendingView_;  // view that opens if the next G2C_Bank_Info says that the player can still fight

  void MainTogClick();
  void OpenInterface(SnatchType view);
  void DefaultShow();
  void SetNameIconAndDec();
  void OpenTimeLimit();
  void Btn_ParticipateInActivitiesClick();
  void TitleBack();
  void showInfo();

  void Receive_G2C_Bank_Info(const G2C_Bank_Info& answer);
  void ReceiveG2C_Bank_Top(const G2C_Bank_Top& answer);
  void ReceiveG2C_Bank_TopCountry(const G2C_Bank_TopCountry& answer);
  void ReceiveG2C_Bank_WarZone(const G2C_Bank_WarZone& answer);
};
