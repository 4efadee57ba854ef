/*
 * Keeps the banquet hall in step with the server's data: the page asks for the draw information
 * when it loads, keeps its content hidden until the answer arrives, and asks again after a draw or
 * an award. The chosen pool is stored in TheBanquetHallDataPro, and showPools() checks it against
 * the open pools before showPool() fills in money, time and cards. A draw goes from choukaClick()
 * to the server, and the answer starts the 3D scene through DrawCardManager.
 */
#include "features/draws/Page_TheBanquetHall.h"

#include <algorithm>

#include "app/Util.h"
#include "battle/view/DisplayActorManager.h"
#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/lord.h"
#include "data/number_texts.h"
#include "data/player_news.h"
#include "data/tables/items.h"
#include "data/tables/market.h"
#include "features/draws/DrawCardManager.h"
#include "handlers/Draw.h"
#include "handlers/Item.h"
#include "stores/TheBanquetHallDataPro.h"
#include "stores/draw_pools.h"
#include "ui/OpenUIManager.h"
#include "ui/item_looks.h"

static const Screen<Page_TheBanquetHall> screen;

using Hall = TheBanquetHallDataPro;

namespace {

// Cleans up before this screen closes. Does nothing and returns false if Page_DrawCard is open or loading, because that screen
// shows the generals that the player has just won.
bool leave() {
  if (MainManager::UI().GetTargetUI("Page_DrawCard", false)) return false;
  // With no pool chosen, showPools() picks the first open one when the hall is opened again.
  Hall::Instance().Curcofnigdata = nullptr;
  DrawCardManager::Instance().Clear();
  MainManager::DisplayActor().Clear();
  return true;
}

}  // namespace

void Page_TheBanquetHall::OnLoadedUIObj() {
  ShowTitle(
      *Tran_title, "title_FieldBuild_draw_main",
      [this] {
        if (leave()) MainManager::UI().CloseUI(*this);
      },
      {},
      [] {
        if (leave()) MainManager::OpenUI().OpenCityUIAfterCloseAll();
      });
  setOnClick([this] { preview->open(*Hall::Instance().Curcofnigdata); }, Btn_preview);
  setOnClick([this] { showDetail(); }, Btn_ActivityDetail);
  setOnClick([this] { Tran_ActivityDetail.setActive(false); }, Btn_CloseDetail);
  Tran_ActivityDetail.setActive(false);

  Tran_TheBanqueHallShow.setActive(false);  // hidden until the server has sent the data
  listen<G2C_Draw_GetInfo>([this] {
    Tran_TheBanqueHallShow.setActive(true);
    gauge->show();
    showPools();
  });
  listen<G2C_Draw_Luck>([this] { ReceiveDrawLuck(); });
  listen<G2C_Draw_GetAward>([] {
    MainManager::OpenUI().OpenGeneralAward(Hall::Instance().ListAward1);
    GameMsgHandler::SendDrawGetInfo();
  });
  // Money and ticket counts are redrawn from local data, without another request.
  listen<BelongingsChanged>([this] { showPools(); });
  GameMsgHandler::SendDrawGetInfo();
}

void Page_TheBanquetHall::showPools() {
  const auto pools = draw_pools::open();
  auto& chosen = Hall::Instance().Curcofnigdata;
  // Also true when nothing is chosen yet: null isn't in the list, so the first open pool is taken.
  const bool isOver = std::ranges::find(pools, chosen) == pools.end();
  if (isOver) chosen = pools.empty() ? nullptr : pools.front();
  kaChi.show(int(pools.size()), [this, pools](SolBanquetKaChiInfo& row, int index) {
    const auto* pool = pools[std::size_t(index)];
    row.Setdata(*pool, pool == Hall::Instance().Curcofnigdata);
    row.onTap = [this, pool] {
      Hall::Instance().Curcofnigdata = pool;
      showPools();
    };
  });
  // Scrolls only if the choice was replaced, so a tap on a pool doesn't move the list.
  if (isOver && chosen) kaChi->reveal(0);
  showPool();
}

void Page_TheBanquetHall::showPool() {
  const auto* pool = Hall::Instance().Curcofnigdata;
  Tran_left.setActive(pool);
  if (!pool) return;

  const auto money = draw_pools::cost(pool->SugarTenCost).Type;
  const auto ticket = draw_pools::ticket(*pool);
  UIDataManager::SetIconByMoneyType(*Img_mainYb, money);
  Txt_yuanbaocount.show(UIDataManager::GetformatNum_Wan(money == EAwardType::元宝 ? lord().Gem : lord().Gold));
  if (const auto* item = ConfigUtil::mConfigItemData[ticket]) Img_mainMj.show(item->Icon);
  Txt_meijiucount.show(UIDataManager::GetformatNum_Wan(UserDataManagerClient::GetItemNumer(ticket)));

  Img_bigImg.show(pool->BigImage);
  Txt_name.say(pool->NameImage);
  const auto left = draw_pools::timeLeft(*pool).TotalSeconds();
  bigImgtime->node().setActive(left > 0);
  if (left > 0) bigImgtime->SetTime(left, {.type = TimeState::DD_HH_MM_SS, .Fromt = true});
  // With a SrTotalNum of 50 and a stored count of 49, 1 is left and the special text appears; a
  // count of 30 gives the general text with 20.
  const int untilSure = pool->SrTotalNum - lordMisc().DictDrawInfo.get(pool->Id);
  Txt_choukaDes1.show(untilSure == 1 ? LanguageManager::GetTextByKey("DrawCard_tips3")
                                     : Util::StringFormat("DrawCard_tips", untilSure));

  choukalist.show(2, [&](SolBanquetCardModel& card, int index) {
    const auto type = index == 0 ? EDrawType::一次 : EDrawType::五次;
    card.SetData(type, *pool);
    card.onDraw = [this, type] { choukaClick(type); };
  });
}

void Page_TheBanquetHall::showDetail() {
  const auto& pool = *Hall::Instance().Curcofnigdata;
  Img_DetailShow.show(pool.DescImage);
  Txt_DetailContent.say(pool.PoolNotice);
  Tran_ContentScrollView->setVerticalPosition(1);
  Tran_ActivityDetail.setActive(true);
}

// Asks for confirmation if the gauge is already full, because winning more generals wouldn't raise it.
void Page_TheBanquetHall::choukaClick(EDrawType type) {
  // Starts loading the hall while the player decides and the server answers. If no draw follows,
  // the hall stays hidden until leave() removes it.
  DrawCardManager::Instance().LoadInitScene();
  // The pool's id is copied now, so a confirmation that comes later still draws from the pool
  // chosen at the tap.
  const auto draw = [id = Hall::Instance().Curcofnigdata->Id, type] { GameMsgHandler::SendDrawLuck(id, int(type)); };
  if (gauge->full()) MainManager::UI().ShowPopUp("DrawCard_fulltips", ePopUpType::TypeOKCancel, draw);
  else draw();
}

void Page_TheBanquetHall::ReceiveDrawLuck() {
  // Asks for the new gauge value and counts; the reveal doesn't wait for them.
  GameMsgHandler::SendDrawGetInfo();
  DrawCardManager::Instance().ShowStart(Hall::Instance().ListAward);
}
