#include "features/country/Page_Country.h"

#include <array>

#include "app/DispatcherName.h"
#include "data/screen_state.h"
#include "handlers/Country.h"

static const Screen<Page_Country> screen;

namespace {

struct PanelNames {
  std::string_view link, title;
};
constexpr std::array<PanelNames, 5> panelNames{{{"main", "CountryMain_1"},
                                                {"CountryStore", "CountryMain_8"},
                                                {"MilitaryOffice", "CountryMain_9"},
                                                {"AppointLegion", "CountryMain_7"},
                                                {"CountryTarget", "CountryTarget_1"}}};

}  // namespace

void Page_Country::OnLoadedUIObj() {
  using enum CountryStype;
  ShowTitle(*Tran_title, "CountryMain_1", [this] { goBack(); });
  const auto drawOn = [this](const char* event, CountryStype panel, std::function<void()> draw) {
    listen(event, [=, this] {
      Stype = panel;
      ShowTitle(*Tran_title, panelNames[std::size_t(panel)].title);
      OpenCountryPanel(panel);
      draw();
    });
  };
  drawOn(DispatcherName::UI_Page_Country_Main, Main, [this] { Tran_Main->RefreshCountryMain(); });
  drawOn(DispatcherName::UI_Page_Country_Store, Store, [this] { Tran_Store->RefreshCountryStore(); });
  drawOn(DispatcherName::UI_Page_Country_MilitaryOffice, Office, [this] { Tran_Office->RefreshMilitaryOffice(); });
  drawOn(DispatcherName::UI_Page_Country_Legion, LegionInAll, [this] { Tran_LegionInAll->RefreshLegion(); });
  drawOn(DispatcherName::UI_G2C_Country_TargetInfo, CountryTarget, [this] { Tran_CountryTarget->RefreshCountryTargetInfo(); });

  const auto linked = std::ranges::find(panelNames, UIDataManager::ui_name_tab1, &PanelNames::link);
  OpenCountryPanel(linked == panelNames.end() ? Main : CountryStype(linked - panelNames.begin()));
  UIDataManager::ResetUIName();
}

void Page_Country::refresh(const C2G_Country_Info&) {
  GameMsgHandler::Send_C2G_Country_Info();
}

void Page_Country::OpenCountryPanel(CountryStype panel) {
  const std::array<const ControlBase*, 5> panels{&Tran_Main, &Tran_Store, &Tran_Office, &Tran_LegionInAll, &Tran_CountryTarget};
  for (const auto* each : panels) each->setActive(each == panels[std::size_t(panel)]);
}

void Page_Country::goBack() {
  if (Stype == CountryStype::Main) MainManager::UI().CloseUI(*this);
  else GameMsgHandler::Send_C2G_Country_Info();
}
