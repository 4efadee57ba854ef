#pragma once
// Names of the assets that show marches on the exile maps. They are loaded before the scene opens.
namespace ExileArmyPfb {

inline constexpr char Arrow_Plane_Red[] = "Arrow_Plane_Red";
inline constexpr char Arrow_Plane_Blue[] = "Arrow_Plane_Blue";
inline constexpr char Arrow_Plane_Green[] = "Arrow_Plane_Green";
inline constexpr char Army[] = "liuwangjun_b";
inline constexpr char Army_Att[] = "eff_yeguai_beigong";  // effect over an object under attack

}  // namespace ExileArmyPfb
