// Lists the gold that the clan gets from its cities, and the gold that was paid to members.
#include "layouts/Page_ClanSalaryDetails.h"

#include "features/clan/clan_screens.h"
#include "handlers/GuildServices.h"

using namespace clan;

class SolClanEarningsCityItem : public layout::SolClanEarningsCityItem<> {
public:
  // The settlement time is not part of the city's data. It is the same for all rows and comes from
  // the page.
  void SetClanEarningsCityItem(const CLS_GuildSalaryCityInfo& salayryData, DateTime dtAutoBalance) {
    Txt_CityName.show(cityName(salayryData.Uid));
    Txt_CityLeadName->setPlain(governorName(salayryData.LeaderName));
    Txt_CityProsperity.show(salayryData.Prosperity);
    Txt_CityEarnings.show(salayryData.RevenueDay);
    Txt_CitySettlementTime.show(ClanDataManager::TimeConversion(dtAutoBalance, true, false));
  }
};

class SolClanEarningsPlayerItem : public layout::SolClanEarningsPlayerItem<> {
public:
  // The log entry holds its values as a list of texts: 0 and 2 are shown as they are, and 1 is the
  // office, written as a Chinese word. That word is matched to a text key so that it appears in
  // the player's language. An unknown office gives an empty key, and argument() returns an empty
  // text for a missing value.
  void InitData(const CLS_GameLog& salayryData) {
    const auto office = argument(salayryData, 1);
    Txt_PlayerItem1->setPlain(argument(salayryData, 0));
    Txt_PlayerItem2.say(office == "诸侯"   ? "LangMembers_08"
                        : office == "太守" ? "LangIns_pub_02"
                        : office == "成员" ? "LangMembers_01"
                                           : "");
    Txt_PlayerItem3->setPlain(argument(salayryData, 2));
    Txt_PlayerItem4.show(ClanDataManager::TimeConversion(salayryData.GameLogTime, true, false));
  }
};

// The DateTime is the time when the clan gets the gold from its cities. The caller passes it when it opens this screen.
class Page_ClanSalaryDetails : public layout::Page_ClanSalaryDetails<UIRefreshed<DateTime>> {
  ScrollList<SolClanEarningsCityItem> _mScrollClanEarningsCity{*this, Tran_CityList, Sol_ClanEarningsCityItem};
  ScrollList<SolClanEarningsPlayerItem> _mScrollClanEarningsPlayer{*this, Tran_PlayerList, Sol_ClanEarningsPlayerItem};

  Text noCities_{this, "Tran_City/Txt_Empty"}, noPayments_{this, "Tran_Player/Txt_Empty"};

  // Set by refresh() and read by the city rows when they are filled.
  DateTime DtAutoBalance;

  void OnLoadedUIObj() override {
    ShowTitle(*Tran_title, "fenglu_new_8");
    // The toggle is switched on before its handler is added, so this does not send a request. The
    // first request for the cities comes from refresh().
    Tog_City->setOn(true);
    Tran_Player.setActive(false);
    // Each switch to a tab asks the server again, so the list is renewed and not just shown.
    // Switching away only hides the tab.
    Tog_City->changed.add(scope(), [this](bool on) {
      Tran_City.setActive(on);
      if (on) GameMsgHandler::SendRequest_C2G_GuildSalary_ListCity();
    });
    Tog_Player->changed.add(scope(), [this](bool on) {
      Tran_Player.setActive(on);
      if (on) GameMsgHandler::SendGuild_ListLogRebate();
    });
    listen(&Page_ClanSalaryDetails::receiveCities);
    listen(&Page_ClanSalaryDetails::receivePayments);
  }

  // The time is stored before the request is sent, because receiveCities() needs it to fill the
  // rows.
  void refresh(const DateTime& settlement) override {
    DtAutoBalance = settlement;
    GameMsgHandler::SendRequest_C2G_GuildSalary_ListCity();
  }

  void receiveCities(const G2C_GuildSalary_ListCity& answer) {
    noCities_.setActive(answer.ListCity.empty());
    _mScrollClanEarningsCity.show(answer.ListCity, [this](SolClanEarningsCityItem& row, const CLS_GuildSalaryCityInfo& city) {
      row.SetClanEarningsCityItem(city, DtAutoBalance);
    });
  }

  // The log can hold entries of other kinds, which are removed from a copy, since the answer
  // itself is const. The check for an empty list comes after that, so the text for "no payments"
  // also appears when the log has only other entries.
  void receivePayments(const G2C_Guild_ListLogRebate& answer) {
    auto payments = answer.ListLog;
    std::erase_if(payments, [](const CLS_GameLog& log) { return log.GameLogType != EGameLogType::势力玩家返利记录; });
    noPayments_.setActive(payments.empty());
    _mScrollClanEarningsPlayer.show(std::move(payments), &SolClanEarningsPlayerItem::InitData);
  }
};

static const Screen<Page_ClanSalaryDetails> screen{EUIOderType::SupUI};
