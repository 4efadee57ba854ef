/*
 * Lets the player browse, filter, search and buy offers. The offers themselves are held by
 * CocInfoMgr; this tab keeps the category, subcategory, quality, page and selected offer. User
 * actions change that state and then either redraw or ask CocInfoMgr for data, whose events lead
 * back to RefreshBuyGoods(). That method rebuilds the visible page from view(), so it's the place
 * where page number, selection and buttons are brought into line with the current offers. A
 * purchase goes from the selected cell through a confirmation to CocInfoMgr.
 */
#include "features/market/CocBuyFace.h"

#include <algorithm>
#include <glm/gtc/quaternion.hpp>

#include "app/DispatcherName.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/number_texts.h"
#include "data/player_news.h"
#include "data/tables/levels.h"
#include "handlers/Auction.h"
#include "net/Refused.h"
#include "net/current_request.h"
#include "protocol/core/player_flags.h"
#include "stores/CocInfoMgr.h"
#include "ui/chosen_tab.h"
#include "ui/item_looks.h"
#include "ui/on_enter.h"

namespace {

// everyQuality is the option for no filter. It exists only in the drop-down's list; quality_ holds
// nullopt instead.
constexpr int perPage = 3, everyQuality = 1;

std::string filterName(int quality) {
  switch (quality) {
    case everyQuality: return LanguageManager::GetTextByKey("LangIns_190620_037");
    case 3: return LanguageManager::GetTextByKey("LangIns_190620_038");
    case 4: return LanguageManager::GetTextByKey("LangIns_190620_039");
    case 5: return LanguageManager::GetTextByKey("LangIns_190620_040");
    case 6: return LanguageManager::GetTextByKey("LangIns_190620_041");
    default: return qualityName(quality);
  }
}

// Returns the qualities by which the player can filter the offers of a category.
std::vector<int> filtersOf(const CocBtnData& category) {
  // Puts everyQuality first and drops it from the category's own list, so that it can't appear
  // twice: both {3, 4} and {1, 3, 4} give {1, 3, 4}.
  std::vector filters{everyQuality};
  std::ranges::remove_copy(category.mQualities, std::back_inserter(filters), everyQuality);
  return filters;
}

// Returns the reason why the player may not buy, or nullopt if he may buy. A player without VIP level must first win a certain
// fight of the story.
std::optional<std::string> whyClosed() {
  const auto* station = ConfigUtil::mConfigStationData[UIDataManager::GetEGlobalData(EGlobalId::拍卖行开启需要通关关卡)];
  // Buying is also open if the configured station doesn't exist.
  if (!station || lord().VipLevel > 0) return {};
  const bool normal = station->Type == 1;
  // Normal and hard stations have separate progress values, so the station's type decides which
  // one is compared with its id.
  if (lordMisc()[normal ? EFlagInt::最大关卡ID : EFlagInt::最大困难关卡ID] >= station->Id) return {};
  const auto mode = LanguageManager::GetTextByKey(normal ? "LangIns_20190628_042" : "LangIns_20190628_041");
  // Only the last two digits of the section are shown: SectionID 203 and Station 5 give "3-5"
  // after the name of the mode.
  return Util::StringFormat("AH_tips1", fmt::format("{}{}-{}", mode, station->SectionID % 100, station->Station));
}

}  // namespace

void CocBuyFace::OnLoadedUIObj() {
  setOnClick([this] { turnPage(-1); }, Btn_PageUp);
  setOnClick([this] { turnPage(1); }, Btn_PageDown);
  setOnClick([this] { FindBottonOnClick(); }, Btn_FindBtn);
  onEnter(*this, Ipt_Find, [this] { FindBottonOnClick(); });
  setOnClick([this] { BuyBottonOnClick(); }, Btn_BuyBtn);
  setOnClick(
      [this] {
        auto& house = CocInfoMgr::Instance();
        house.SortByType(!house.cheapestFirst());
        // showOrder() reads the order back from CocInfoMgr, so it must follow the change of order.
        showOrder();
        RefreshBuyGoods();
      },
      Txt_Sort);
  showOrder();
  RefreshSugerNum();
  Drop_down->changed.add(scope(), [this](int option) { chooseQuality(option); });

  listen(DispatcherName::UI_CocNewBuyRefresh_Event, [this] { RefreshBuyGoods(); });
  listen(DispatcherName::UI_CocNewBuySuccess_Event, [] { prompt("ShangHui_BuySuccess"); });
  listen(DispatcherName::UI_CocNewSearchInfo_Event, [this] {
    searched_ = true;
    RefreshBuyGoods();
    if (!isBackgroundRefresh() && view().empty()) prompt("Ins_20190829_016");
  });
  listen<LordChanged>([this] { RefreshSugerNum(); });
  // Removes an offer that another player has bought first. The refresh after a refusal only requests the last page of offers, so
  // this offer could stay in the list.
  listen([this](const Refused& refused) {
    using enum EProtocolResult;
    const bool isGone = refused.result == 交易单子已经交易 || refused.result == 错误的交易单号;
    if (isGone && refused.of<G2C_Auction_BuyItem, G2C_Auction_BuyEquip, G2C_Auction_BuyWarrior>())
      CocInfoMgr::Instance().remove(bought_);
  });
}

