#pragma once
// Screen with free and paid offers: tabs on the left, a banner and the selected offer's panel on the right.
#include <optional>

#include "data/screen_state.h"
#include "layouts/Page_Boons.h"
#include "protocol/activity/Preference.h"
#include "protocol/core/PlayerRecords.h"
#include "ui/Rows.h"
#include "ui/SolBoonsTitle.h"

enum class EFlagInt;

class BoonsTab;
struct ConfigPreference;

class Page_Boons : public layout::Page_Boons<> {
public:
  // Returns the offers of the type `mode` that the screen lists, in the order that the server has set.
  static std::vector<CLS_PreferenceInfo> RemoveBadActivity(const G2C_Preference_Info& all, EPreferentialBenefitsType mode);
  static std::int32_t mark(EFlagInt reward);  // 1: can be claimed, 0: not yet, -1: claimed

  // --- used by the tabs
  EPreferenceId selected() const { return _selectedActivityId; }
  const CLS_PreferenceInfo* offer(EPreferenceId id) const;
  void OpenPreferencePanel(const BoonsTab* panel);
  void explain(std::string_view title, std::string_view text);  // `title` and `text` are text keys

private:
  Tran Tran_panels{this, "Image/Image"};
  Rows<SolBoonsTitle> titles_{Sol_BoonsTitle};

  std::vector<CLS_PreferenceInfo> _preferenceInfo;
  std::vector<Ref<BoonsTab>> PrefrerencePanelList;
  EPreferenceId _selectedActivityId{};

  void OnLoadedUIObj() override;
  void RefreshIngotText();
  void showTitle(std::string_view key);
  void ReceivePreferenceInfo(const G2C_Preference_Info& message);
  std::optional<EPreferenceId> DoGoToCheck();
  void OnTitleItemClick(EPreferenceId id);
  void SendMsg(EPreferenceId id);
  void SendMsgLua(int id);
  void LoadCountDownTimeInfo(const ConfigPreference& row);
  void LoadBannerInfo(const ConfigPreference& row);
};
