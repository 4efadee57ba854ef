// Buttons of events and offers on the city screen. The table ConfigActivityIcon defines the buttons, their order, and which
// buttons are in a submenu.
#include <algorithm>
#include <set>

#include "app/DispatcherName.h"
#include "app/UTLog.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/features.h"
#include "data/lord.h"
#include "data/server_clock.h"
#include "data/tables/events.h"
#include "data/unlocks.h"
#include "engine/format.h"
#include "engine/log.h"
#include "engine/split.h"
#include "engine/ui/alpha_group.h"
#include "engine/ui/layout.h"
#include "features/city/Page_CityUI.h"
#include "handlers/Thunt.h"
#include "resources/LoadSpriteManager.h"
#include "ui/EventTriggerListener.h"
#include "ui/GameHelper.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

namespace {

// Values of two columns of ConfigActivityIcon. BtnType: the button is in the main row (1) or in a submenu (2). Type: the button
// is hidden while the main row is folded (2).
constexpr int inTheRow = 1, belowAnother = 2, hiddenWhenFolded = 2;

void open(const char* screen) { MainManager::UI().open(screen); }

// --- actions of the buttons ---------------------------------------------------------------------------------------------

void openChangAn() {
  // The unlock is checked first, so a player without a clan gets the message about clans only once
  // the feature is unlocked.
  if (!UIDataManager::IsUnlock("Function_Changansnatch", true)) return;
  if (UserDataManagerClient::IsInClan()) open("Page_Changansnatch");
  else prompt("LangIns20190521_59");
}

// Matches the seasonal button to the current period. A value outside the four seasons opens
// nothing.
void openSeason() {
  auto& opener = MainManager::OpenUI();
  switch (GameHelper::GetCurrentSeasonPeriod()) {
    case ESeasonPeriod::Spring: return opener.OpenJingZhouActivity();
    case ESeasonPeriod::Summer: return opener.OpenSummerSystemWindow();
    case ESeasonPeriod::Autumn: return opener.OpenAutumnSystemWindow();
    case ESeasonPeriod::Winter: return opener.OpenWinterSystemWindow();
  }
}

// `click` is a plain function pointer, so the lambdas in the table can't capture anything; they
// reach the screens through MainManager.
struct Opener {
  const char* button;
  void (*click)();
};

// The names are those of nodes on the city screen. load() looks each one up; a name without a node
// only causes a warning. A button that should open a submenu needs no entry, because load()
// handles it through Branch.
constexpr Opener openers[]{
    {"Btn_SevenPractice",
     [] {
       if (UIDataManager::IsUnlock("Function_Activity_7day", true)) open("Page_seventrytopractice");
     }},
    {"Btn_ChangAnSnatch", openChangAn},
    {"Btn_GetBoons", [] { MainManager::OpenUI().OpenBoonsWindow(); }},
    {"Btn_ChargeGift", [] { MainManager::OpenUI().OpenChargeWindow(); }},
    {"Btn_Boons", [] { MainManager::OpenUI().OpenPreferentialBenefitsWindow(); }},
    {"Btn_AtkCity", [] { open("Page_SpecialActivity"); }},
    {"Btn_SeasonActivity", [] { MainManager::OpenUI().OpenSeasonActivityWindow(); }},
    {"Btn_Wounded", [] { MainManager::OpenUI().OpenWoundedWindow(); }},
    {"Btn_SeasonSystem", openSeason},
    {"Btn_TreasureHunt", [] { open("Page_Thunt"); }},
    {"Btn_Thunt", [] { open("Page_Thunt"); }},
};

// --- visibility ---------------------------------------------------------------------------------------------------------

std::vector<const ConfigActivityIcon*> branchesOf(const ConfigActivityIcon& row) {
  // Branch holds IDs separated by '|', or "0" for no submenu. "3|7" gives the rows 3 and 7 in that
  // order; IDs without a row are skipped.
  std::vector<const ConfigActivityIcon*> branches;
  if (row.Branch != "0")
    for (const auto id : split(row.Branch, '|'))
      if (const auto* branch = ConfigUtil::mConfigActivityIconData[id]) branches.push_back(branch);
  return branches;
}

// A button with a submenu is visible if at least one button of the submenu is visible.
bool CheckIsShowSystem(const ConfigActivityIcon& row, std::set<int> seen = {}) {
  // A button without a submenu depends on its own SystemId alone. For one with a submenu, SystemId
  // is not checked here.
  if (row.Branch == "0") return GameHelper::CheckIsShowSystem(ENameSyOpen(row.SystemId));
  // Stops endless recursion if A lists B and B lists A. `seen` is passed by value, so each path
  // has its own set: two submenus may contain the same button without being taken for a loop.
  if (!seen.insert(row.Id).second) {
    logs::warning("ConfigActivityIcon {}: its submenu (Branch) contains the button itself", row.Id);
    return false;
  }
  return std::ranges::any_of(branchesOf(row), [&](const auto* branch) { return CheckIsShowSystem(*branch, seen); });
}

// Places the buttons once in load(), then keeps their visibility, red dots and images up to date
// in refresh(). One submenu bar is shared by all buttons with a Branch, and _clickFirstClassBtn
// tells whose buttons it currently holds. update() only handles the countdown of the treasure
// hunt.
class ActivityButtons : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override;
  void refresh() override;
  void shown() override { refresh(); }
  void collapse() override { ShowSecondClassBar(false); }
  void update() override;

private:
  // True while the main row is unfolded. Folding hides only buttons whose Type is
  // hiddenWhenFolded.
  bool _isActivityBtnsOpen = true;
  // Must be set before fillSecondClassBar or placeSecondClassBar runs, since both use it without a
  // check.
  Ref<Node> _clickFirstClassBtn;  // button whose submenu was opened last

