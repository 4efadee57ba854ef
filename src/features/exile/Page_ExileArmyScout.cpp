// Dialog that asks for confirmation before scouts set out to the selected base. Shows their travel time and price.
#include "layouts/Page_ExileArmyScout.h"

#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "data/building_rows.h"
#include "data/countries.h"
#include "data/global_constants.h"
#include "data/number_texts.h"
#include "data/tables/buildings.h"
#include "handlers/Exile.h"
#include "resources/LoadSpriteManager.h"
#include "rules/marches.h"
#include "stores/ExileArmyData.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"

// Takes its target from mCurSecltCityInfo in ExileArmyData, which must be set before the dialog
// opens. Time and price are worked out once, when the dialog loads.
class Page_ExileArmyScout : public layout::Page_ExileArmyScout<> {
  void OnLoadedUIObj() override {
    setOnClick(closer(), Btn_Close);
    const auto& data = ExileArmyData::Instance();
    // Without a selected base, only the close button works.
    if (!data.mCurSecltCityInfo) return;
    const auto& target = *data.mCurSecltCityInfo;
    // The id is copied, so the scouts go to the base shown here even if another one is selected
    // later.
    setOnClick([this, puid = target.Puid] { scout(puid); }, Btn_Scout);
    MainManager::LoadSprite().setImageSprite(*Img_HeadIcon, UIDataManager::GetHeadIconName(target.HeadIndex));
    Txt_Clan->setPlain(target.GuildName);
    Txt_Name->setPlain(target.Name);
    Txt_Pos.show(ExileArmyTool::mapName(target.ExileIndex));
    // Derived from the time that an army needs to the same base, adjusted by a configured
    // constant.
    const int seconds = rules::scoutingSeconds(data.GetMarchTime(target), UIDataManager::constant(EGlobalId::流亡军侦查时间比例));
    Txt_Time.show(UIDataManager::GetExpendableTime(seconds, false, TimeState::HH_MM_SS, false));
    showCost();
  }

  void showCost() {
    using EBuildingType::要塞;
    const auto* fort = UIDataManager::GetBuildingInfoByType(要塞, UserDataManagerClient::GetBuildingLevel(要塞));
    // The price depends on the level of the player's fort. Only the first entry is shown; if there
    // is none, icon and amount stay as they are.
    const auto cost = parseAwards(fort ? fort->SpyCost : "");
    if (cost.empty()) return;
    UIDataManager::SetIconByMoneyType(*Img_MoneyIcon, cost[0].Type);
    Txt_Money.show(cost[0].Count);
  }

  void scout(std::int64_t puid) {
    MainManager::UI().CloseUI(*this);
    const auto& data = ExileArmyData::Instance();
    // Needs nothing from the dialog, which was closed above: the id is a parameter, and the
    // positions come from the store.
    GameMsgHandler::SendExile_Scout(puid, data.GetSelfPos(), data.mVectorOpp, data.mVectorMyExit, data.mVectorOppEntry);
  }
};

static const Screen<Page_ExileArmyScout> screen{EUIOderType::SupUI};
