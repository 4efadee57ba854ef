#pragma once
// Part of the login screen where the player chooses a game server. Groups of servers are on the left, the servers of the selected
// group on the right.
#include <functional>

#include "features/login/ServerGroups.h"
#include "layouts/Page_LoginNew.h"
#include "ui/UIBase.h"

class SolBigZone : public layout::SolBigZone<> {
public:
  std::string BigZone;  // ServerGroup::key of the row's group

  void LoadItemInfo(const std::string& key);
  void SetSelectedState(bool selected);
};

// Shows one of three images that tell whether a server is closed, busy or free.
class ServerState {
public:
  ServerState(UIBase* owner, std::string_view closed, std::string_view hot, std::string_view well)
      : closed_(owner, closed), hot_(owner, hot), well_(owner, well) {}
  void show(const CLS_ServerInfo& server) const;

private:
  Image closed_, hot_, well_;
};

class SolServer : public layout::SolServer<> {
public:
  CLS_ServerInfo ServerInfo;

  void LoadItemInfo(const CLS_ServerInfo& server);

private:
  ServerState state{this, "Img_ServerState_close", "Img_ServerState_hot", "Img_ServerState_well"};
};

class ServerListWindow : public layout::ServerListWindow<> {
public:
  // Called when the player chooses a server. Also called with the proposed server when the list arrives.
  std::function<void(const CLS_ServerInfo&)> chosen;

  void LoadServerListData(const OrderedMap<std::int32_t, CLS_ServerInfo>& servers);
  void LoadServerWindowInfo();  // opens the window
  void ShowServerListWindow(bool show);
  std::optional<CLS_ServerInfo> GetLoginServer() const;  // the server that the player enters with the start button

protected:
  void OnLoadedUIObj() override;

private:
  ServerState lastState{this, "Tran_LastLogin/Tran_LastLoginServer/Img_LastLoginServerState_close",
                        "Tran_LastLogin/Tran_LastLoginServer/Img_LastLoginServerState_hot",
                        "Tran_LastLogin/Tran_LastLoginServer/Img_LastLoginServerState_well"};

  ServerGroups groups;
  std::optional<CLS_ServerInfo> _currentSelectedServer;
  std::vector<Ref<SolBigZone>> _bigZoneItems;

  void SetCurrentSelectedBigZone(const std::string& key);
  void SetCurrentSelectedServer(const CLS_ServerInfo& server);
  void LoadLastLoginServerInfo();
};
