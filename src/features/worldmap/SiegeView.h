#pragma once
// The siege of a city on the world map: its screen, and two sceneries, before the walls and within them. The contests' scenes
// have the sceneries, too.

class SiegeView {
public:
  enum class Scenery { None, Outside, Inside };

  void open();   // the screen, for the tapped city
  void leave();  // back to the map around it
  void end();    // the same, where the screen has gone already
  void show(Scenery scenery);
  void uncoverMap();  // what had moved aside for the screen comes back
};
