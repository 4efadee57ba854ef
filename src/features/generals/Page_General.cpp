/*
 * Runs the generals screen around two pieces of state: the selected general in chooseWariorData
 * and the open tab in tab_. A change of the selection or of the general's data goes through
 * ShowWarriorInfo(), a change of tab through RightTogEvent(), and both pass the general on to the
 * panels that are visible. Whether Tran_HeroInfo is active decides if the tabs or the list of
 * generals is shown, and isOpen() depends on it. The choices kept in UIDataManager and the static
 * placeToReopen_ outlive the screen, so it can come back as the player left it.
 */
#include "features/generals/Page_General.h"

#include <tuple>

#include "app/DispatcherName.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/screen_state.h"
#include "data/tables/guide.h"
#include "data/unlocks.h"
#include "features/generals/Com_WarriorPack.h"
#include "features/generals/Com_WarriorSell.h"
#include "features/generals/GeneralPanel.h"
#include "features/guide/GuideManager.h"
#include "features/guide/SystemGuideManager.h"
#include "handlers/Warrior.h"
#include "resources/sound_keys.h"
#include "stores/WarriorData.h"
#include "ui/GameGotoManager.h"
#include "ui/Page_help.h"
#include "ui/UCameraTouch.h"

static const Screen<Page_General> screen;

using enum EGeneralToggle;

namespace {

constexpr panels::Make* allPanels[]{panels::head,      panels::equipmentSummary, panels::attributes, panels::pills,
                                    panels::skills,    panels::raider,           panels::equipment,  panels::batchResolve,
                                    panels::intensify, panels::advance,          panels::star,       panels::gifts,
                                    panels::biography};

// `toggle` and `panel` are paths below Tran_HeroInfo. A `parent` of None means a main tab.
struct Place {
  EGeneralToggle tab, parent;
  const char *toggle, *panel;
  const char* function = "";  // key of the feature that must be unlocked first; empty: no condition
};
// The order matters: the first entry with a given parent is the subtab that opens with that main
// tab.
constexpr Place places[]{
    {Attribute, None, "HeroInfoToggle/Tog_Attribute", "Tran_Attribute"},
    {BasicAttribute, Attribute, "Tran_Attribute/AttributeToggle/Tog_base", "Tran_Attribute/Tran_base"},
    {AttributeEhancement, Attribute, "Tran_Attribute/AttributeToggle/Tog_intensify", "Tran_Attribute/Tran_intens"},
    {LearningSkill, Attribute, "Tran_Attribute/AttributeToggle/Tog_skill", "Tran_Attribute/Tran_skill",
     "Function_warrior_stats_skill"},
    {WarriorEquipement, None, "HeroInfoToggle/Tog_Equip", "Tran_Equip", "Function_warrior_equip"},
    {WarriorDevelpment, None, "HeroInfoToggle/Tog_Cultivate", "Tran_Cultivate", "Function_warrior_develop"},
    {WarriorEnhancement, WarriorDevelpment, "Tran_Cultivate/CultivateToggle/Tog_Martial", "Tran_Cultivate/Tran_WarriorIntensify"},
    {WarriorAdvance, WarriorDevelpment, "Tran_Cultivate/CultivateToggle/Tog_WarriorAdvanced",
     "Tran_Cultivate/Tran_GeneralAdvanced"},
    {WarriorRisingStar, WarriorDevelpment, "Tran_Cultivate/CultivateToggle/Tog_WarriorUpgradeStar",
     "Tran_Cultivate/Tran_UpgradeStar"},
    {WarriorBiography, None, "HeroInfoToggle/Tog_Biography", "Tran_Biography"},
    {Gift, None, "HeroInfoToggle/Tog_Gift", "Tran_Gift"},
};

// Returns the first subtab of a tab, or the tab itself if it has none.
EGeneralToggle firstPart(EGeneralToggle tab) {
  // Attribute gives BasicAttribute and WarriorDevelpment gives WarriorEnhancement, while Gift is
  // no entry's parent and gives Gift.
  for (const auto& place : places)
    if (place.parent == tab) return place.tab;
  return tab;
}

void enableCamera(bool move) {
  if (auto* touches = UCameraTouch::main()) touches->setEnable(move);
}

}  // namespace

// Adds the controls to an entry of `places`. Place is the base class, so `toggle` and `panel` are
// set before the members build their paths from them.
struct Page_General::Tab : Place {
  Tab(Page_General* screen, const Place& place)
      : Place(place),
        control(screen, fmt::format("Tran_HeroInfo/{}", toggle)),
        lock(screen, fmt::format("Tran_HeroInfo/{}/Img_Lock", toggle)),
        content(screen, fmt::format("Tran_HeroInfo/{}", panel)) {}
  Toggle control;
  Image lock;
  Tran content;

