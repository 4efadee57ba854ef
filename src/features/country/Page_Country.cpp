/*
 * Coordinates the five panels of the country screen. refresh() picks the panel to open and
 * requests the country's data. The event for that data draws the main panel first, then open()
 * asks for the chosen panel, whose own event shows and draws it. linked_ carries the choice across
 * the wait for the server, while Stype holds the panel that is open now.
 */
#include "features/country/Page_Country.h"

#include <array>

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "data/screen_state.h"
#include "handlers/Country.h"
#include "ui/chosen_tab.h"

static const Screen<Page_Country> screen;

namespace {

struct PanelNames {
  std::string_view link, title;
};
// The order must match CountryStype and panels_, because the code converts between index and enum
// value. For example, the link "MilitaryOffice" is at index 2, which is CountryStype::Office.
constexpr std::array<PanelNames, 5> panelNames{{{"main", "CountryMain_1"},
                                                {"CountryStore", "CountryMain_8"},
                                                {"MilitaryOffice", "CountryMain_9"},
                                                {"AppointLegion", "CountryMain_7"},
                                                {"CountryTarget", "CountryTarget_1"}}};

}  // namespace

void Page_Country::OnLoadedUIObj() {
  using enum CountryStype;
  ShowTitle(*Tran_title, "CountryMain_1", [this] { goBack(); });
  // The listener copies its parameters, as it runs long after this method has returned.
  const auto drawOn = [this](const char* event, CountryStype panel, std::function<void()> draw) {
    listen(event, [=, this] {
      OpenCountryPanel(panel);
      draw();
    });
  };
  // The exchange resets linked_ before open() runs, so a link is followed only once. It also means
  // that the value which the office handler sets while opening is not overwritten.
  drawOn(DispatcherName::UI_Page_Country_Main, Main, [this] {
    Tran_Main->RefreshCountryMain();
    open(std::exchange(linked_, Main));
  });
  drawOn(DispatcherName::UI_Page_Country_Store, Store, [this] { Tran_Store->RefreshCountryStore(); });
  drawOn(DispatcherName::UI_Page_Country_MilitaryOffice, Office, [this] {
    Tran_Office->RefreshMilitaryOffice();
    linked_ = Office;  // when the country's data arrives again, the screen updates this panel, too
  });
  drawOn(DispatcherName::UI_Page_Country_Legion, LegionInAll, [this] { Tran_LegionInAll->RefreshLegion(); });
  drawOn(DispatcherName::UI_G2C_Country_TargetInfo, CountryTarget, [this] { Tran_CountryTarget->RefreshCountryTargetInfo(); });

  panels_.hide();  // hidden until the server has sent the data
}

// Requests the country's data, which all panels need. When the data arrives, the screen opens the panel that a navigation link
// names. Without a link, it opens the panel that the player opened last.
void Page_Country::refresh(const C2G_Country_Info&) {
  const auto linked = std::ranges::find(panelNames, UIDataManager::takeLink().tab, &PanelNames::link);
  // A missing or unknown link falls back to the remembered tab.
  linked_ = linked == panelNames.end() ? chosenTab<CountryStype>(*this) : CountryStype(linked - panelNames.begin());
  GameMsgHandler::Send_C2G_Country_Info();
}

void Page_Country::OpenCountryPanel(CountryStype panel) {
  const auto& control = panels_[std::size_t(panel)];
  panels_.show(control);
  // If the panel isn't showing after this call, the remembered tab and the title must stay those
  // of the visible panel.
  if (!control.node().activeSelf()) return;
  Stype = chosenTab<CountryStype>(*this) = panel;
  ShowTitle(*Tran_title, panelNames[std::size_t(panel)].title);
}

void Page_Country::open(CountryStype panel) {
  switch (panel) {
    // The main panel is drawn from the country's data itself, so there is nothing more to request.
    case CountryStype::Main: return;
    case CountryStype::Store: return GameMsgHandler::Send_C2G_Country_ShopInfo();
    case CountryStype::Office: return MessageDispatcher::SendMessage(DispatcherName::UI_Page_Country_MilitaryOffice);
    case CountryStype::LegionInAll: return GameMsgHandler::Send_C2G_Country_CorpsInfo();
    case CountryStype::CountryTarget: return GameMsgHandler::Send_C2G_Country_TargetInfo();
  }
}

void Page_Country::goBack() {
  if (Stype == CountryStype::Main) return MainManager::UI().CloseUI(*this);
  // Needed because the office panel leaves linked_ at Office, and the reply would then open that
  // panel again instead of the main one.
  linked_ = CountryStype::Main;
  GameMsgHandler::Send_C2G_Country_Info();
}