  Node* button(const std::string& name) const;
  Node* button(const ConfigActivityIcon& row) const;
  void placeButtons();
  void DoActivityBtnShowCheck();
  void unfold(Node& from);
  void fillSecondClassBar();
  void placeSecondClassBar();
  void ShowSecondClassBar(bool isTrue);
  void RefreshActivityBarRedDot();
  void RefreshSeasonSystemBtnState();
  void RefreshThunt();
};

// Constructing this object registers the class for its place on the screen.
const CityPanel::Registration<ActivityButtons> registration{CityPanel::Place::ActivityButtons};

// Puts the buttons into the main row or into the submenu. In the main row, buttons with a higher `Oder` come first.
void ActivityButtons::placeButtons() {
  auto rows = ConfigUtil::mConfigActivityIconData.rows();
  std::ranges::stable_sort(rows, {}, &ConfigActivityIcon::Oder);
  for (const auto* row : rows) {
    // Rows with another BtnType, and rows whose name repeats an earlier one, leave their node
    // where it is.
    auto* node = row->BtnType == inTheRow || row->BtnType == belowAnother ? button(*row) : nullptr;
    if (!node) continue;
    node->setParent(row->BtnType == inTheRow ? *screen.Tran_RightUpButton : *screen.Tran_TopRightBtnList_Second,
                    Keep::LocalPlace);
    // Each button is put in front of those placed before it, so the ascending sort ends up
    // reversed: Oder 1, 2, 3 appear as 3, 2, 1. With equal values, the later row comes first.
    if (row->BtnType == inTheRow) node->setSiblingIndex(0);
  }
}

void ActivityButtons::load() {
  placeButtons();
  // Connects the buttons that open a screen. Nodes are found by name at any depth, so it doesn't
  // matter which bar they were moved to.
  for (const auto& [name, click] : openers)
    if (auto* node = button(name)) screen.setOnClick([click] { click(); }, *node);
  // Main-row buttons with a Branch open the submenu instead. The handler keeps the node itself,
  // because unfold compares it with the button opened last.
  for (const auto& row : ConfigUtil::mConfigActivityIconData)
    if (auto* node = row.BtnType == inTheRow && row.Branch != "0" ? button(row) : nullptr)
      screen.setOnClick([this, node] { unfold(*node); }, *node);
  screen.setOnClick(
      [this] {
        _isActivityBtnsOpen = !_isActivityBtnsOpen;
        DoActivityBtnShowCheck();
      },
      screen.Btn_ShowOrHideActivity);
  screen.setOnClick([this] { ShowSecondClassBar(false); }, screen.Img_CloseSecondClassBar);
  // A drag outside the submenu closes it as well, not just a tap.
  EventTriggerListener::Get(screen.Img_CloseSecondClassBar.node()).beginDrag.add(screen.scope(), [this](const ui::PointerEvent&) {
    ShowSecondClassBar(false);
  });
  screen.listen<G2C_Thunt_InfoNotify>([this] { RefreshThunt(); });
  screen.listen(DispatcherName::Page_CityUI_RefreshRedPoint, [this] { RefreshActivityBarRedDot(); });
}