  // RightTogEvent() passes true so that the player learns what is required; showLocks() passes
  // false because it only redraws the lock icons.
  bool isLocked(bool tell) const { return !UIDataManager::IsUnlock(std::string_view(function), tell); }
};

Page_General::Page_General() {
  for (const auto& place : places) tabs_.push_back(std::make_unique<Tab>(this, place));
  for (auto* make : allPanels) panels_.push_back(make(*this));
}
// Defined here because the unique_ptr members need the complete types Tab and GeneralPanel, which
// the header only declares.
Page_General::~Page_General() = default;

// --- opening and closing ------------------------------------------------------------------------------------------------

void Page_General::OnLoadedUIObj() {
  enableCamera(false);
  const auto close = [this] { ClickClose(); };
  ShowTitle(Tran_UIHead.node(), "title_Function_warrior_main", close, [] { Page_help::Open("901004"); }, close);
  for (const auto& tab : tabs_) {
    const auto open = [this, tab = tab->tab] {
      // A tap on a tab resets the equipment slot to the default of GeneralPlace, whereas follow()
      // sets the slot that its place names.
      OpenEquipType = GeneralPlace().slot;
      RightTogEvent(tab);
    };
    setOnClick(open, tab->control, UIResidentSound::notice_ui_button);
  }
  setOnClick([this] { follow({BasicAttribute}); }, Btn_Switch);
  setOnClick([this] { SetOpenWarInfoOrBag(true); }, Btn_SwitchInfo);
  setOnClick([this] { ClickSell(); }, Btn_WarriorSell);
  setOnClick([this] { step(-1); }, Btn_LeftExcHero);
  setOnClick([this] { step(1); }, Btn_RightExcHero);
  listen<BelongingsChanged>([this] { GeneralDataCallback(); });
  listen("UI_General_SortEnd", [this] {
    // The first general of the newly sorted list becomes the selected one. If the list is empty,
    // null shows the state without generals.
    const auto& pack = WarriorData::Instance().WarPackShowWarriorData;
    ShowWarriorInfo(pack.empty() ? nullptr : pack.front());
  });
  listen("UI_Warrior_Cultivate", [this] { follow({WarriorDevelpment}); });
  listen(DispatcherName::UI_Warrior_Learn, [this] { ClickUpLv(); });
  for (const auto& panel : panels_) panel->load();
  showLocks();

  // Must exist before the first ShowWarriorInfo(), which calls choose() on it.
  warriorPack = MainManager::UI().createUI<Com_WarriorPack>(*this, Tran_WarriorPackP.node());
  warriorPack->SetInitialWarriorPack(WarriorPackType::WarSynthetic, true,
                                     [this](std::int64_t id) { ShowWarriorInfo(UIDataManager::GetAWarriorData(id)); });
  RightTogEvent(BasicAttribute);
  ShowWarriorInfo(first());
  const auto place = firstPlace();
  // Without a general, follow() would only show a prompt, so the place is dropped.
  if (chooseWariorData) follow(place);
}

// Returns the tab to open first: the target of the navigation link, or the tab to which the player returns from another screen.
GeneralPlace Page_General::firstPlace() {
  const auto [place, tab, part] = UIDataManager::takeLink();
  // A link to "main" without a part names no certain tab, so StrengthenToSweep overrides it. Any
  // other link that starts with "warrior" keeps its own target, and without such a link
  // placeToReopen_ is used.
  const bool linked = place.starts_with("warrior"), byButton = linked && tab == "main" && part.empty();
  // Opens the enhancement tab again if the player left it to get a material. A link to a certain tab has priority.
  if (UIDataManager::choices().StrengthenToSweep && (!linked || byButton)) return {WarriorEnhancement};
  return linked ? OpenWarSystemChildTab(tab, part) : placeToReopen_;
}

void Page_General::onDisable() {
  // Stores Bag if the list of generals was showing, otherwise the open tab.
  if (isShowUILoaded()) placeToReopen_ = {Tran_HeroInfo->activeSelf() ? tab_ : Bag, OpenEquipType};
}

void Page_General::OnRelease() {
  MainManager::UI().CloseUI("Page_UpgradeMaterial");
  WarriorData::Instance().CurWariorData = 0;
  // The camera stays disabled here while a tutorial is still running.
  if (GuideManager::Instance().GuideIsEnd()) enableCamera(true);
}

