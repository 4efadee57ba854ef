#pragma once
// Fades in rows that have moved. During the fade, the rows ignore taps, because a quick second tap is meant for the row that was
// there before.
class Node;
class Scope;

void restTaps(Scope& scope, Node& rows);