void CocBuyFace::RefreshSugerNum() {
  Txt_BuySuger.show(UIDataManager::GetFormatNum_decimals1(float(UserDataManagerClient::GetUserGold())));
}

// Shows the sort order: the arrow points down if the cheapest offers come first, otherwise up.
void CocBuyFace::showOrder() {
  const float angle = CocInfoMgr::Instance().cheapestFirst() ? 0 : glm::pi<float>();
  Img_JianTou->node().setRotation(glm::angleAxis(angle, glm::vec3(0, 0, 1)));
}

// --- categories ---------------------------------------------------------------------------------------------------------

void CocBuyFace::ShowBuyFace() {
  // Stays hidden until RefreshBuyGoods() shows it again.
  Tran_BuyBottom.setActive(false);
  const auto all = UIDataManager::mCocDataList();
  // Looks for the remembered category by its config row. If it's no longer listed, the first
  // category opens; if there are no categories, nothing is chosen.
  const auto left = std::ranges::find(all, chosenTab<const ConfigAuction*>(*this), &CocBtnData::mConfig);
  if (!all.empty()) choose(left == all.end() ? all.front() : *left);
}

// Lists all categories, and the subcategories of the selected one.
void CocBuyFace::showCategories() {
  std::vector<CocBtnData> shown;
  for (const auto& category : UIDataManager::mCocDataList()) {
    shown.push_back(category);
    // Inserts the subcategories directly after their category. With categories A, B, C and B
    // selected, the rows are A, B, B1, B2, C.
    if (category.mConfigID == category_.mConfigID)
      std::ranges::copy(UIDataManager::GetCocType1Dict(category), std::back_inserter(shown));
  }
  categories_.show(int(shown.size()), [this, shown](SolScrollBtn& button, int index) {
    const auto& category = shown[std::size_t(index)];
    button.SetBtnInfo(category,
                      category.mHierarchy == 0 ? category.mConfigID == category_.mConfigID : category.mConfigID == subCategory_);
    button.onTap = [this, category] { choose(category); };
  });
  // Finds the row to scroll to by level and id: level 0 with the category's id, or level 1 with
  // the subcategory's id if one is chosen. Comparing the level keeps a category and a subcategory
  // with equal ids apart.
  const auto chosen = std::ranges::find_if(shown, [this](const CocBtnData& one) {
    return one.mHierarchy == int(subCategory_.has_value()) && one.mConfigID == subCategory_.value_or(category_.mConfigID);
  });
  if (chosen != shown.end()) categories_->MoveIconToIndex(int(chosen - shown.begin()));
}

// Handles taps on both levels, and leaves the search in either case. A subcategory only narrows
// the offers already held, so it redraws at once. A category drops the subcategory and asks
// CocInfoMgr for its goods type.
void CocBuyFace::choose(const CocBtnData& category) {
  Ipt_Find->setText("");
  searched_ = false;
  CocInfoMgr::Instance().endSearch();
  mNowPage = 1;
  // Subcategories are listed only under the selected category, so category_ stays valid here.
  if (category.mHierarchy > 0) {
    subCategory_ = category.mConfigID;
    showCategories();
    return RefreshBuyGoods();
  }
  // Tapping the same category again keeps the quality filter and the visible offers. This
  // comparison needs the old category_, so the assignment must stay below it.
  if (category.mConfigID != category_.mConfigID) {
    quality_.reset();
    offers_.show(0, [](SolItemInfo&, int) {});  // removes the old offers, so that the player can't buy them by mistake
    for (const auto* text : {&Txt_BuyTextShow, &Txt_SearchTextShow}) text->setActive(false);
    select({});
  }
  category_ = category;
  chosenTab<const ConfigAuction*>(*this) = category.mConfig;
  subCategory_.reset();
  showCategories();
  RefreshDrop();
  CocInfoMgr::Instance().IsRequestType(category.mGoodsType);
}

void CocBuyFace::RefreshDrop() {
  const auto filters = filtersOf(category_);
  // The drop-down works with positions in filtersOf(), not with qualities: with filters {1, 3, 4},
  // quality 4 is option 2. chooseQuality() converts back using the same list, so both must build
  // it the same way.
  const auto option = std::ranges::find(filters, quality_.value_or(everyQuality)) - filters.begin();
  std::vector<std::string> options;
  std::ranges::transform(filters, std::back_inserter(options), filterName);
  Drop_down->setOptions(std::move(options));
  Drop_down->setValue(int(option));
}