// Unlike OnRelease(), this is the player's own exit, so it also forgets the selected general and
// the tab to return to.
void Page_General::ClickClose() {
  UIDataManager::choices().StrengthenToSweep = false;
  UIDataManager::choices().CurrentSelectionGeneral = 0;
  enableCamera(true);
  MainManager::UI().CloseUI(*this);
  // Comes after CloseUI(), so that a place stored by onDisable() during closing doesn't remain.
  placeToReopen_ = {};
}

void Page_General::follow(const GeneralPlace& place) {
  if (!chooseWariorData) return prompt("HurryTips_getwarriors");
  OpenEquipType = place.slot;
  SetOpenWarInfoOrBag(true);  // hides the tabs, so that RightTogEvent() doesn't open their panels yet
  // Bag and WarriorSell have no entry in `places`, so find() would return null for them and
  // RightTogEvent() would dereference it.
  RightTogEvent(place.tab == Bag || place.tab == WarriorSell ? BasicAttribute : place.tab);
  // For a real tab, this makes the tabs visible and opens the panels, once.
  SetOpenWarInfoOrBag(place.tab == Bag);
  if (place.tab == WarriorSell) ClickSell();
}

// --- selected general ---------------------------------------------------------------------------------------------------

// Returns the general to select first: the one that a tutorial needs, the last selected one, or the first of the list.
Warrior Page_General::first() const {
  const auto& pack = WarriorData::Instance().WarPackShowWarriorData;
  const auto& guide = SystemGuideManager::Instance();
  // UseItem is compared with the general's ConfigId. If no general in the visible list matches,
  // the normal order applies.
  if (const auto* step = guide.IsDoSysGuide() ? guide.GetConfig() : nullptr)
    for (const auto& one : pack)
      if (one->ConfigId == step->UseItem) return one;
  if (const auto left = UIDataManager::GetAWarriorData(UIDataManager::choices().CurrentSelectionGeneral)) return left;
  // if the filters hide all generals, selects the first general of the unfiltered list
  const auto& all = pack.empty() ? UserDataManagerClient::GetWarriorData() : pack;
  return all.empty() ? nullptr : all.front();
}

// Fetches the current record by id, since chooseWariorData may hold the old one. If the general no
// longer exists, first() picks another.
void Page_General::GeneralDataCallback() {
  showLocks();
  const auto news = chooseWariorData ? UIDataManager::GetAWarriorData(chooseWariorData->Id) : nullptr;
  ShowWarriorInfo(news ? news : first());
}

// Selects a general, or shows new data of the one already selected. Null shows the empty state and
// the list. The ids are stored before ControlChange(), which finds the general's position through
// CurWariorData.
void Page_General::ShowWarriorInfo(const Warrior& warrior) {
  const auto before = std::exchange(chooseWariorData, warrior);
  UIDataManager::choices().CurrentSelectionGeneral = WarriorData::Instance().CurWariorData = warrior ? warrior->Id : 0;
  Tran_Hero.setActive(bool(warrior));
  Tran_NoHero.setActive(!warrior);
  ControlChange();
  if (!warrior) return SetOpenWarInfoOrBag(true);

  // Decides between open() for a different general and show() for new data of the same one.
  // Choosing him in the list and reporting NewMark also happen only for a different general.
  const bool another = !before || before->Id != warrior->Id;
  if (another) warriorPack->choose(warrior->Id);
  if (another && warrior->NewMark) GameMsgHandler::Send_C2G_Warrior_NewMark(warrior->Id);
  for (const auto& panel : panels_) {
    // Hidden panels are skipped here; openPanels() gives them the general when their tab opens.
    // Panels with the tab None are updated in any case.
    if (panel->tab != None && !isOpen(panel->tab)) continue;
    if (another) panel->open(*warrior);
    else panel->show(*warrior);
  }
}

void Page_General::ControlChange() {
  const auto& data = WarriorData::Instance();
  // Positions refer to the list as currently filtered and sorted. With 3 generals `last` is 2, so
  // the left arrow is hidden at index 0 and the right one at index 2.
  const int index = data.indexOf(data.CurWariorData), last = int(data.WarPackShowWarriorData.size()) - 1;
  Btn_LeftExcHero.setActive(Tran_HeroInfo->activeSelf() && index > 0);
  Btn_RightExcHero.setActive(Tran_HeroInfo->activeSelf() && index < last);
}

