#pragma once
// Manages the connection: connects to the login server or the game server, handles received messages once per frame, and reacts
// to changes of the connection. While the client connects or waits for an answer, the waiting screen locks the UI.
#include <functional>
#include <string>

#include "app/ComponentWrapped.h"
#include "net/NetWrapper.h"

enum class EConnectType { EConnectType_None, EConnectType_LoginServer, EConnectType_GameServer };

class Network : public ComponentWrapped {
public:
  EConnectType mConnectType = EConnectType::EConnectType_None;  // type of the current or latest connection
  // Called when connected to the login server or the game server. OnConnetLoginOverEvent isn't called when the client reconnects
  // to the game.
  std::function<void()> OnConnetLoginOverEvent, OnConnetGameOverEvent;

  void ConnectLoginServer(const std::string& _Ip, const std::string& Port, std::function<void()> func = {});
  void ConnectGameServer();  // connects to the game server that the player has chosen
  void AutoConnectLogin();   // connects to the same login server again
  void AutoConnetGame();

  void ReToLogin();
  static bool inLoginScene();

  void OnLock();
  void UnLock();
  void ShowLoadingUI();
  void HideLoadingUI();

protected:
  void onCreate() override;
  void onUpdate() override;
  void onDestroy() override;

private:
  bool mNetStateChange = false;

  void ConnectServer(const std::string& IP, const std::string& Port, EConnectType type);
  void OnConnectCallBack(EConnectState state);
  void OnConnectStateChanged();
  void connected();
  void disconnected();
};
