#pragma once
// The chat service: the rooms of the world and of the player's clan.
class IMManager {
public:
  void Init();
  void Logout();
  void Login();           // as the player that has just come in
  void JoinGuildeChat();  // of the clan that the player's record names
  void LeaveGuildeChat();
};
