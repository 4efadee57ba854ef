#pragma once
// The buildings of the fief (1xxx) and of a clan's city (2xxx).
enum class EBuildingType {
  人才府 = 1101,    // talent office
  商会 = 1102,      // merchants' guild
  交易所 = 1103,    // trading house
  宴会厅 = 1104,    // banquet hall
  剧情副本 = 1105,  // entrance to the story levels, challenge levels and event levels
  竞技场 = 1106,    // arena
  武神塔 = 1107,    // tower of challenges
  活动建筑 = 1108,  // list of daily events
  铸币厂 = 1201,    // mint
  农田 = 1202,      // farm
  伐木场 = 1203,    // lumber camp
  铁矿场 = 1205,    // iron mine
  铸币厂2 = 1211,
  农田2 = 1212,
  伐木场2 = 1213,
  铁矿场2 = 1215,
  铸币厂3 = 1221,
  农田3 = 1222,
  伐木场3 = 1223,
  铁矿场3 = 1225,
  仓库 = 1301,      // warehouse
  募兵所 = 1302,    // recruiting office
  工坊 = 1303,      // workshop
  演武场 = 1304,    // drill ground
  步兵营 = 1305,    // infantry barracks
  骑兵营 = 1306,    // cavalry barracks
  弓兵营 = 1307,    // archery barracks
  计策府 = 1308,    // academy
  要塞 = 1309,      // fort
  府衙 = 2101,      // government house
  府库 = 2102,      // treasury
  物资所 = 2103,    // supply office
  书院 = 2104,      // school
  政务所 = 2105,    // administration
  军事所 = 2106,    // military office
  战争大厅 = 2201,  // war hall
  城墙 = 2202,      // wall
  哨塔 = 2203,      // watchtower
  箭塔 = 2204,      // arrow tower
  守备营 = 2205,    // garrison
  武神像 = 2206,    // statue of the god of war
  珍宝阁 = 2207,    // treasure pavilion
};

constexpr bool yieldsResources(EBuildingType type) { return int(type) / 100 == 12; }
constexpr bool isBarracks(EBuildingType type) { return type >= EBuildingType::步兵营 && type <= EBuildingType::弓兵营; }

enum class BuildSystemType { Default = 0, Fief = 1, City = 2, Recruiting = 3, Science = 4 };

// Actions that the menu of a building in the fief offers.
enum class OptimizeBuildingStatus {
  Jianzao = 0,   // build the building
  Shengji = 1,   // upgrade the building to the next level
  Jiashu = 2,    // speed up the construction
  Shouhuo = 3,   // collect the resources
  Yanjiu = 4,    // do research
  Zhaomu = 5,    // recruit soldiers
  Chuliang = 6,  // show the stored resources
  Defend = 7,    // choose the generals of the fort
  Army = 8,      // add soldiers to the fort
};
