/*
 * Holds the servers for the login and lets the player pick one. LoadServerListData must come
 * first, as it builds the groups and drops the old choice. LoadServerWindowInfo then opens the
 * window with a row for each group, and a tap on a group fills the second list. A tap on a server
 * stores it, reports it through `chosen` and hides the window.
 */
#include "features/login/ServerListWindow.h"

#include "data/LanguageManager.h"
#include "data/MemoryHelper.h"

using LanguageManager::GetTextByKey;

// --- rows ---------------------------------------------------------------------------------------------------------------

void SolBigZone::LoadItemInfo(const std::string& key) {
  // Kept because SetCurrentSelectedBigZone finds the selected row by this key and not by its text.
  BigZone = key;
  Txt_ZoneName.say(key);
}

void SolBigZone::SetSelectedState(bool selected) {
  constexpr Color GRAY{197, 188, 213, 255};
  if (auto* image = node().get<ui::Image>()) image->setSprite(selected ? "ui_yht_button_dh" : "ui_yht_button_dhbg");
  Txt_ZoneName->setColor(selected ? Color::white : GRAY);
}

void ServerState::show(const CLS_ServerInfo& server) const {
  // Exactly one of the three marks is visible. Closed comes first: a closed server with
  // ServerStatus 1 isn't shown as hot.
  const bool isClosed = server.ServerState == EServerState::关闭, isHot = !isClosed && server.ServerStatus == 1;
  closed_.setActive(isClosed);
  hot_.setActive(isHot);
  well_.setActive(!isClosed && !isHot);
}

void SolServer::LoadItemInfo(const CLS_ServerInfo& server) {
  ServerInfo = server;
  state.show(server);
  Txt_ServerName.say(server.ServerName);
  Tran_PlayerLevel.setActive(server.PlayerLevel != 0);
  Txt_PlayerLevel.show(server.PlayerLevel);
  Img_New.setActive(server.NewSever == 1);
}

// --- window -------------------------------------------------------------------------------------------------------------

void ServerListWindow::OnLoadedUIObj() {
  setOnClick([this] { ShowServerListWindow(false); }, Btn_CloseServerList);
  ShowServerListWindow(false);
}

// Switches only the visible part; the groups and the choice remain usable while the window is
// closed.
void ServerListWindow::ShowServerListWindow(bool show) { mUIShowObj->setActive(show); }

void ServerListWindow::LoadServerListData(const OrderedMap<std::int32_t, CLS_ServerInfo>& servers) {
  groups = ServerGroups(servers, MemoryHelper::GetLastLoginServerConfigId());
  // A choice from the previous list may not exist in the new one.
  _currentSelectedServer.reset();
  LoadLastLoginServerInfo();
  // Reports the proposed server, so that the login page shows a name before the player picks
  // anything. Without a server or a receiver, nothing is reported.
  if (const auto server = GetLoginServer(); server && chosen) chosen(*server);
}

void ServerListWindow::LoadLastLoginServerInfo() {
  const auto& last = groups.last();
  Tran_LastLoginServer.setActive(last.has_value());
  Txt_NoLastLoginServer.setActive(!last);
  if (!last) return;
  lastState.show(*last);
  Txt_LastLoginServerName.say(last->ServerName);
  Txt_LastLoginPlayerLevel.show(last->PlayerLevel);
}

void ServerListWindow::LoadServerWindowInfo() {
  ShowServerListWindow(true);
  Tran_BigZoneScroll->content()->removeChildren();
  // The remembered rows must go together with the nodes removed above, or the selection would
  // reach old rows.
  _bigZoneItems.clear();
  for (const auto& group : groups.groups()) {
    auto& row = Sol_BigZone.make(*Tran_BigZoneScroll->content());
    row.LoadItemInfo(group.key);
    // The key is copied, because the handler runs after the loop, when its variable is gone.
    setOnClick([this, key = group.key] { SetCurrentSelectedBigZone(key); }, row.node());
    _bigZoneItems.push_back(row);
  }
  SetCurrentSelectedBigZone(ServerGroups::MY_SERVER);
}

void ServerListWindow::SetCurrentSelectedBigZone(const std::string& key) {
  for (const auto& row : _bigZoneItems) row->SetSelectedState(row->BigZone == key);
  Tran_ServerListScroll->content()->removeChildren();
  const auto* group = groups.find(key);
  // For an unknown key, as before any list has been loaded, the servers' list stays empty.
  if (!group) return;
  for (const auto& server : group->servers) {
    auto& row = Sol_Server.make(*Tran_ServerListScroll->content());
    row.LoadItemInfo(server);
    setOnClick([this, server] { SetCurrentSelectedServer(server); }, row.node());
  }
}

void ServerListWindow::SetCurrentSelectedServer(const CLS_ServerInfo& server) {
  // Stored before `chosen` runs, so GetLoginServer() already returns the new server inside that
  // callback.
  _currentSelectedServer = server;
  if (chosen) chosen(server);
  ShowServerListWindow(false);
}

std::optional<CLS_ServerInfo> ServerListWindow::GetLoginServer() const {
  // The player's own pick comes before the proposal; the result is empty if there is neither.
  return _currentSelectedServer ? _currentSelectedServer : groups.proposed();
}
