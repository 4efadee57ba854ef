#pragma once
// Shortcuts that open common screens, so that every caller gets the same layer, data and conditions.
#include <cstdint>
#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "app/MainManager.h"
#include "app/Singleton.h"

class Payload;
class UIBase;
enum class ETeamType;
struct CLS_AwardItem;
struct G2C_Station_Rush;
struct StoryLineInterfaceData;

class OpenUIManager : public Singleton<OpenUIManager> {
public:
  using Action = std::function<void()>;

  // --- the city screen with the panels that belong to the scene: in cities and on the maps only
  void OpenCityUIAfterCloseAll(Action shown = {});
  void OpenCityUI(Action shown = {});
  void HideCityUI();
  void OpenBuildUI();
  void HideBuildUI();
  void OpenExileArmyUI();
  void HideExileArmyUI();
  void OpenGameTipsUI(UIBase& screen, Node& control);  // points at a control, once the guides are over
  void HideGameTipsUI();
  void ClosePopUI();  // what floats over the world map

  // --- on the world map, which is entered first where another scene shows
  void OpenCollection(Action shown = {});
  void OpenBanditsList(Action shown = {});
  void OpenBanditsInfo(Action shown = {});

  // --- levels
  void OpenStoryLevel(Action shown, bool reset);
  void OpenStoryChapter(int layer, int stationId, Action shown = {});
  void OpenStoryLevelInfo();
  void OpenActivityLevel(Action shown, bool reset);
  void OpenActivityLevelInfo();
  void OpenJingZhouActivity();
  void OpenTower();
  void OpenStoryLine(const StoryLineInterfaceData& data);

  // --- rewards. Those that are won while the pop-up shows follow in turn.
  void OpenGeneralAward(std::vector<CLS_AwardItem> awards);
  void OpenGeneralAward(int type, int ConfigId, int count);
  void OpenGeneralAward(const std::string& awards);        // "type_id_count|..."
  void OpenAwardBox(const std::string& awards);            // what a chest would bring
  void OpenChestAward(std::vector<CLS_AwardItem> awards);  // what it has brought, in its place
  void OpenRushAward(const G2C_Station_Rush& message);

  // The line-up of a team type. An event left out keeps what an earlier call wanted done.
  void OpenPreBattle(ETeamType team, Action goBattle = {}, Action battleEnd = {}, Action shown = {});

  // --- features
  void OpenClan(Action shown = {});
  void OpenCountryWindow(Action shown = {});
  void OpenNobility();
  void OpenSpecialActivityWindow(Action shown = {});
  void OpenSeasonActivitySystemWindow(Action shown = {});
  void OpenSeasonActivityWindow(Action shown = {}) { OpenSeasonActivitySystemWindow(std::move(shown)); }
  void OpenSummerSystemWindow(Action shown = {});
  void OpenWinterSystemWindow(Action shown = {});
  void OpenAutumnSystemWindow(Action shown = {});
  void OpenBoonsWindow(Action shown = {});
  void OpenPreferentialBenefitsWindow(Action shown = {});
  void OpenChargeWindow(Action shown = {});
  void OpenWoundedWindow(Action shown = {});

  void OpenWith(std::string_view screen, const Payload& data);  // with what the screen shows
  void OpenChat(const Payload& message);                        // what it begins with

private:
  friend Singleton;
  OpenUIManager() = default;

  void showPanel(std::string_view name);
  void hidePanel(std::string_view name);
  void onMap(Action open);
  void openBoons(int offers, Action shown);
};
