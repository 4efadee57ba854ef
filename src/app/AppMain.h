#pragma once
// The application: its settings, its mode, and the engine's life cycle, to which everything that lives long subscribes.
#include <atomic>
#include <functional>
#include <string>

#include "engine/component.h"
#include "engine/signal.h"
#include "engine/task.h"

enum class AppMode { Test, Developing, QA, Release };
enum class Netconnect { NeiWang, WaiWang_Vexhall, WaiWang_Test, Korea_Test, Korea_CBT, CDN };  // where the login server is
enum class UPEnum { NONE, DONT, HOTUPD };
enum class EKoreaPayType { Google, OneStore };
enum class ESDKType { None, Korea };
enum class LanguageType { 中文, 韩语 };

class AppMain : public Component {
public:
  static AppMain& Instance();

  // Set by the server configuration. Whoever logs asks for it, on any thread.
  static inline std::atomic<AppMode> mode = AppMode::Developing;

  std::string AppVerson = "1";
  Netconnect DefaultNet = Netconnect::NeiWang;
  EKoreaPayType PayType = EKoreaPayType::Google;
  ESDKType SDKType = ESDKType::None;
  LanguageType mLanguageType = LanguageType::中文;
  std::string mCDN_IP, mCDN_Port;  // the login server that the server configuration names

  Signal<> onUpdate, onFixedUpdate, onLatedUpdate, onDestroy, onApplicationQuit;
  Signal<bool> onApplicationPause, onApplicationFocus;

  // --- from the first scene to the login screen
  Task<> Start();  // once, by the program
  bool starting = false;
  void LoadLoginScene(std::function<void()> cb);
  void showLogin();                                    // in its scene
  void LoadChararctorScene(std::function<void()> cb);  // where a new player chooses a hero

protected:
  void onCreate() override;

private:
  void readBuild();
  Task<> bringUpdate();
  Task<> loadBasics();
};

struct APPConst {
  static constexpr float gGameResolutionRatio[]{1280, 720};
  static const std::string& sKey();  // the public key that signed scripts are checked with
};

struct NumConst {  // shares are stored in ten-thousandths
  static constexpr float Coefficient = 0.0001f;
  static constexpr double PerMaxCoefficient = 10000.0;
};

struct UserDefaultKeys {
  static constexpr char AccountName[] = "AccountName";
  static constexpr char PowerSwitch[] = "PowerSwitch";
  static constexpr char MusicSwitchBG[] = "MusicSwitchBG";    // the music's volume
  static constexpr char EffectSwitchES[] = "EffectSwitchES";  // the volume of all other sounds
  static constexpr char FeedBackCount[] = "FeedBackCount";
};
