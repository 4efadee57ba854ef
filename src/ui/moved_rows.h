#pragma once
// Fades in the rows of a list after they have moved. During the fade, the rows ignore taps, because the player may have aimed a
// quick second tap at the row that was in this position before.
class Node;
class Scope;

void fadeInMovedRows(Scope& scope, Node& rows);
