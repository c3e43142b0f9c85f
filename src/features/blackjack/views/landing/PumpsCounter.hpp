#pragma once

namespace Features::BlackJack {

// Lets a counter jump at the first icon that lands, and then at every n-th.
class PumpsCounter {
public:
    explicit PumpsCounter(int requiredPumps)
        : _requiredPumps(requiredPumps),
          _pumpCounter(requiredPumps - 1) {}

    void Pump() { ++_pumpCounter; }
    bool CanPump() const { return _pumpCounter % _requiredPumps == 0; }

private:
    int _requiredPumps;
    int _pumpCounter;
};

}
