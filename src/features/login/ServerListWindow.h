#pragma once
// Part of the login screen: the areas on the left, the servers of the chosen one on the right.
#include <functional>

#include "features/login/ServerGroups.h"
#include "ui/UIBase.h"

class SolBigZone : public UIBase {
public:
  std::string BigZone;  // its group's key

  void LoadItemInfo(const std::string& key);
  void SetSelectedState(bool selected);

private:
  Text Txt_ZoneName{this, "Txt_ZoneName"};
};

// How busy a server is: one of three pictures.
class ServerState {
public:
  ServerState(UIBase* owner, std::string_view closed, std::string_view hot, std::string_view well)
      : closed_(owner, closed), hot_(owner, hot), well_(owner, well) {}
  void show(const CLS_ServerInfo& server) const;

private:
  Image closed_, hot_, well_;
};

class SolServer : public UIBase {
public:
  CLS_ServerInfo ServerInfo;

  void LoadItemInfo(const CLS_ServerInfo& server);

private:
  ServerState state{this, "Img_ServerState_close", "Img_ServerState_hot", "Img_ServerState_well"};
  Text Txt_ServerName{this, "Txt_ServerName"};
  Tran Tran_PlayerLevel{this, "Tran_PlayerLevel"};
  Text Txt_PlayerLevel{this, "Tran_PlayerLevel/Txt_PlayerLevel"};
  Image Img_New{this, "Img_New"};
};

class ServerListWindow : public UIBase {
public:
  std::function<void(const CLS_ServerInfo&)> chosen;  // by the player; at first also the one that is proposed

  void LoadServerListData(const OrderedMap<std::int32_t, CLS_ServerInfo>& servers);
  void LoadServerWindowInfo();  // opens it
  void ShowServerListWindow(bool show);
  std::optional<CLS_ServerInfo> GetLoginServer() const;  // what the start button enters

protected:
  void OnLoadedUIObj() override;

private:
  Button Btn_CloseServerList{this, "Btn_CloseServerList"};
  Tran Tran_LastLoginServer{this, "Tran_LastLogin/Tran_LastLoginServer"};
  ServerState lastState{this, "Tran_LastLogin/Tran_LastLoginServer/Img_LastLoginServerState_close",
                        "Tran_LastLogin/Tran_LastLoginServer/Img_LastLoginServerState_hot",
                        "Tran_LastLogin/Tran_LastLoginServer/Img_LastLoginServerState_well"};
  Text Txt_LastLoginServerName{this, "Tran_LastLogin/Tran_LastLoginServer/Txt_LastLoginServerName"};
  Text Txt_LastLoginPlayerLevel{this, "Tran_LastLogin/Tran_LastLoginServer/PlayerLevel/Txt_LastLoginPlayerLevel"};
  Text Txt_NoLastLoginServer{this, "Tran_LastLogin/Txt_NoLastLoginServer"};
  ScrollRect Tran_BigZoneScroll{this, "Tran_BigZone/Tran_BigZoneScroll"};
  RowTemplate<SolBigZone> Sol_BigZone{this, "Tran_BigZone/Sol_BigZone"};
  ScrollRect Tran_ServerListScroll{this, "Tran_Servers/Tran_ServerListScroll"};
  RowTemplate<SolServer> Sol_Server{this, "Tran_Servers/Sol_Server"};

  ServerGroups groups;
  std::optional<CLS_ServerInfo> _currentSelectedServer;
  std::vector<Ref<SolBigZone>> _bigZoneItems;

  void SetCurrentSelectedBigZone(const std::string& key);
  void SetCurrentSelectedServer(const CLS_ServerInfo& server);
  void LoadLastLoginServerInfo();
};
