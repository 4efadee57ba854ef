// Shows how many cities the player's clan holds, and which bonuses it gets from them.
#include "layouts/Page_TheCityReturns.h"

#include "data/tables/countries.h"
#include "features/clan/CityReturns.h"
#include "handlers/GuildServices.h"

class Page_TheCityReturns : public layout::Page_TheCityReturns<> {
  void OnLoadedUIObj() override {
    ShowTitle(*Tran_titleArea, "LangIns_207", {}, {}, closer());
    // Subscribes before the request goes out, so that the answer finds a listener.
    listen(&Page_TheCityReturns::G2C_Guild_ListCityBack);
    GameMsgHandler::SendRequestCityList();
  }

  // The counters start at 0 for each answer, so a second answer replaces the totals and doesn't
  // add to them.
  void G2C_Guild_ListCityBack(const G2C_Guild_ListCity& answer) {
    int commanderies = 0, counties = 0;
    // A city without a config row enters neither total but stays in the list below. Neutral values
    // 1 and 0 plus one unknown Uid give 1 and 1.
    for (const auto& held : answer.ListCity)
      if (const auto* city = ConfigUtil::mConfigCityData.find(held.Uid)) ++(city->Neutral == 1 ? commanderies : counties);
    Tran_TheCityReturns->show(answer.ListCity,
                              {formatText("占领郡城数量：{0}", commanderies), formatText("占领县城数量：{0}", counties)},
                              CityReturns::Order::AsInTable);
  }
};

static const Screen<Page_TheCityReturns> screen;
