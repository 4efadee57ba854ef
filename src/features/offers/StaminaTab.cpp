// Tab with meals that restore stamina. They are free at certain hours, and cost ingots afterwards.
#include "app/Util.h"
#include "data/LanguageManager.h"
#include "data/award_look.h"
#include "data/awards.h"
#include "data/server_clock.h"
#include "data/tables/offers.h"
#include "engine/real_time.h"
#include "engine/split.h"
#include "features/offers/BoonsTab.h"
#include "handlers/Preference.h"
#include "net/ScreenRequests.h"
#include "rules/hours.h"
#include "ui/Rows.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"

using LanguageManager::GetTextByKey;

namespace {

// One meal in the list. SetData() decides from the meal's state which button is visible, and the
// click handlers send the id of the meal that was set last.
class SolSpiritGetItem : public UIBase {
public:
  void SetData(const ConfigGetEnergy& meal, int getState) {
    enum { TooEarly = 1, Free = 2, ForIngots = 3, Eaten = 4 };
    // Must come first, because LoadAwardItems() reads the meal through this pointer.
    mcfgData = &meal;
    LoadAwardItems();
    auto hours = split(meal.TimeOpenEnd, '|');
    // TimeOpenEnd holds the start and the end, separated by '|'. The resize keeps both indexes
    // valid if a part is absent.
    hours.resize(2);
    Txt_TimeTips.show(formatText("{0} {1}-{2}", GetTextByKey("LangEvents_02"), hours[0], hours[1]));
    Img_EnergyType.show(meal.Resource, true);
    Txt_Title.say(meal.EnergyName);
    // TooEarly and Free share this button, which is enabled for Free only. ForIngots shows the
    // other button with the price, and Eaten shows just a text.
    Btn_Get1.button.setActive(getState == TooEarly || getState == Free);
    Btn_Get1.show(ButtonType::green6, getState == Free, getState == Free ? "LangIns190527_045" : "Physical_notYet");
    Btn_Get2.setActive(getState == ForIngots);
    Txt_Cost.show(meal.Cost);
    Txt_Get3.setActive(getState == Eaten);
  }

private:
  struct SolBoonsAwardItem : UIBase {
    Image Img_AwardIcon{this, "Img_AwardIcon"};
    Text Txt_ProgressNum{this, "Txt_ProgressNum"};
  };
  Text Txt_Title{this, "Img_Title/Txt_Title"}, Txt_TimeTips{this, "Txt_TimeTips"}, Txt_Get3{this, "Txt_Get3"};
  Image Img_EnergyType{this, "Img_EnergyType"};
  OfferButton Btn_Get1{this, "Btn_Get1", "Txt_Get1"};
  Button Btn_Get2{this, "Btn_Get2"};
  Text Txt_Cost{this, "Btn_Get2/Image/Txt_Cost"};
  RowTemplate<SolBoonsAwardItem> Sol_BoonsAwardItem{this, "Awards/Tran_Award/Sol_BoonsAwardItem"};
  Rows<SolBoonsAwardItem> awards_{Sol_BoonsAwardItem};
  // Null until SetData() runs, so a row must have its meal before it can be clicked.
  const ConfigGetEnergy* mcfgData = nullptr;

  void OnLoadedUIObj() override {
    Txt_Get3.say("LangEvents_03");
    Txt_Get3->setColor(TextColorManager::GetColorByIndex(textColor::gray));
    setOnClick([this] { GameMsgHandler::Send_Preference_SpiritGet(mcfgData->Id); }, Btn_Get1.button);
    // Paying with ingots goes through a confirmation first, while the free meal above is requested
    // at once.
    setOnClick([this] { SpiritGetadd(); }, Btn_Get2);
  }

  void LoadAwardItems() {
    // The list passes existingAwards() first, because the loop needs a look for each award that it
    // draws.
    const auto awards = existingAwards(parseAwards(mcfgData->Award));
    awards_.show(awards, [&](SolBoonsAwardItem& cell, const auto& award) {
      const auto look = *awardLook(award.Type, award.ConfigId);
      cell.Img_AwardIcon.show(look.Icon);
      cell.Txt_ProgressNum.show(GetTextByKey(look.Name) +
                                TextColorManager::GetHtmlColorStringByIndex(textColor::sand, "+" + std::to_string(award.Count)));
    });
  }

  void SpiritGetadd() {
    const auto awards = parseAwards(mcfgData->Award);
    // The text names the price and the count of the first award, or 0 if the meal has none. The OK
    // handler captures the id by value, so it still orders this meal if the row gets another one
    // while the popup is open.
    MainManager::UI().ShowPopUpShop(
        {.Text = Util::StringFormat("Physical_tips_4", mcfgData->Cost, awards.empty() ? 0 : awards[0].Count),
         .PopType = ePopUpType::TypeCancelOK,
         .OKButtonClick = [id = mcfgData->Id] { GameMsgHandler::Send_Preference_SpiritGetadd(id); }});
  }
};

// Selecting the tab requests the meals and opens the panel without waiting. The answer fills the
// rows and sets timers for the hours at which the states change.
class StaminaTab : public BoonsTab {
  RowTemplate<SolSpiritGetItem> Sol_SpiritGetItem{this, "Meals/Tran_SpiritGet/Sol_SpiritGetItem"};
  Rows<SolSpiritGetItem> meals_{Sol_SpiritGetItem};
  // Holds the timers that wait for the coming meal hours.
  Scope nextMeals_;

  void OnLoadedUIObj() override { listen(&StaminaTab::Preference_SpiritInfo); }

  void onSelected() override {
    GameMsgHandler::Send_Preference_SpiritInfo();
    open();
  }

  void Preference_SpiritInfo(const G2C_Preference_SpiritInfo& info) {
    std::vector<const ConfigGetEnergy*> meals;
    // A meal that the server sends but the table lacks is left out. The states are therefore
    // looked up by id below and not by position.
    for (const auto& [meal, state] : info.DictInfo)
      if (const auto* row = ConfigUtil::mConfigGetEnergyData[meal]) meals.push_back(row);
    meals_.show(meals, [&](SolSpiritGetItem& row, const auto& entry) {
      const auto& meal = *entry;
      row.SetData(meal, info.DictInfo.get(meal.Id));
    });
    refreshAtMeals(meals);
    open();
  }

  // Refreshes the tab when a meal becomes free of charge, and when it starts to cost ingots.
  void refreshAtMeals(const std::vector<const ConfigGetEnergy*>& meals) {
    const auto now = UIDataManager::ServerDateTime();
    // Each answer sets new timers, so the earlier ones end first. Otherwise they would add up and
    // refresh the tab several times for one hour.
    nextMeals_.end();
    // The hour counts in minutes from midnight of the server's date. At 11:30, minute 720 is 43200
    // seconds after midnight, so 1800 seconds are left. An hour that has passed gives a negative
    // rest and gets no timer.
    for (const auto* meal : meals)
      for (const auto& hour : split(meal->TimeOpenEnd, '|'))
        if (const auto left = now.Date().AddSeconds(60 * minuteOf(hour)) - now; left > TimeSpan{})
          realTimeDelay(nextMeals_, left.TotalSeconds(), [this] { ScreenRequests::Instance().refreshSoon(*this); });
  }
};

// Registers the tab under the offer's id and the name of its panel, which Page_Boons reads from
// BoonsTab::kinds().
const BoonsTab::Registration<StaminaTab> registration{EPreferenceId::体力领取, "Tran_GetEnergy"};

}  // namespace
