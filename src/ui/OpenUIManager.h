#pragma once
// Opens screens for other classes, so that all callers use the same layer, data and conditions.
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

  // --- the city screen and its panels. They open only if the scene is a city or a map.
  void OpenCityUIAfterCloseAll(Action shown = {});
  void OpenCityUI(Action shown = {});
  void HideCityUI();
  void OpenBuildUI();
  void HideBuildUI();
  void OpenExileArmyUI();
  void HideExileArmyUI();
  void OpenGameTipsUI(UIBase& screen, Node& control);  // shows an effect that points at `control`, unless a guide is running
  void HideGameTipsUI();
  void ClosePopUI();  // closes the menu of the tapped object on the world map or on an exile map

  // --- screens on the world map. If another scene is open, these functions load the world map first.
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

  // --- rewards. If OpenGeneralAward() is called while its pop-up is open, the new rewards are shown after the current ones.
  void OpenGeneralAward(std::vector<CLS_AwardItem> awards);
  void OpenGeneralAward(int type, int ConfigId, int count);
  void OpenGeneralAward(const std::string& awards);        // format: "type_id_count|..."
  void OpenAwardBox(const std::string& awards);            // shows what a chest contains, without opening the chest
  void OpenChestAward(std::vector<CLS_AwardItem> awards);  // shows what the player has got from a chest
  void OpenRushAward(const G2C_Station_Rush& message);

  // Opens the screen where the player chooses his generals for a battle. `goBattle` runs when he starts the battle, `battleEnd`
  // after the battle. A null callback doesn't replace the callback of an earlier call. If all generals are away, a message
  // says so, but the screen opens, because generals can return while the player waits there.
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

  void OpenWith(std::string_view screen, const Payload& data);  // opens the screen and passes `data` to it
  void OpenChat(const Payload& message);                        // `message`: a PopChatData, which names the room or private chat

private:
  friend Singleton;
  OpenUIManager() = default;

  void showPanel(std::string_view name);
  void hidePanel(std::string_view name);
  void onMap(Action open);
  void openBoons(int offers, Action shown);
};
