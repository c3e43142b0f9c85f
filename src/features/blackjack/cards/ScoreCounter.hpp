#pragma once

#include "foundation/values/NotifiedProperty.hpp"

namespace Features::BlackJack {

// The value of the hand on the table, 0 while there is none.
class ScoreCounter {
public:
    Foundation::NotifiedProperty<int>& Balance() { return _balance; }
    void Set(int amount) { _balance.SetValue(amount); }

private:
    Foundation::NotifiedProperty<int> _balance;
};

}
