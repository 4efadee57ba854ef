/*
 * Gives names to sound keys at compile time, so that a misspelled name doesn't compile, while a
 * misspelled text would go unnoticed until it is used. The structs have only static members, so
 * callers use them without an object, as in `BGM::city_bgm`. Static constexpr members are
 * implicitly inline, so several source files can include these definitions without conflicts when
 * the program is linked. Code refers to the member's name, but the text is what gets looked up,
 * and the two are not always equal.
 */
#pragma once
// Keys of sounds in the table ConfigSoundEffect.

struct BGM {  // background music, played with MusicManager::PlayBacksound()
  static constexpr char city_bgm[] = "city_bgm";
  static constexpr char battle_bgm_bgm01[] = "battle_bgm_bgm01", battle_bgm_bgm02[] = "battle_bgm_bgm02";
  // The key is the text `shijieditu`. Renaming the member changes nothing in the lookup, but
  // changing the text does.
  static constexpr char bigMapPvp_bgm[] = "shijieditu";           // music of the world map and of the exile maps
  static constexpr char battle_gongcheng_bgm[] = "gongchengbgm";  // music of sieges and of contests for a city
};

struct LoginSound {
  static constexpr char logininterface_scene_login[] = "logininterface_scene_login";
  static constexpr char logininterface_bgm_login[] = "logininterface_bgm_login";
  // This is the same text as in `UIResidentSound::logininterface_ui_loginbutton`, although the
  // member's name is shorter. If the key changes, both places must change.
  static constexpr char logininterface_ui_login[] = "logininterface_ui_loginbutton";
};

// The texts here differ from the names of their members: `createRole_bgm`, for example, stands for
// the key `bgm_glory`. To find the uses of a key, search for the member's name, not for the text.
struct CreateRoleGuide {  // creation of the player's character, and successful upgrades
  static constexpr char createRole_bgm[] = "bgm_glory";
  static constexpr char createRole_kaiChangDuBai[] = "kaichangdubai";
  static constexpr char createRole_shengJiSuccessed[] = "shengjichenggong";
  static constexpr char createRole_shengXingSuccessed[] = "shengxingchenggong";
  static constexpr char createRole_qiangHuaSuccessed[] = "qianghuachenggong";
  static constexpr char createRole_jinJieSuccessed[] = "jinjiechenggong";
  static constexpr char createRole_zhangu[] = "jianhao_guojia";
};

struct UIResidentSound {
  static constexpr char lead_ui_levelup[] = "lead_ui_levelup";
  static constexpr char public_ui_get[] = "public_ui_get";
  static constexpr char generals_ui_lock[] = "generals_ui_lock";
  static constexpr char generals_ui_unlock[] = "generals_ui_unlock";
  static constexpr char generals_ui_levelup[] = "generals_ui_levelup";
  static constexpr char generals_ui_useitem[] = "generals_ui_useitem";
  static constexpr char generals_ui_skillget[] = "generals_ui_skillget";
  static constexpr char notice_ui_button[] = "notice_ui_button";  // the usual sound when the player taps a control
  static constexpr char skill_ui_levelup[] = "skill_ui_levelup";
  static constexpr char maininterface_ui_jinbi[] = "maininterface_ui_jinbi";
  static constexpr char maininterface_ui_zhibu[] = "maininterface_ui_zhibu";
  static constexpr char maininterface_ui_fuhuiyue_button[] = "maininterface_ui_fuhuiyue_button";
  static constexpr char logininterface_ui_loginbutton[] = "logininterface_ui_loginbutton";
  static constexpr char maininterface_ui_battleready_button[] = "maininterface_ui_battleready_button";
  static constexpr char generic_resourceget[] = "generic_resourceget";
  static constexpr char baoxiang_choujiang[] = "baoxiang_choujiang";

  // Lets code go through the keys of this struct in a loop. The list is written by hand, so a new
  // key must be added here too, or such a loop misses it. It must stay below the keys, because the
  // initializer of a static member can only use members that are declared before it. The array's
  // size follows from the number of entries.
  static constexpr const char* all[]{lead_ui_levelup,
                                     public_ui_get,
                                     generals_ui_lock,
                                     generals_ui_unlock,
                                     generals_ui_levelup,
                                     generals_ui_useitem,
                                     generals_ui_skillget,
                                     notice_ui_button,
                                     skill_ui_levelup,
                                     maininterface_ui_jinbi,
                                     maininterface_ui_zhibu,
                                     maininterface_ui_fuhuiyue_button,
                                     logininterface_ui_loginbutton,
                                     maininterface_ui_battleready_button,
                                     generic_resourceget,
                                     baoxiang_choujiang};
};

// Unlike `UIResidentSound`, this struct has no list `all`, so its keys can only be used by name.
struct CityResidentSound {  // taps on buildings in the player's city
  static constexpr char fengdi_nongtian[] = "fengdi_nongtian";
  static constexpr char fengdi_bubing[] = "fengdi_bubing";
  static constexpr char fengdi_cangku[] = "fengdi_cangku";
  static constexpr char fengdi_famuchang[] = "fengdi_famuchang";
  static constexpr char fengdi_gongbing[] = "fengdi_gongbing";
  static constexpr char fengdi_zhubichang[] = "fengdi_zhubichang";
  static constexpr char fengdi_paimaihang[] = "fengdi_paimaihang";
  static constexpr char fengdi_qibing[] = "fengdi_qibing";
  static constexpr char fengdi_shanghui[] = "fengdi_shanghui";
  static constexpr char fengdi_tiekuangchang[] = "fengdi_tiekuangchang";
  static constexpr char fengdi_gongfang[] = "fengdi_gongfang";
};
