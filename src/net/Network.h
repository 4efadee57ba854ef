#pragma once
// Drives the link: connects it to the login server or to the game server, takes in what comes once a frame, and answers to
// what happens to the connection. While one is made, or a request waits, the waiting screen locks the interface.
#include <functional>
#include <string>

#include "app/ComponentWrapped.h"
#include "net/NetWrapper.h"

enum class EConnectType { EConnectType_None, EConnectType_LoginServer, EConnectType_GameServer };

class Network : public ComponentWrapped {
public:
  EConnectType mConnectType = EConnectType::EConnectType_None;          // of the current or the last connection
  std::function<void()> OnConnetLoginOverEvent, OnConnetGameOverEvent;  // run once it stands

  void ConnectLoginServer(const std::string& _Ip, const std::string& Port, std::function<void()> func = {});
  void ConnectGameServer();  // the one that the player chose
  void AutoConnectLogin();   // where the last connection went to
  void AutoConnetGame();

  void ReToLogin();
  static bool inLoginScene();  // a return to it gives it another type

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
