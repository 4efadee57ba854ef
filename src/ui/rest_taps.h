#pragma once
// Fades in rows that have moved. They ignore taps meanwhile, because a quick second tap is meant for the row that was there
// before.
class Node;
class Scope;

void restTaps(Scope& scope, Node& rows);
