#pragma once
// Free and paid offers: their tabs on the left; on the right a banner, and the panel of the chosen one.
#include <optional>

#include "data/screen_state.h"
#include "protocol/activity/Preference.h"
#include "protocol/core/PlayerRecords.h"
#include "ui/Rows.h"
#include "ui/SolBoonsTitle.h"

class BoonsTab;
struct ConfigPreference;

class Page_Boons : public UIBase {
public:
  // Those of the mode that the player may see and hasn't finished, in the server's order.
  static std::vector<CLS_PreferenceInfo> RemoveBadActivity(const G2C_Preference_Info& all, EPreferentialBenefitsType mode);
  static std::int32_t mark(EFlagInt reward);  // 1: it can be claimed, 0: not yet, -1: it was

  // --- for the tabs
  EPreferenceId selected() const { return _selectedActivityId; }
  const CLS_PreferenceInfo* offer(EPreferenceId id) const;
  void OpenPreferencePanel(const BoonsTab* panel);
  void RefreshResHot();
  void RefreshIngotText();
  void explain(std::string_view title, std::string_view text);  // keys

private:
  Tran Tran_title{this, "Tran_title"};
  Tran Tran_panels{this, "Image/Image"};
  Tran Tran_ui_r{this, "Image/Image/Tran_ui_r"};
  Image Img_CommonUSe{this, "Image/Image/Tran_ui_r/Img_CommonUSe"};
  Image Img_bgl{this, "Image/Image/Tran_ui_r/Img_CommonUSe/Img_bgl"},
      Img_bgr{this, "Image/Image/Tran_ui_r/Img_CommonUSe/Img_bgr"};
  Text Txt_OfferName{this, "Image/Image/Tran_ui_r/Img_CommonUSe/Txt_OfferName"};
  Tran Img_zhezhaodi{this, "Image/Image/Tran_ui_r/Img_CommonUSe/Img_zhezhaodi"};
  Text Txt_Des{this, "Image/Image/Tran_ui_r/Img_CommonUSe/Img_zhezhaodi/Txt_Des"};
  Text Txt_LeftTimeVal{this, "Image/Image/Tran_ui_r/Img_CommonUSe/Img_zhezhaodi/Txt_LeftTimeVal"};
  Tran Tran_Own{this, "Image/Image/Tran_ui_r/Tran_Own"};
  Text Txt_Own{this, "Image/Image/Tran_ui_r/Tran_Own/Txt_Own"};
  RowTemplate<SolBoonsTitle> Sol_BoonsTitle{this, "Image/Tran_ui_l/Scrr_View/Viewport/Tran_leftTitle/Sol_BoonsTitle"};
  Rows<SolBoonsTitle> titles_{Sol_BoonsTitle};
  Text Txt_nothing{this, "Image/Txt_nothing"};
  Tran Tran_matching{this, "Tran_matching"};
  Button Btn_closeMatching{this, "Tran_matching/Btn_closeMatching"};
  Text Txt_matchTitle{this, "Tran_matching/Txt_matchTitle"}, Txt_Decher{this, "Tran_matching/Tran_Decbhere/Viewport/Txt_Decher"};

  std::vector<CLS_PreferenceInfo> _preferenceInfo;
  std::vector<Ref<BoonsTab>> PrefrerencePanelList;
  EPreferenceId _selectedActivityId{};

  void OnLoadedUIObj() override;
  void showTitle(std::string_view key);
  void ReceivePreferenceInfo(const G2C_Preference_Info& message);
  std::optional<EPreferenceId> DoGoToCheck();
  void OnTitleItemClick(EPreferenceId id);
  void SendMsg(EPreferenceId id);
  void SendMsgLua(int id);
  void LoadCountDownTimeInfo(const ConfigPreference& row);
  void LoadBannerInfo(const ConfigPreference& row);
};
