#pragma once

#include "foundation/values/NotifiedProperty.hpp"

namespace Foundation {

// Counts attempts against a maximum.
class AttemptsCounter {
public:
    NotifiedProperty<int> Attempt;

    void Initialize(int maxCount) {
        _maxCount = maxCount;
        Attempt.SetValue(0);
    }
    void Add() { Attempt.SetValue(Attempt.Value() + 1); }
    bool IsMaxCountReached() const { return Attempt.Value() >= _maxCount; }

private:
    int _maxCount = 0;
};

}