void CocBuyFace::chooseQuality(int option) {
  const auto filters = filtersOf(category_);
  // A negative option becomes a huge number in the cast, so options outside the list on either
  // side mean no filter.
  const int quality = std::size_t(option) < filters.size() ? filters[std::size_t(option)] : everyQuality;
  quality_ = quality == everyQuality ? std::nullopt : std::optional(quality);
  mNowPage = 1;
  RefreshBuyGoods();
}

// Only sends the request. The list changes when UI_CocNewSearchInfo_Event arrives, which also sets
// searched_.
void CocBuyFace::FindBottonOnClick() {
  if (Ipt_Find->text().empty()) return prompt("Ins_20190829_015");
  mNowPage = 1;
  GameMsgHandler::RequestAuctionSearch(Ipt_Find->text());
}

// --- offers -------------------------------------------------------------------------------------------------------------

std::vector<CocInfo> CocBuyFace::view() const { return CocInfoMgr::Instance().GetCocInfoBySubType(subCategory_, quality_); }

void CocBuyFace::RefreshBuyGoods() {
  const auto offers = view();
  // Rounds up, with at least one page: 7 offers give (7 + 2) / 3 = 3 pages, and 0 offers give 1.
  const int pages = std::max(1, (int(offers.size()) + perPage - 1) / perPage);
  // The list may have become shorter since the page was set, and turnPage() doesn't check the
  // limits itself.
  mNowPage = std::clamp(mNowPage, 1, pages);
  const int first = (mNowPage - 1) * perPage;
  // Remembers the selected id before select() clears it, so that a redraw doesn't lose the
  // player's selection. If the offer isn't on the new page, nothing stays selected and the buy
  // button is off.
  const auto kept = chosen_ ? chosen_->mAuctionInfo.Id : 0;
  select({});
  // The last page can be partly filled: with 7 offers, page 3 starts at index 6 and shows min(3, 7
  // - 6) = 1 cell.
  offers_.show(std::min(perPage, int(offers.size()) - first), [&](SolItemInfo& cell, int index) {
    const auto& offer = offers[std::size_t(first + index)];
    cell.show(offer, *this);
    cell.SetSelecteState(false);
    cell.onTap = [this, offer, &cell] {
      // select() must come first: it removes the highlight from the previous cell, which may be
      // this same one.
      select(offer);
      chosenCell_ = cell;
      cell.SetSelecteState(true);
    };
    if (kept && kept == offer.mAuctionInfo.Id) cell.onTap();
  });
  // Requests more offers until there is at least one for the next page. The server sends 100 offers at a time, and a filter can
  // hide all of them.
  const bool more = int(offers.size()) <= mNowPage * perPage && CocInfoMgr::Instance().RequestMore();
  // While more offers are requested, an empty view doesn't yet mean that there is nothing to buy,
  // so the text waits.
  Txt_BuyTextShow.setActive(offers.empty() && !searched_ && !more);
  Txt_SearchTextShow.setActive(offers.empty() && searched_);
  Txt_PageNum.show(fmt::format("{}/{}", mNowPage, pages));
  Btn_PageUp.setActive(mNowPage > 1);
  Btn_PageDown.setActive(mNowPage < pages);
  Tran_BuyBottom.setActive(true);
  RefreshSugerNum();
}

void CocBuyFace::turnPage(int by) {
  select({});
  mNowPage += by;
  // Passes the number of offers needed to fill all pages up to this one: page 4 needs 12.
  CocInfoMgr::Instance().IsRequestPage(mNowPage * perPage);
}

// Sets the offer that the buy button acts on, or clears it with nullopt. It removes the old
// highlight but sets no new one; the cell's onTap does that afterwards.
void CocBuyFace::select(const std::optional<CocInfo>& offer) {
  if (chosenCell_) chosenCell_->SetSelecteState(false);
  chosen_ = offer;
  UIDataManager::setButtonEnable(*Btn_BuyBtn, offer.has_value());
}

// Checks the story condition, then asks for confirmation. The pop-up holds its own copy of the
// offer, because a refresh can change chosen_ before the player answers.
void CocBuyFace::BuyBottonOnClick() {
  if (!chosen_) return;
  if (const auto reason = whyClosed()) return prompt(*reason);
  const auto name = LanguageManager::GetTextByKey(chosen_->traits().name);
  MainManager::UI().ShowPopUp(Util::StringFormat("Ins_20190829_008", chosen_->price(), name), ePopUpType::TypeCancelOK,
                              [self = Ref(this), offer = *chosen_] {
                                // bought_ must be set before the request is sent, since the
                                // Refused listener uses it to remove an offer that is gone. If the
                                // tab no longer exists, this is skipped but the purchase is still
                                // sent.
                                if (self) self->select({}), self->bought_ = offer.mAuctionInfo.Id;
                                CocInfoMgr::Instance().BuyGoodsByListIdAndType(offer.mAuctionInfo.Id, offer.kind());
                              });
}
