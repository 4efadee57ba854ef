#pragma once
// The application: its settings, its mode, and its events, such as a new frame, a pause or the end of the program.
#include <atomic>
#include <functional>
#include <string>

#include "engine/component.h"
#include "engine/signal.h"
#include "engine/task.h"

enum class AppMode { Test, Developing, QA, Release };
// The login servers that a build can use.
enum class Netconnect { NeiWang, WaiWang_Vexhall, WaiWang_Test, Korea_Test, Korea_CBT, CDN };
enum class UPEnum { NONE, DONT, HOTUPD };
enum class EKoreaPayType { Google, OneStore };
enum class ESDKType { None, Korea };
enum class LanguageType { 中文, 韩语 };

class AppMain : public Component {
public:
  static AppMain& Instance();

  // The server configuration can change the mode. The mode is atomic, because several threads read it.
  static inline std::atomic<AppMode> mode = AppMode::Developing;

  std::string AppVerson = "1";
  Netconnect DefaultNet = Netconnect::NeiWang;
  EKoreaPayType PayType = EKoreaPayType::Google;
  ESDKType SDKType = ESDKType::None;
  LanguageType mLanguageType = LanguageType::中文;
  std::string mCDN_IP, mCDN_Port;  // address of the login server, if the server configuration names one

  Signal<> onUpdate, onFixedUpdate, onLatedUpdate, onDestroy, onApplicationQuit;
  Signal<bool> onApplicationPause, onApplicationFocus;

  // --- from the first scene to the login screen
  Task<> Start();  // runs at program start: checks for an update, then opens the login screen
  bool starting = false;
  void LoadLoginScene(std::function<void()> cb);
  void showLogin();                                    // opens the login screen; call it in the login scene
  void LoadChararctorScene(std::function<void()> cb);  // loads the scene in which a new player creates his lord

protected:
  void onCreate() override;

private:
  void readBuild();
  Task<> installUpdate();
  Task<> loadBasics();
};

struct APPConst {
  static constexpr float gGameResolutionRatio[]{1280, 720};
  static const std::string& sKey();  // the public key that verifies signed scripts
};

struct NumConst {  // factors for table values in which 10000 means 1
  static constexpr float Coefficient = 0.0001f;
  static constexpr double PerMaxCoefficient = 10000.0;
};

struct UserDefaultKeys {
  static constexpr char AccountName[] = "AccountName";
  static constexpr char PowerSwitch[] = "PowerSwitch";
  static constexpr char MusicSwitchBG[] = "MusicSwitchBG";    // volume of the music
  static constexpr char EffectSwitchES[] = "EffectSwitchES";  // volume of the other sounds
  static constexpr char FeedBackCount[] = "FeedBackCount";
};
