#pragma once
// Fades in the rows of a list after they have moved. During the fade, the rows ignore taps, so that a quick second tap can't hit
// the wrong row.
class Node;
class Scope;

void fadeInMovedRows(Scope& scope, Node& rows);