void ActivityButtons::refresh() {
  // Runs before RefreshThunt, which applies the stricter rule to Btn_Thunt; in the reverse order,
  // the general check could show that button while the hunt is closed.
  DoActivityBtnShowCheck();
  RefreshActivityBarRedDot();
  RefreshSeasonSystemBtnState();
  RefreshThunt();
}

Node* ActivityButtons::button(const std::string& name) const {
  // Returns null after the warning, so callers have to check the result.
  auto* node = screen.mUIShowObj->findDeep(name);
  if (!node) UTLog::Warn("Page_CityUI里没有按钮:" + name);
  return node;
}

// Returns the button of a row. Returns null if an earlier row has the same IconName, because only the first row counts.
Node* ActivityButtons::button(const ConfigActivityIcon& row) const {
  // Compares addresses, so `row` must be a reference into the config table; a copy would be taken
  // for a duplicate.
  if (GameHelper::ActivityBtnConfig(row.IconName) == &row) return button(row.IconName);
  // Logged once, because this lookup is repeated on each refresh.
  logs::once(logs::Kind::Warning, "配置表错误，重复的按钮名字:" + row.IconName);
  return nullptr;
}

// --- main row -----------------------------------------------------------------------------------------------------------

void ActivityButtons::DoActivityBtnShowCheck() {
  // Mirrors the arrow horizontally while the row is unfolded.
  screen.Btn_ShowOrHideActivity->node().setScale({_isActivityBtnsOpen ? -1 : 1, 1, 1});
  for (const auto& row : ConfigUtil::mConfigActivityIconData)
    if (auto* node = row.BtnType == inTheRow ? button(row) : nullptr)
      node->setActive(CheckIsShowSystem(row) && (row.Type != hiddenWhenFolded || _isActivityBtnsOpen));
  // The button that opened the submenu may have just been hidden, which would leave the submenu
  // without its owner.
  if (!_isActivityBtnsOpen) ShowSecondClassBar(false);
  // An open submenu is filled again, because the visibility of its buttons may have changed too.
  if (screen.Tran_TopRightBtn_Second->active()) fillSecondClassBar();
}

void ActivityButtons::RefreshActivityBarRedDot() {
  // Hidden buttons are skipped and keep the state of their dot. A button with a submenu uses its
  // own SystemId for the dot, not those of its branches.
  for (const auto& row : ConfigUtil::mConfigActivityIconData)
    if (auto* node = CheckIsShowSystem(row) ? button(row) : nullptr)
      GameHelper::ShowRedDot(*node, screen, ENameSyOpen(row.SystemId));
}

// --- submenu ------------------------------------------------------------------------------------------------------------

void ActivityButtons::unfold(Node& from) {
  // A second tap on the same button closes the submenu. A tap on another button goes on and
  // replaces the content.
  if (_clickFirstClassBtn == &from && screen.Tran_TopRightBtn_Second->active()) return ShowSecondClassBar(false);
  screen.ResetPlane();
  _clickFirstClassBtn = from;
  fillSecondClassBar();
}

void ActivityButtons::fillSecondClassBar() {
  // The node's name is the IconName of its row, which leads back from the tapped button to the
  // config.
  const auto* row = GameHelper::ActivityBtnConfig(_clickFirstClassBtn->name);
  if (!row) return;
  // The bar contains the submenu buttons of all main buttons, so those of the previous one must be
  // hidden first.
  for (const auto& each : screen.Tran_TopRightBtnList_Second->children()) each->setActive(false);
  int count = 0;
  for (const auto* branch : branchesOf(*row)) {
    auto* node = button(branch->IconName);
    if (!node) continue;
    node->setActive(CheckIsShowSystem(*branch));
    // Uses the button's own flag, because the bar around it may still be hidden here and is only
    // shown below.
    count += node->activeSelf();
  }
  ShowSecondClassBar(true);
  // As many columns as visible buttons, from 1 to 4.
  screen.Tran_TopRightBtnList_Second->get<ui::Layout>()->change(
      [count](auto& settings) { settings.constraint = std::clamp(count, 1, 4); });
  // Rounds up to full lines of four: 5 buttons give (5 + 3) / 4 = 2 lines and a height of 24 + 96
  // * 2 = 216. Without visible buttons, one line remains, with a height of 120.
  const int lines = std::max((count + 3) / 4, 1);
  screen.Tran_TopRightBtn_Second->changeRect([lines](Rect& rect) { rect.sizeDelta.y = float(24 + 96 * lines); });
  screen.delay(0, [this] { placeSecondClassBar(); });  // waits until the layout is calculated
}