void Page_General::step(int by) {
  const auto& pack = WarriorData::Instance().WarPackShowWarriorData;
  // Without a selected general the index is -1, which the range check rejects.
  const int index = chooseWariorData ? WarriorData::Instance().indexOf(chooseWariorData->Id) + by : -1;
  // Passes a copy, because a reference into the list would dangle if the list changed during the
  // call.
  if (index >= 0 && index < int(pack.size())) ShowWarriorInfo(Warrior(pack[std::size_t(index)]));
}

// --- visible tabs -------------------------------------------------------------------------------------------------------

const Page_General::Tab* Page_General::find(EGeneralToggle tab) const {
  // Returns null for values without an entry in `places`, such as None, Bag and WarriorSell.
  const auto at = std::ranges::find(tabs_, tab, [](const auto& one) { return one->tab; });
  return at == tabs_.end() ? nullptr : at->get();
}

bool Page_General::isOpen(EGeneralToggle tab) const {
  // The parent counts as open too: while tab_ is LearningSkill, panels on Attribute are open as
  // well. tab_ must have an entry in `places`.
  return Tran_HeroInfo->activeSelf() && (tab == tab_ || tab == find(tab_)->parent);
}

void Page_General::openPanels() {
  for (const auto& panel : panels_)
    if (chooseWariorData && isOpen(panel->tab)) panel->open(*chooseWariorData);
}

void Page_General::showLocks() const {
  for (const auto& tab : tabs_) tab->lock.setActive(tab->isLocked(false));
}

// WarriorDevelpment, for example, resolves to WarriorEnhancement. That subtab has no key of its
// own, so the parent's key decides whether it is locked. `tab` must have an entry in `places`.
void Page_General::RightTogEvent(EGeneralToggle tab) {
  const auto& target = *find(firstPart(tab));
  const auto* parent = find(target.parent);
  const bool open = !target.isLocked(true) && !(parent && parent->isLocked(true));
  if (open) tab_ = target.tab;
  // Also runs if the tab is locked: tab_ is then unchanged, and the loop sets the toggles and
  // contents back to the open tab.
  for (const auto& one : tabs_) {
    const bool shown = one->tab == tab_ || one->tab == find(tab_)->parent;
    one->control->setOn(shown);
    one->content.setActive(shown);
  }
  if (open) openPanels();
}

// Switches the nodes first, because ControlChange() and openPanels() both check whether
// Tran_HeroInfo is active.
void Page_General::SetOpenWarInfoOrBag(bool openBag) {
  Tran_WarriorPackParnt.setActive(openBag);
  Tran_HeroInfo.setActive(!openBag);
  ControlChange();
  openPanels();
}

void Page_General::ClickSell() {
  // Created on first use and then kept for later calls.
  if (!warriorSell) warriorSell = MainManager::UI().createUI<Com_WarriorSell>(*this, Tran_WarriorSell.node());
  warriorSell->open();
}

// Shows a price. The number is red if the player doesn't have enough silver.
void Page_General::showPrice(ui::Text& text, std::int64_t silver) {
  text.setText(std::to_string(silver));
  // Silver equal to the price counts as enough.
  text.setColor(lord().Silver >= silver ? Color{156, 243, 63} : Color{254, 47, 47});
}

void Page_General::ClickUpLv() {
  if (!chooseWariorData) return prompt("HurryTips_getwarriors");
  // Must be set before the dialog opens: Page_UpgradeMaterial reads it to find its general and
  // closes itself if there is none.
  WarriorData::Instance().ImproveWarriorInfo = chooseWariorData;
  follow({BasicAttribute});
  MainManager::UI().open("Page_UpgradeMaterial");
}

// Takes `before` by value, because a reference could dangle while the coroutine is suspended.
// Checks once per frame, starting at once, so data that arrived before the call is noticed too. If
// the general disappears, ends without calling `show`.
Task<> Page_General::whenChanged(CLS_WarriorInfo before, std::function<void(const CLS_WarriorInfo& after)> show) {
  const auto stateOf = [](const CLS_WarriorInfo& one) { return std::tuple(one.Satr, one.AdvanceLv, one.IntensifyId); };
  auto after = UIDataManager::GetAWarriorData(before.Id);
  while (after && stateOf(*after) == stateOf(before)) {
    co_await nextFrame();
    after = UIDataManager::GetAWarriorData(before.Id);
  }
  if (after) show(*after);
}

void Page_General::showResult(SuccessType type, const CLS_WarriorInfo& before) {
  // The lambda copies `type` and `before`, since it can run after this function has returned.
  whenChanged(before, [=, this](const auto& after) { Tran_UpgradedStarSuccess->SetSuccessData(type, before, after); });
}