// Moves the list, its background and the arrow under the tapped button. Only x changes; each part
// keeps its own height. World coordinates are needed because the button belongs to another bar.
void ActivityButtons::placeSecondClassBar() {
  const float x = _clickFirstClassBtn->worldPosition().x;
  for (Node* part : {&screen.Tran_TopRightBtnList_Second.node(), &screen.Img_bg_second.node(), &screen.Img_ArrowU.node()}) {
    const auto place = part->worldPosition();
    part->setWorldPosition({x, place.y, place.z});
  }
}

// Shows or hides the submenu. The submenu covers the banner of the special activities, so the banner is hidden while the submenu
// is visible.
void ActivityButtons::ShowSecondClassBar(bool isTrue) {
  // The banner is made transparent and untouchable instead of inactive, so its active flag stays
  // free for other code. The group is added on first use.
  auto& banner = screen.Tran_SpecialActivity->getOrAdd<ui::AlphaGroup>();
  banner.setAlpha(isTrue ? 0 : 1);
  banner.setHit(!isTrue);
  screen.Tran_TopRightBtn_Second.setActive(isTrue);
  screen.Img_CloseSecondClassBar.setActive(isTrue);
}

// --- season and treasure hunt -------------------------------------------------------------------------------------------

void ActivityButtons::RefreshSeasonSystemBtnState() {
  // One line per image of the seasonal buttons. The sprites are indexed by the season's number
  // minus 1, so 2 selects the second name.
  struct Look {
    const char *image, *sprites[4];  // from spring to winter
  };
  constexpr Look looks[]{
      {"Img_SeasonSystemDes",
       {"ui_zjm_yh_button_juezhanjinzhou_1", "ui_zjm_yh_button_zhanshenshilian_1", "ui_zjm_yh_button_taofamanyi_1",
        "ui_zjm_yh_button_zhengbatianxia_1"}},
      {"Img_SeasonSystemIcon",
       {"ui_zjm_button_gn_jzjb", "ui_zjm_yh_button_zhanshenshilian", "ui_zjm_yh_button_taofamanyi",
        "ui_zjm_yh_button_zhengbatianxia"}},
      {"Img_SeasonActivity", {"ui_zjm_button_gn_chun", "ui_zjm_button_gn_xia", "ui_zjm_button_gn_qiu", "ui_zjm_button_gn_dong"}},
      {"Img_SeasonDescription",
       {"ui_zjm_yh_button_chunjibipin_1", "ui_zjm_yh_button_xiajibipin_1", "ui_zjm_yh_button_qiujibipin_1",
        "ui_zjm_yh_button_dongjibipin_1"}},
  };
  const int now = int(GameHelper::GetCurrentSeasonPeriod());
  // Keeps the index inside the four sprites; with any other value, the images stay as they are.
  if (now < 1 || now > 4) return;
  for (const auto& [image, sprites] : looks)
    if (auto* node = screen.mUIShowObj->findDeep(image); node)
      MainManager::LoadSprite().setImageSprite(node->get<ui::Image>(), sprites[now - 1], true);
}

void ActivityButtons::RefreshThunt() {
  // Needs both the server's flag for an open hunt and the unlocked feature.
  screen.Btn_Thunt.setActive(lordMisc().InfoThunt.InfoTime.IsOpen && GameHelper::CheckIsShowSystem(ENameSyOpen::摸金寻宝));
}

void ActivityButtons::update() {
  // Skips the work while the button is hidden.
  if (!screen.Btn_Thunt->node().activeSelf()) return;
  const auto left = lordMisc().InfoThunt.InfoTime.DtEnd - UIDataManager::ServerDateTime();
  // Hides the button as soon as the end has passed, without waiting for a message from the server.
  // RefreshThunt shows it again if a hunt is open.
  if (left < TimeSpan()) return screen.Btn_Thunt.setActive(false);
  screen.Txt_ThuntTime.show(formatText("{0:D2}:{1:D2}:{2:D2}", left.Hours(), left.Minutes(), left.Seconds()));
}

}  // namespace
